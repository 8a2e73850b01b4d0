import { randomUUID } from 'expo-crypto';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';
import { foreignPage } from './htmlPage';

interface HtmlViewProps {
  /** A whole page. */
  html: string;
  /** Makes the view as high as the page, instead of scrolling this in the height of the style. */
  fitsContent?: boolean;
  /** Told the address of a pressed link. The view itself goes nowhere. */
  onLink: (address: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows HTML that somebody else wrote. It sees nothing of the app, and no script of it runs. */
export function HtmlView({ html, fitsContent = false, onLink, style }: HtmlViewProps) {
  const [height, setHeight] = useState(1);
  const [permission] = useState(randomUUID);
  const tell = '(news) => ReactNativeWebView.postMessage(String(news))';
  return (
    <WebView
      source={{ html: foreignPage({ html, permission, tell }) }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => url.startsWith('about:')}
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent: { data } }) => {
        if (Number(data)) setHeight(Number(data));
        else onLink(data);
      }}
      scrollEnabled={!fitsContent}
      showsVerticalScrollIndicator={!fitsContent}
      // A view that scrolls takes the finger's movements from the list around it.
      nestedScrollEnabled={!fitsContent}
      style={[{ backgroundColor: 'transparent' }, fitsContent && { flex: 0, height }, style]}
      // The view comes in a box that otherwise has no height of its own.
      containerStyle={fitsContent && { flex: 0 }}
    />
  );
}
