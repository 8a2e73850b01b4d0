import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OverlayWindow } from '../../platform/overlayWindow';
import { isWebAddress } from '../../platform/webAddress';
import { WebView } from '../../platform/webView';
import { lazyComponent } from '../lazyComponent';
import { useMakeWay } from '../useMakeWay';
import { CloseButton } from './CloseButton';
import { useOverlay } from './useOverlay';

const PdfView = lazyComponent(
  async () => ({ default: (await import('../../platform/pdfView')).PdfView }),
  () => null,
);

/** A consent text, contract or information document over the whole app. */
export function WebViewModal() {
  const { isOpen, event, close } = useOverlay('is:open-web-view');
  const { top } = useSafeAreaInsets();
  useMakeWay(close);
  if (!event) return null;

  const { url } = event;
  const Content = url.endsWith('.pdf') ? PdfView : WebView;
  return (
    <OverlayWindow isOpen={isOpen && isWebAddress(url)} label="Belge" slides onBack={close}>
      <View style={[styles.page, { paddingTop: top }]}>
        <CloseButton size={40} onPress={close} style={styles.cross} />
        <Content uri={url} style={styles.content} />
      </View>
    </OverlayWindow>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  cross: { marginVertical: 8, marginRight: 12 },
  content: { flex: 1 },
});
