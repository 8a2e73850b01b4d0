import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { foreignPage } from './htmlPage';
import type * as phone from './htmlView';

export const HtmlView: typeof phone.HtmlView = ({ html, fitsContent = false, onLink, style }) => {
  const [height, setHeight] = useState(1);
  const [permission] = useState(() => crypto.getRandomValues(new Uint32Array(4)).join(''));

  const listen = useEffectEvent(({ data }: MessageEvent) => {
    // Other frames, such as that of a bank, may send something, too. They don't know the permission.
    if (data?.permission !== permission) return;
    if (Number(data.news)) setHeight(Number(data.news));
    else onLink(String(data.news));
  });
  useEffect(() => {
    const hear = (message: MessageEvent) => listen(message);
    window.addEventListener('message', hear);
    return () => window.removeEventListener('message', hear);
  }, []);

  const tell = `(news) => parent.postMessage({ permission: '${permission}', news }, '*')`;
  return (
    <View style={[fitsContent && { height }, style]}>
      <iframe
        title="İçerik"
        srcDoc={foreignPage({ html, permission, tell })}
        // Without "allow-same-origin" the page has an origin of its own, a stranger to the app.
        sandbox="allow-scripts"
        referrerPolicy="no-referrer"
        scrolling={fitsContent ? 'no' : 'auto'}
        style={{ flex: 1, width: '100%', border: 0 }}
      />
    </View>
  );
};
