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
  <View style={[styles.place, isLow && styles.low]}>
    {!isLow && picture}
    <Text typography={isLow ? 'h4' : 'text16'} color="blueGrey" center>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 40,
    paddingHorizontal: 24,
  },
  low: { flexGrow: 0, gap: 8, paddingVertical: 0 },
});
