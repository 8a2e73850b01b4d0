import { StyleSheet } from 'react-native';
import { PdfView } from '../platform/pdfView';
import { PageWindow } from './Overlays/PageWindow';

interface ViewDocProps {
  /** "data:application/pdf;base64," and the document, or its address. */
  uri: string;
  showModal: boolean;
  /** Told false when the customer has seen enough. */
  setShowModal: (isShown: boolean) => void;
}

/** A PDF document over the whole screen. */
export const ViewDoc = ({ uri, showModal, setShowModal }: ViewDocProps) => (
  <PageWindow isOpen={showModal} label="Belge" onClose={() => setShowModal(false)}>
    {uri !== '' && <PdfView uri={uri} cache style={styles.document} />}
  </PageWindow>
);

const styles = StyleSheet.create({ document: { flex: 1 } });
