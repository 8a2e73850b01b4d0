import { StyleSheet } from 'react-native';
import type { PdfPageParams } from '../../navigation/routes/pdfPage';
import { PdfView } from '../../platform/pdfView';

/** A document over the whole screen. */
export default function PdfPage({ route }: { route: { params: PdfPageParams } }) {
  return <PdfView uri={route.params.uri} cache={route.params.cache} style={styles.document} />;
}

const styles = StyleSheet.create({ document: { flex: 1 } });
