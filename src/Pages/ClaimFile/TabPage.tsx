import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** What a tab of the claim file shows. */
export const TabPage = ({ children }: PropsWithChildren) => (
  <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>
);

const styles = StyleSheet.create({
  // Its end can be scrolled above the button of the assistant.
  page: { flexGrow: 1, gap: 16, paddingTop: 12, paddingHorizontal: 24, paddingBottom: 140 },
});
