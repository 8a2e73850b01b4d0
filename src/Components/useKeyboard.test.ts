/*
 * Checks `useFootRoom` with a bottom inset fixed at 48: Android adds it to the keyboard's height,
 * 300 + 48 = 348, while iOS takes the larger of the two, 300, or 48 without a keyboard.
 */
import { renderHook } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { useFootRoom } from './useKeyboard';

jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ bottom: 48 }) }));

test.each([
  { system: 'android', keyboard: 300, room: 348 },
  { system: 'android', keyboard: 0, room: 48 },
  { system: 'ios', keyboard: 300, room: 300 },
  { system: 'ios', keyboard: 0, room: 48 },
] as const)(
  'over a keyboard of $keyboard, a window on $system leaves $room free',
  async (phone) => {
    jest.replaceProperty(Platform, 'OS', phone.system);
    const { result } = await renderHook(() => useFootRoom(phone.keyboard));
    expect(result.current).toBe(phone.room);
  },
);
