import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { reportHeight, withoutScripts } from './htmlPage';
import type * as phone from './htmlView';

export const HtmlView: typeof phone.HtmlView = ({ html, fitsContent = false, style }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [height, setHeight] = useState(1);
  const [permission] = useState(() => crypto.getRandomValues(new Uint32Array(4)).join(''));

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) setHeight(Number(data) || 1);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const ourScript = `<script nonce="${permission}">${reportHeight("parent.postMessage(height, '*')")}</script>`;
  return (
    <View style={[fitsContent && { height }, style]}>
      <iframe
        title="İçerik"
        srcDoc={
          fitsContent
            ? withoutScripts(ourScript + html, `'nonce-${permission}'`)
            : withoutScripts(html)
        }
        // Without "allow-same-origin" the page has an origin of its own, a stranger to the app.
        sandbox="allow-scripts"
        referrerPolicy="no-referrer"
        ref={frame}
        scrolling={fitsContent ? 'no' : 'auto'}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </View>
  );
};
