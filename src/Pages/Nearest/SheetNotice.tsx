/*
 * Puts the notice about a reading on a white card with a shadow. Whatever it is given goes on to
 * `ReadingNotice`, except that `isLow` comes last and so cannot be switched off.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { CommonStyles } from '../../theme';

/** Lies over the map in the place of the cards. */
export const SheetNotice = (notice: ComponentProps<typeof ReadingNotice>) => (
  <View style={styles.card}>
    <ReadingNotice {...notice} isLow />
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    ...CommonStyles.shadow,
  },
});
