import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BUILD_ENVIRONMENT, envFromStorage } from '../../services/client/environment';
import { Text } from '../Text';

/** Tells developers which back-end this run of the app speaks to. */
export function EnvIndicator() {
  const insets = useSafeAreaInsets();
  if (BUILD_ENVIRONMENT !== 'dev') return null;
  return (
    // Without a status bar the headers begin higher, and their controls must stay visible.
    <View style={[styles.badge, { top: Math.min(32, insets.top + 8) }]}>
      <Text color="white">{envFromStorage?.toUpperCase()}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 16,
    zIndex: 1,
    pointerEvents: 'none',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
});
