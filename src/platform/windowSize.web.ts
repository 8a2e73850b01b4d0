import type { ScaledSize } from 'react-native';

type Listener = (sizes: Record<'window' | 'screen', ScaledSize>) => void;

/** The page's body is the app's window. The keyboard of a phone covers a part of it. */
function measure(): ScaledSize {
  const { clientWidth: width, clientHeight } = document.body;
  const visible = window.visualViewport;
  // Who zooms into the page sees less of it, but it keeps its size.
  const height = visible
    ? Math.min(clientHeight, Math.round(visible.height * visible.scale))
    : clientHeight;
  return { width, height, scale: window.devicePixelRatio, fontScale: 1 };
}

let size = measure();
const listeners = new Set<Listener>();

function follow() {
  size = measure();
  for (const tell of listeners) tell({ window: size, screen: size });
}

new ResizeObserver(follow).observe(document.body);
window.visualViewport?.addEventListener('resize', follow);

/** React Native's `Dimensions`, which knows no window but the browser's. */
export default {
  get: () => size,
  addEventListener(_event: 'change', listener: Listener) {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
  removeEventListener: (_event: 'change', listener: Listener) => listeners.delete(listener),
};
