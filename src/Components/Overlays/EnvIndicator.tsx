import { StyleSheet, View } from 'react-native';
import { BUILD_ENVIRONMENT, envFromStorage } from '../../services/environment';
import { Text } from '../Text';

/** Tells developers which back-end this run of the app speaks to. */
export const EnvIndicator = () =>
  BUILD_ENVIRONMENT === 'dev' ? (
    <View style={styles.badge}>
      <Text color="white">{envFromStorage?.toUpperCase()}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 32,
    left: 16,
    zIndex: 1,
    pointerEvents: 'none',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
});
