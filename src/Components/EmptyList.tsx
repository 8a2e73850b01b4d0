import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from './Text';

interface EmptyListProps extends PropsWithChildren {
  picture: ReactNode;
  text: string;
}

/** Stands in the place of a list that has nothing to show. */
export const EmptyList = ({ picture, text, children }: EmptyListProps) => (
  <View style={styles.place}>
    {picture}
    <Text typography="text16" color="blueGrey" center>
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
});
