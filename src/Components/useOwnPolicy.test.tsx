import { act, renderHook } from '@testing-library/react-native';
import { goHome } from '../navigation';
import { noPolicy, useAuth, usePolicies } from '../stores';
import { useOwnPolicy } from './useOwnPolicy';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('../navigation', () => ({ goHome: jest.fn() }));

const select = (policyNumber: string) =>
  act(async () => usePolicies.getState().setPolicy({ ...noPolicy(), policyNumber }));

const open = async () => {
  const { result, rerender } = await renderHook((params: object) => useOwnPolicy(params), {
    initialProps: {},
  });
  return {
    number: () => result.current.policy?.policyNumber,
    opening: () => result.current.opening,
    openAgain: () => rerender({}),
  };
};

test('a page keeps its policy until it is opened for another one', async () => {
  await select('P1');
  const page = await open();
  const first = page.opening();
  await select('P2');
  expect([page.number(), page.opening()]).toEqual(['P1', first]);

  await page.openAgain();
  expect(page.number()).toBe('P2');
  expect(page.opening()).not.toBe(first);
});

test('the next customer sees nothing of it', async () => {
  await select('P1');
  const page = await open();
  expect(goHome).not.toHaveBeenCalled();
  await act(async () => useAuth.getState().logout());
  expect(page.number()).toBeUndefined();
  expect(goHome).toHaveBeenCalled();
});
