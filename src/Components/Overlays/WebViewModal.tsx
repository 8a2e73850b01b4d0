/*
 * Shows the address of an `is:open-web-view` event in a window, with a PDF or a web view as its
 * content. An address that fails `isWebAddress` keeps the window shut.
 */
import { StyleSheet } from 'react-native';
import { isWebAddress } from '../../platform/webAddress';
import { WebView } from '../../platform/webView';
import { lazyComponent } from '../lazyComponent';
import { useMakeWay } from '../useMakeWay';
import { PageWindow } from './PageWindow';
import { useOverlay } from './useOverlay';

const PdfView = lazyComponent(
  async () => ({ default: (await import('../../platform/pdfView')).PdfView }),
  () => null,
);

/** A consent text, contract or information document over the whole app. */
export function WebViewModal() {
  const { isOpen, event, close } = useOverlay('is:open-web-view');
  useMakeWay(close);
  // Closing only turns `isOpen` false and keeps the event, so the window still has its address
  // while it goes.
  if (!event) return null;

  const { url } = event;
  const Content = url.endsWith('.pdf') ? PdfView : WebView;
  return (
    <PageWindow isOpen={isOpen && isWebAddress(url)} label="Belge" onClose={close}>
      <Content uri={url} style={styles.content} />
    </PageWindow>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
