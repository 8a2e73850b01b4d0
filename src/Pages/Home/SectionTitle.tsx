/*
 * Draws a section's title with the role of a heading, on the same side margin of 24 as the cards.
 */
import { StyleSheet } from 'react-native';
import { Text } from '../../Components/Text';

/** Heads a section of the home screen. */
export const SectionTitle = ({ title }: { title: string }) => (
  <Text typography="h5Extra" color="blueGrey" role="heading" style={styles.title}>
    {title}
  </Text>
);

const styles = StyleSheet.create({ title: { marginHorizontal: 24, marginBottom: 12 } });
