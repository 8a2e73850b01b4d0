import { useRef } from 'react';
import type * as phone from './hiddenPage';

/**
 * Gives the page what it has on a phone. Its answer goes where the call came from. Other frames, such as
 * that of a bank, could send it calls as well: it listens to the app alone.
 */
const CALLS = `<script>
addEventListener('message', ({ source, data, ports: [port] }) => {
  if (source !== parent) return;
  const { name, texts } = data;
  globalThis.ReactNativeWebView = { postMessage: (text) => port.postMessage(text) };
  globalThis[name](...texts);
});
</script>`;

export const HiddenPage: typeof phone.HiddenPage = ({ html, onLoad }) => {
  const frame = useRef<HTMLIFrameElement>(null);

  const callPage: phone.CallPage = (name, texts) =>
    new Promise((resolve) => {
      const { port1, port2 } = new MessageChannel();
      port1.onmessage = ({ data }) => {
        port1.close();
        resolve(String(data));
      };
      frame.current?.contentWindow?.postMessage({ name, texts }, '*', [port2]);
    });

  return (
    <iframe
      ref={frame}
      title="Arka planda çalışan sayfa"
      hidden
      srcDoc={html + CALLS}
      // Without "allow-same-origin" the page has an origin of its own, a stranger to the app.
      sandbox="allow-scripts"
      onLoad={() => onLoad(callPage)}
    />
  );
};
