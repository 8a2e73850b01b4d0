/*
 * Runs the inspected store creator under two build settings: the change lands in the store both
 * times, but only 'dev' reports it.
 */
import { create } from 'zustand';
import { sendToInspector } from '../platform/inspector';
import { settings } from '../settings';
import { inspected } from './inspected';

jest.mock('../platform/inspector');

beforeEach(() => jest.mocked(sendToInspector).mockClear());

test.each([
  ['dev', 1],
  ['prod', 0],
])('in a "%s" build the inspector hears of %i changes', (buildEnvironment, messages) => {
  // Has to come before create, as inspected reads the setting once, when it is called.
  settings.buildEnvironment = buildEnvironment;
  const useSession = create(inspected(() => ({ token: '' }), 'useSession'));
  useSession.setState({ token: 'secret' });

  expect(useSession.getState().token).toBe('secret');
  expect(sendToInspector).toHaveBeenCalledTimes(messages);
});
