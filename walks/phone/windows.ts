import { screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import { report } from './faults';

interface Slide {
  window: TestInstance;
  /** When the next window may come in its place. */
  end: number;
}

/** The last window that has slid over the screens, and over each such window. */
const slides = new Map<TestInstance | null, Slide>();

const WAY_OUT = 400;

/** An iPhone slides one window after the other over a screen, and none over a layer. */
export function followWindows() {
  const windows = screen.container.queryAll(({ type }) => type === 'ModalHostView');
  const shown = windows.filter(({ props }) => props.visible);
  for (const slide of slides.values()) {
    const { window } = slide;
    if (slide.end === Infinity && !shown.includes(window)) slide.end = Date.now() + WAY_OUT;
    if (slide.end <= Date.now() && windows.includes(window)) window.props.onDismiss({});
  }
  for (const window of shown) {
    const ground = groundOf(window);
    const last = slides.get(ground);
    if (last?.window === window && last.end === Infinity) continue;
    const [named] = window.queryAll(({ props }) => props['aria-label']);
    const name = `The window "${named?.props['aria-label']}"`;
    if (ground?.type === 'RNSFullWindowOverlay') report(`${name} opens over a layer`);
    if (last && last.end > Date.now()) report(`${name} opens before another one has gone`);
    slides.set(ground, { window, end: Infinity });
  }
}

const groundOf = ({ parent }: TestInstance): TestInstance | null =>
  !parent || ['ModalHostView', 'RNSFullWindowOverlay'].includes(parent.type)
    ? parent
    : groundOf(parent);
