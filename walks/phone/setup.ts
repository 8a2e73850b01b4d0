import 'react-native-gesture-handler/jestSetup';
import { Image, NativeModules, UIManager } from 'react-native';
import { faults, report } from './faults';
import { additions, expoModules, turboModules } from './nativeModules';
import { dispatchCommand } from './nativeViews';

/**
 * Puts the native halves of the libraries in their places, as thin as they can be. What stands on this
 * side of them is the code that phones run.
 */

jest.spyOn(console, 'error').mockImplementation(report);
afterEach(() => expect([...faults]).toEqual([]));

// With it, libraries say how they want to be used.
jest.spyOn(console, 'warn').mockImplementation(() => {});

declare const expo: { modules: Record<string, object>; NativeModule: new () => object };

/** Whatever is asked of it exists, and says yes. */
const agreeing: object = new Proxy(() => {}, {
  get: (_, name) => (name === 'then' ? undefined : name === '__esModule' ? true : agreeing),
  apply: () => agreeing,
  construct: () => agreeing,
});

Object.assign(expo.modules, { ExpoScreenOrientation: new expo.NativeModule(), ...expoModules });
for (const [file, addition] of Object.entries(additions)) {
  Object.assign(jest.requireActual(`../../node_modules/${file}`), addition);
}
const modules: Record<string, object | undefined> = { ...NativeModules, ...turboModules };
jest.doMock('react-native/Libraries/TurboModule/TurboModuleRegistry', () => ({
  get: (name: string) => modules[name],
  getEnforcing: (name: string) => modules[name] ?? agreeing,
}));
// The storage needs none while it is tested.
jest.doMock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.doMock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));

for (const service of [
  'expo/devtools',
  '@react-native-firebase/app',
  '@react-native-firebase/analytics',
  '@react-native-firebase/crashlytics',
  '@react-native-firebase/perf',
  'react-native-adjust',
  'react-native-fbsdk-next',
  'react-native-onesignal',
]) {
  jest.doMock(service, () => agreeing);
}

Object.assign(UIManager, { hasViewManagerConfig: () => true });
jest.doMock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  ...jest.requireActual('react-native/Libraries/ReactNative/RendererProxy'),
  dispatchCommand,
}));
// All views stand in the same place.
const { default: viewMethods } = jest.requireActual(
  '../../node_modules/@react-native/jest-preset/jest/MockNativeMethods',
);
Object.assign(viewMethods, {
  measureInWindow: (tell: (...place: number[]) => void) => tell(0, 100, 80, 80),
  getBoundingClientRect: () => ({ top: 100, bottom: 180 }),
});
Object.assign(Image, { prefetch: async () => true });
// The real one: an iPhone draws a window until it has slid away.
jest.unmock('react-native/Libraries/Modal/Modal');

// The back-end tells a developer what it has refused.
jest.doMock('../../backend/terminal.ts', () => ({
  say: (line: string) => line.includes('was refused') && report(line),
}));
// Nobody looks at them.
jest.doMock('../../backend/data/campaignPictures.ts', () => ({
  campaignPicture: async () => new Uint8Array(),
}));
