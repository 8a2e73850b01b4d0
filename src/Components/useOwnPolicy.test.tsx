/*
 * Checks that the selected policy is given out only within the session in which its page was
 * opened.
 */
import { act, renderHook } from '@testing-library/react-native';
import { goHome } from '../navigation';
import { noPolicy, useAuth, useSelectedPolicy } from '../stores';
import { noArea } from '../stores/areas';
import { useOwnPolicy } from './useOwnPolicy';

// Rendered alone, the hook has no navigator to give it focus; a plain effect runs its callback
// instead.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));
jest.mock('../navigation', () => ({ goHome: jest.fn() }));

test('the next customer sees nothing of it', async () => {
  useSelectedPolicy.in(noArea).setPolicy({ ...noPolicy(), policyNumber: 'P1' });
  // Kept outside the callback: a new object in each render would count as another opening, without
  // end.
  const params = {};
  const { result } = await renderHook(() => useOwnPolicy(params));
  expect(result.current.policy?.policyNumber).toBe('P1');
  expect(goHome).not.toHaveBeenCalled();
  await act(async () => useAuth.getState().logout());
  expect(result.current.policy).toBeUndefined();
  expect(goHome).toHaveBeenCalled();
});
