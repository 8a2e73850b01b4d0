import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

/** Calls a function of the page, and resolves with the text that the page posts in return. */
export type CallPage = (name: string, texts: string[]) => Promise<string>;

export interface HiddenPageProps {
  /** A whole page of the app's own. */
  html: string;
  onLoad: (callPage: CallPage) => void;
}

/** Cryptography is for secure addresses only. This one belongs to nobody, so nothing else is there. */
const ADDRESS = 'https://page.invalid/';

/** Runs a page that nobody sees. The app listens to it only while a call waits for its answer. */
export function HiddenPage({ html, onLoad }: HiddenPageProps) {
  const view = useRef<WebView<object>>(null);
  const answer = useRef<(text: string) => void>(undefined);
  const isLoaded = useRef(false);

  const load = () => {
    // Some phones tell it twice. The answers to two calls could not be told apart.
    if (isLoaded.current) return;
    isLoaded.current = true;
    onLoad(callPage);
  };

  const callPage: CallPage = (name, texts) =>
    new Promise((resolve) => {
      answer.current = resolve;
      const values = texts.map((text) => JSON.stringify(text)).join();
      view.current?.injectJavaScript(`setTimeout(() => ${name}(${values}), 1)`);
    });

  return (
    <View style={styles.hidden}>
      <WebView
        ref={view}
        source={{ html, baseUrl: ADDRESS }}
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => url === ADDRESS}
        onLoad={load}
        onMessage={({ nativeEvent: { data } }) => {
          answer.current?.(data);
          answer.current = undefined;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 0, height: 0 } });
