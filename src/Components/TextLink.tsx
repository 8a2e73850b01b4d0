import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

/** A link in the middle of a text. */
export const TextLink = (props: Omit<ComponentProps<typeof Text>, 'role' | 'color' | 'style'>) => (
  <Text {...props} role="link" color="primary" style={styles.link} />
);

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
