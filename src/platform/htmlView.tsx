import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { reportHeight, withoutScripts } from './htmlPage';
import { isWebAddress } from './webAddress';

export interface HtmlViewProps {
  /** A whole page. */
  html: string;
  /** Makes the view as high as the page, instead of scrolling this in the height of the style. */
  fitsContent?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows HTML that somebody else wrote. It sees nothing of the app, and no script of it runs. */
export function HtmlView({ html, fitsContent = false, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1);
  return (
    <WebView
      source={{ html: withoutScripts(html) }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => isWebAddress(url) || url.startsWith('about:')}
      setSupportMultipleWindows={false}
      injectedJavaScript={
        fitsContent ? reportHeight('ReactNativeWebView.postMessage(String(height))') : undefined
      }
      onMessage={({ nativeEvent }) => setHeight(Number(nativeEvent.data) || 1)}
      scrollEnabled={!fitsContent}
      nestedScrollEnabled
      style={[{ backgroundColor: 'transparent' }, fitsContent && { flex: 0, height }, style]}
    />
  );
}
