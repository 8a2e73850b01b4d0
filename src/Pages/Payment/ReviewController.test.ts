/*
 * Runs the question for a rating against a fake network, with the system alert mocked so that the
 * tests can see whether it opens and press its buttons. One table goes through the remembered
 * answers, and a further test follows "Oyla" to the store.
 */
import { waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { appVersion } from '../../platform/installation';
import { systemAlert } from '../../platform/systemAlert';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { ReviewController } from './ReviewController';

jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
// A browser tells no version of the app, and has no store to rate it in.
jest.mock('../../platform/installation', () => ({ appVersion: '', isEmulator: false }));
// The answer false sends the rating on to the store's page, which the last test observes through
// Linking.
jest.mock('../../platform/storeReview', () => ({ requestStoreReview: async () => false }));

const asked = jest.mocked(systemAlert);

// An answer counts only for the version that it was given in: the 'NO' of '1.0.0' does not keep
// the question from coming again.
test.each([
  ['never', { appVersion, appRatePromptType: null }, true],
  ['no for an older version', { appVersion: '1.0.0', appRatePromptType: 'NO' }, true],
  ['no', { appVersion, appRatePromptType: 'NO' }, false],
  ['yes', { appVersion, appRatePromptType: 'YES' }, false],
  ['later, and it is later', { appVersion, appRatePromptType: 'LATER', showPrompt: true }, true],
  ['later', { appVersion, appRatePromptType: 'LATER', showPrompt: false }, false],
])('who answered "%s" before is asked: %#', async (_, answer, isAsked) => {
  asked.mockClear();
  const answered = Promise.resolve(answer);
  fakeNetwork({ '/app-rate-prompts/get-app-rate-prompt': answered });

  new ReviewController().requestReview();

  // requestReview returns nothing to wait for, and waitFor cannot show that an alert stays away,
  // so a short real time has to pass.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(asked).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});

test('"Oyla" is remembered first and then leads to the store', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const sent = fakeNetwork({
    '/app-rate-prompts/get-app-rate-prompt': {},
    '/app-rate-prompts/save-app-rate-prompt': {},
  });
  new ReviewController().requestReview();
  await waitFor(() => expect(asked).toHaveBeenCalled());

  // The third argument of the alert is its list of buttons, and "Oyla" is the first of them.
  asked.mock.lastCall?.[2]?.[0]?.onPress?.();

  await waitFor(() => expect(openURL).toHaveBeenCalled());
  expect(sent.at(-1)).toMatchObject({ body: { appRatePromptType: 'YES', appVersion } });
});
