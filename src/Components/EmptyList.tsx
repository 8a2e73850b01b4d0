import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';

interface EmptyListProps extends PropsWithChildren {
  picture: ReactNode;
  text: string;
  /** There is room for a few lines only. */
  isLow?: boolean;
}

/** Stands in the place of a list that has nothing to show. */
export const EmptyList = ({ picture, text, isLow = false, children }: EmptyListProps) => (
  <View style={[styles.place, isLow ? styles.low : styles.high]}>
    {!isLow && (
      <>
        <View style={styles.above} />
        {picture}
      </>
    )}
    <Text typography={isLow ? 'h4' : 'text16'} color="blueGrey" center>
      {text}
    </Text>
    {children}
    {!isLow && <View style={styles.below} />}
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingHorizontal: 24 },
  low: { gap: 8 },
  high: { flexGrow: 1, gap: 16, paddingVertical: 8 },
  // What stands exactly in the middle seems to lie below it.
  above: { flexGrow: 2 },
  below: { flexGrow: 3 },
});
