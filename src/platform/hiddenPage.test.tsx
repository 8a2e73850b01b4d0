/*
 * Tests the hidden page against a mocked web view that collects injected scripts instead of
 * running them. The test plays the page's part by firing load and message events, then runs the
 * collected script itself to see which arguments arrive.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type CallPage, HiddenPage } from './hiddenPage';

const mockInjected: string[] = [];

jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    WebView({ ref, ...props }: { ref: object }) {
      useImperativeHandle(ref, () => ({
        injectJavaScript: (script: string) => mockInjected.push(script),
      }));
      return <View testID="page" {...props} />;
    },
  };
});

test('a page is called once, and heard only while the call waits', async () => {
  const answers: Promise<string>[] = [];
  // Quotes and a backslash would break the injected script if they were not escaped.
  const onLoad = (callPage: CallPage) => answers.push(callPage('encipher', ['"); steal("', '\\']));
  await render(<HiddenPage html="" onLoad={onLoad} />);
  const page = screen.getByTestId('page', { includeHiddenElements: true });
  const post = (data: string) => fireEvent(page, 'message', { nativeEvent: { data } });

  // No call waits yet, so this text must not become the answer.
  await post('too early');
  await fireEvent(page, 'load');
  // A second load must not lead to a second call, or there would be two answers.
  await fireEvent(page, 'load');
  await post('answer');

  expect(await Promise.all(answers)).toEqual(['answer']);
  const encipher = jest.fn();
  new Function('encipher', 'setTimeout', mockInjected.join())(encipher, (run: () => void) => run());
  expect(encipher.mock.calls).toEqual([['"); steal("', '\\']]);
});
