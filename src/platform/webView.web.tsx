import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from './spinner';
import { isWebAddress } from './webAddress';
import type * as phone from './webView';

/**
 * Without "allow-same-origin" even a page of the app's own address is a stranger to it. Without
 * "allow-popups" and "allow-top-navigation" a page can neither start other apps nor leave its frame.
 */
const PERMISSIONS = 'allow-scripts allow-forms';

export const WebView: typeof phone.WebView = ({ uri, html, style }) =>
  uri === undefined || isWebAddress(uri) ? (
    <View style={style}>
      <Frame key={uri ?? html} uri={uri} html={html} />
    </View>
  ) : null;

function Frame({ uri, html }: { uri?: string; html?: string }) {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      {isLoading && <Spinner size="large" style={StyleSheet.absoluteFill} />}
      <iframe
        title="Web sayfası"
        src={uri}
        srcDoc={html}
        sandbox={PERMISSIONS}
        referrerPolicy="no-referrer"
        onLoad={() => setIsLoading(false)}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </>
  );
}
