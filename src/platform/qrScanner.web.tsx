/*
 * Reads QR codes in a browser, either from the camera's live video or from a picture that is
 * chosen. The component starts watch on its video element when it is mounted and ends it through
 * an abort signal, while the picture is read without any camera. Both load their decoder only when
 * they are used.
 */
import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import { pickFromLibrary } from './imagePicker';
import type * as phone from './qrScanner';

export const QrScanner: typeof phone.QrScanner = ({ onRead }) => {
  const view = useRef<HTMLVideoElement>(null);
  // Calls the newest onRead, so a new callback does not start the camera again.
  const tell = useEffectEvent(onRead);
  useEffect(() => {
    const end = new AbortController();
    if (view.current) {
      watch(view.current, (text) => tell(text), end.signal).catch(() => {
        // There is no camera, or it may not be used. A picture will do.
      });
    }
    return () => end.abort();
  }, []);
  return <video ref={view} muted aria-hidden style={filling} />;
};

async function watch(view: HTMLVideoElement, tell: (text: string) => void, end: AbortSignal) {
  const { frameLoop, QRCanvas, rearCamera } = await import('qr/dom.js');
  const camera = await rearCamera(view);
  // The component may have gone while the library or the camera was awaited. The abort event is
  // over by then, so the listener below would never run and the camera would stay on.
  if (end.aborted) {
    camera.stop();
    return;
  }
  const canvas = new QRCanvas();
  const stopReading = frameLoop(async () => {
    const text = await camera.readFrame(canvas, true);
    // A frame still being read at the end may yield a text, which nobody is told any more.
    if (typeof text === 'string' && !end.aborted) tell(text);
  }, view);
  end.addEventListener('abort', () => {
    stopReading();
    camera.stop();
  });
}

/** In pixels. The code is a small part of a photo of the whole document. */
const WIDEST_PICTURE = 2400;

export const readQrPicture: typeof phone.readQrPicture = async () => {
  const { assets, didCancel } = await pickFromLibrary({ maxWidth: WIDEST_PICTURE });
  if (didCancel) return undefined;
  const [picture] = assets;
  if (!picture) throw new Error('The browser does not know such pictures');
  const { decodeQR } = await import('qr/decode.js');
  const image = new Image();
  image.src = picture.uri;
  // The natural size is only sure once the picture is decoded. This fails for a file that the
  // browser cannot decode.
  await image.decode();
  const { naturalWidth: width, naturalHeight: height } = image;
  const canvas = new OffscreenCanvas(width, height).getContext('2d');
  if (!canvas) throw new Error('The browser cannot read pictures');
  canvas.drawImage(image, 0, 0);
  const thorough = { effort: Infinity, timeLimit: Infinity };
  return decodeQR(canvas.getImageData(0, 0, width, height), thorough);
};

const filling: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
