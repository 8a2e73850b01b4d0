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

/**
 * A page that comes without an address leads to others, such as those of a bank. They need their own
 * origin for their cookies and forms. The page itself has none only as long as it is a "data:" address:
 * in "srcDoc" it would have that of the app.
 */
const sourceOf = (uri: string | undefined, html = '') =>
  uri === undefined
    ? {
        src: `data:text/html;charset=utf-8,${encodeURIComponent(html)}`,
        sandbox: `${PERMISSIONS} allow-same-origin`,
      }
    : { src: uri, sandbox: PERMISSIONS };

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
        {...sourceOf(uri, html)}
        referrerPolicy="no-referrer"
        onLoad={() => setIsLoading(false)}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </>
  );
}
