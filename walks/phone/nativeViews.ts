/*
 * Acts out the native half of views: it calls the handlers the platform would call, and carries
 * out commands sent to a view. tellNews fires events straight from a view's props, while
 * dispatchCommand looks a command up by name after a delay. Scripts injected into one web view
 * share one page.
 */
import { webcrypto } from 'node:crypto';
import { type Context, createContext, runInContext } from 'node:vm';
import type { TestInstance } from 'test-renderer';
import { documentCode } from '../../backend/data/vehicles.ts';
import { answers } from './nativeModules';

interface NativeView {
  props: TestInstance['props'];
}

const event = (nativeEvent: object = {}) => ({ nativeEvent });

const SCREEN = { x: 0, y: 0, width: 390, height: 844 };
const INSETS = { top: 47, right: 0, bottom: 34, left: 0 };

/** What some views tell by themselves once they are there. */
const news: Record<string, (props: TestInstance['props']) => void> = {
  RNCSafeAreaProvider: ({ onInsetsChange }) =>
    onInsetsChange(event({ insets: INSETS, frame: SCREEN })),
  RNCWebView: ({ onLoadingFinish }) => onLoadingFinish(event()),
  RNDateTimePicker: ({ onChange }) => onChange(event({ timestamp: answers.day.getTime() })),
  ViewManagerAdapter_ExpoCamera({ onCameraReady, onBarcodeScanned }) {
    onCameraReady(event());
    // The customer holds it over the registration document of a car.
    onBarcodeScanned?.(event({ data: documentCode('35IZM35', '11111111110') }));
  },
};

export function tellNews({ type, props }: TestInstance) {
  // A view with onLayout hears of 390 by 600 at the origin, whatever its styles say.
  props.onLayout?.(event({ layout: { ...SCREEN, height: 600 } }));
  props.onMapReady?.(event());
  news[type]?.(props);
}

/**
 * Keyed by the view object itself, so a later script finds the globals earlier ones left only if
 * the same object is passed.
 */
const pages = new WeakMap<NativeView, Context>();

/** The page in a web view, as far as its script goes. */
function openPage({ props }: NativeView): Context {
  // The timer keeps onMessage from running inside the script that posts.
  const postMessage = (data: string) => setTimeout(() => props.onMessage(event({ data })));
  const page = createContext({
    crypto: webcrypto,
    TextEncoder,
    atob,
    btoa,
    setTimeout,
    ReactNativeWebView: { postMessage },
  });
  // The greedy match runs to the last closing tag, so two script elements would be taken as one,
  // with the markup between them.
  const [, script = ''] = props.source.html.match(/<script>(.*)<\/script>/s) ?? [];
  runInContext(script, page);
  return page;
}

/** What views can be told to do. */
const commands: Record<string, (view: NativeView, ...parameters: unknown[]) => void> = {
  play({ props }) {
    // A looping animation never finishes, so it tells nothing.
    if (!props.loop) props.onAnimationFinish(event({ isCancelled: false }));
  },
  injectJavaScript(view, script) {
    const page = pages.get(view) ?? openPage(view);
    pages.set(view, page);
    runInContext(String(script), page);
  },
};

/**
 * A name without a command does nothing.
 */
export const dispatchCommand = (view: NativeView, name: string, parameters: unknown[]) =>
  setTimeout(() => commands[name]?.(view, ...parameters), 100);
