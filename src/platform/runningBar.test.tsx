/*
 * Runs the bar on fake timers and pauses it midway, to check that it goes on from the share
 * reached and tells of its end once.
 */
import { act, render } from '@testing-library/react-native';
import { Animated } from 'react-native';
import { RunningBar } from './runningBar';

test('a pause does not shorten the time that it takes to fill the bar', async () => {
  jest.useFakeTimers();
  // A test has no phone that could run it.
  const { timing } = Animated;
  // Calls the function taken out above, as Animated.timing would now lead back into the mock
  // without end.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, run) => timing(value, { ...run, useNativeDriver: false }));

  const onFull = jest.fn();
  const bar = (isPaused: boolean) => (
    <RunningBar duration={20_000} isPaused={isPaused} color="white" onFull={onFull} />
  );
  const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

  // The bar runs for 5 and 14.5 seconds, 19.5 of 20, and the 60 between do not count. One more
  // second fills it.
  const { rerender } = await render(bar(false));
  await wait(5);
  await rerender(bar(true));
  await wait(60);
  await rerender(bar(false));
  await wait(14.5);
  expect(onFull).not.toHaveBeenCalled();
  await wait(1);
  expect(onFull).toHaveBeenCalledTimes(1);
});
