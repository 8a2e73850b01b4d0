/*
 * Lays out a list of texts as one scrolling column. The text of a paragraph is also its React key,
 * so no two entries of one list may be equal.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from '../../Components/PageContainer';
import { Text } from '../../Components/Text';

/** Paragraphs to read. */
export const TermsPage = ({ terms }: { terms: string[] }) => (
  <PageContainer noHorizontalPadding edges={['bottom']}>
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {terms.map((term) => (
        <Text key={term} color="blueGrey" style={styles.term}>
          {term}
        </Text>
      ))}
    </ScrollView>
  </PageContainer>
);

const styles = StyleSheet.create({
  page: { gap: 16, padding: 20 },
  term: { fontSize: 13, lineHeight: 20, letterSpacing: 0.27 },
});
