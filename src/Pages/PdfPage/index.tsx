import { StyleSheet } from 'react-native';
import { PdfView } from '../../platform/pdfView';

export interface PdfPageParams {
  /** A web address, or "data:application/pdf;base64," and the document. */
  uri: string;
  /** False for a document that comes with the address itself. */
  cache?: boolean;
  /** What the header shows: which of the two depends on the stack. */
  name?: string;
  title?: string;
}

/** A document over the whole screen. */
export const PdfPage = ({ route }: { route: { params: PdfPageParams } }) => (
  <PdfView uri={route.params.uri} cache={route.params.cache} style={styles.document} />
);

const styles = StyleSheet.create({ document: { flex: 1 } });
