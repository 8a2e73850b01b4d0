import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { Spinner } from './spinner';
import { isWebAddress } from './webAddress';

type WebViewProps = {
  style?: StyleProp<ViewStyle>;
} & (
  | { uri: string; html?: undefined }
  /** The page itself, in place of its address. */
  | { html: string; uri?: undefined }
);

/** Shows a page of the web, which gets no way into the app. */
export function WebView({ uri, html, style }: WebViewProps) {
  if (uri !== undefined && !isWebAddress(uri)) return null;
  return (
    <SystemWebView
      source={uri === undefined ? { html } : { uri }}
      // What this list leaves out, the view would hand to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isWebAddress(url) || ((html !== undefined || !isTopFrame) && url.startsWith('about:'))
      }
      // Links that want a window of their own open in this one, and are checked like the others.
      setSupportMultipleWindows={false}
      startInLoadingState
      renderLoading={() => <Spinner size="large" style={StyleSheet.absoluteFill} />}
      style={style}
    />
  );
}
