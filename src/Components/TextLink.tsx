import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

/** A link in the middle of a text. */
export const TextLink = (props: Omit<ComponentProps<typeof Text>, 'role' | 'color' | 'style'>) => (
  <Text {...props} role="link" color="primary" style={styles.link} />
);

const styles = StyleSheet.create({
  // Room for a finger, which takes none from the lines around.
  link: { paddingVertical: 12, textDecorationLine: 'underline' },
});
