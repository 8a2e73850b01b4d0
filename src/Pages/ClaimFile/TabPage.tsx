import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** What a tab of the claim file shows. The chat's button floats over its end. */
export const TabPage = ({ children }: PropsWithChildren) => (
  <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, paddingTop: 6, paddingHorizontal: 24, paddingBottom: 100 },
});
