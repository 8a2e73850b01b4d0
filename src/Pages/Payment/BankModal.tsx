import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OverlayWindow } from '../../platform/overlayWindow';
import { WebView } from '../../platform/webView';

interface BankModalProps {
  /** The page of the customer's bank, as HTML. */
  page?: string;
}

/** The customer leaves it by what he decides there. The insurer hears of that, and then it closes. */
export function BankModal({ page }: BankModalProps) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <OverlayWindow
      isOpen={page !== undefined}
      staysInFront
      slides
      label="Banka"
      onBrowserBack={stay}
    >
      <View style={[styles.window, { paddingTop: top, paddingBottom: bottom }]}>
        {page !== undefined && <WebView html={page} style={styles.page} />}
      </View>
    </OverlayWindow>
  );
}

/**
 * The bank's pages add to the history of the browser. It forgets them with the window only if that can be
 * left: otherwise the customer would press the back button once for each of them, and nothing would happen.
 */
const stay = () => {};

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#fff' },
  page: { flex: 1 },
});
