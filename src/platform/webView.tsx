import { ActivityIndicator, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import { isWebAddress } from './webAddress';

interface WebViewProps {
  uri: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows a page of the web, which gets no way into the app. */
export function WebView({ uri, style }: WebViewProps) {
  if (!isWebAddress(uri)) return null;
  return (
    <SystemWebView
      source={{ uri }}
      // What this list leaves out, the view would hand to other apps.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        isWebAddress(url) || (!isTopFrame && url.startsWith('about:'))
      }
      // Links that want a window of their own open in this one, and are checked like the others.
      setSupportMultipleWindows={false}
      startInLoadingState
      renderLoading={() => <ActivityIndicator size="large" style={StyleSheet.absoluteFill} />}
      style={style}
    />
  );
}
