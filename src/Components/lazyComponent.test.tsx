/*
 * Lets the first fetch fail and the second succeed, then mounts the component twice to show that
 * fetched code is kept between mounts.
 */
import { act, render, screen } from '@testing-library/react-native';
import { lazyComponent } from './lazyComponent';
import { Text } from './Text';

test('code that cannot be fetched is asked for again, and then drawn at once', async () => {
  // The pause before the next try is 2000 ms, which the test skips by hand.
  jest.useFakeTimers();
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>Profil</Text> });
  const Profile = lazyComponent(load, () => <Text>Yükleniyor</Text>);

  const { unmount } = await render(<Profile />);
  expect(screen.getByText('Yükleniyor')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.getByText('Profil')).toBeOnTheScreen();

  // The new mount starts with the kept code, so `load` stays at two calls: one failure, one
  // success.
  await unmount();
  await render(<Profile />);
  expect(screen.getByText('Profil')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(2);
});
