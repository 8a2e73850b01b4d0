import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

/** For tests of what keeps clear of notches and system bars: a phone that has none. */
export const TestPhone = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);
