import { act, render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { server } from '../../backend/server.ts';
import { App } from '../../src/App';
import { report } from './faults';
import { tellNews } from './nativeViews';
import { followWindows } from './windows';

export { answers, links } from './nativeModules';

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });
  await render(<App />);
});

/** The customer closes the app and opens it again. Android keeps its code meanwhile. */
export async function reopen() {
  await screen.unmount();
  await render(<App />);
}

/** How phones read each style. Navigators have a visibility for browsers. */
const styles: Record<string, true | { process?: (value: unknown) => unknown }> = {
  visibility: true,
  ...jest.requireActual('react-native/Libraries/Components/View/ReactNativeStyleAttributes')
    .default,
};

function check({ type, props }: TestInstance) {
  if (/^[a-z]/.test(type)) report(`No phone knows <${type}>`);
  for (const [name, value] of Object.entries(StyleSheet.flatten(props.style) ?? {})) {
    const style = styles[name];
    const read = typeof style === 'object' ? style.process : undefined;
    if (!style || (read && value != null && read(value) === undefined)) {
      report(`No phone knows ${name}: ${JSON.stringify(value)}`);
    }
  }
}

const requests = new Set<Promise<Response>>();

/** The development back-end answers in the same process. */
global.fetch = (address, request) => {
  const answer = Promise.resolve(server.fetch(new Request(address, request)));
  requests.add(answer);
  return answer.finally(() => requests.delete(answer));
};

const known = new WeakSet<TestInstance>();

/** Lets time pass. Ten times a second the phone tells of what it has drawn, and the back-end answers. */
export async function pass(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 100) {
    const views = screen.container.queryAll((view) => !known.has(view));
    await act(async () => {
      if (Platform.OS === 'ios') followWindows();
      for (const view of views) {
        known.add(view);
        check(view);
        tellNews(view);
      }
      await jest.advanceTimersByTimeAsync(100);
      while (requests.size > 0) {
        await Promise.allSettled(requests);
        await jest.advanceTimersByTimeAsync(1);
      }
    });
  }
}
