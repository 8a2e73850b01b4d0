import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OverlayWindow } from '../platform/overlayWindow';
import { PdfView } from '../platform/pdfView';
import { CloseButton } from './Overlays/CloseButton';

interface ViewDocProps {
  /** "data:application/pdf;base64," and the document, or its address. */
  uri: string;
  showModal: boolean;
  /** Told false when the customer has seen enough. */
  setShowModal: (isShown: boolean) => void;
}

/** A document over the whole screen. */
export function ViewDoc({ uri, showModal, setShowModal }: ViewDocProps) {
  const { top } = useSafeAreaInsets();
  const close = () => setShowModal(false);
  return (
    <OverlayWindow isOpen={showModal} label="Belge" slides onBack={close}>
      <View style={[styles.page, { paddingTop: top }]}>
        <CloseButton size={40} onPress={close} style={styles.cross} />
        {uri !== '' && <PdfView uri={uri} cache style={styles.document} />}
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  cross: { marginVertical: 8, marginRight: 12 },
  document: { flex: 1 },
});
