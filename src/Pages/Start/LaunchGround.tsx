import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../Components/Text';

/** The first thing that a customer sees: the insurer's blue, and the app's name. */
export const LaunchGround = ({ children }: PropsWithChildren) => (
  <View style={styles.ground}>
    {children}
    <Text typography="h1" center style={styles.name}>
      Poliksa
    </Text>
  </View>
);

const styles = StyleSheet.create({
  ground: { flex: 1, overflow: 'hidden', backgroundColor: '#1099ff' },
  // The splash turns white at its end, and the name is gone with the blue.
  name: { position: 'absolute', top: '70%', width: '100%', color: 'white' },
});
