/*
 * Checks that a successful call leads to a question about points and, if some were earned, to one
 * toast and one analytics event. Importing the module under test registers its listener; the tests
 * then make an ordinary call over a fake network and look at the paths sent and the toasts
 * collected.
 */
import { type IToastEvent, subscribe } from '../controllers/eventBus';
import { logEvent } from '../platform/analytics';
import { useAuth, useContact } from '../stores';
import { fakeNetwork } from '../testing/fakeNetwork';
import { getTurkishCities } from './agency';
import './pointsToast';

jest.mock('../platform/analytics');

const eventPath = '/userpoint/getCampaignEventResponseDto/4711';
const earned = (pointsEarned: number) => ({
  data: { pointsEarned, campaignDefinition: 'Kasko yeniledin' },
});

let toasts: IToastEvent[];
// Subscribed once for the whole file; the callback reads the variable anew, so it fills the fresh
// list of each test.
subscribe('is:toast', (toast) => toasts.push(toast));

/** Any call that succeeds, and all that follows from it. */
async function callBackend(event: unknown) {
  const sent = fakeNetwork({
    '/agency/getTurkishCities': { cities: [{ code: '35', name: 'İzmir' }] },
    [eventPath]: event,
  });
  await getTurkishCities();
  // The ordinary call does not wait for the question about points. This second lets it finish,
  // including the answer that takes 500 ms below.
  await jest.advanceTimersByTimeAsync(1_000);
  return sent.map((request) => request.path);
}

beforeEach(() => {
  jest.useFakeTimers();
  toasts = [];
  useContact.setState({ externalContactNumber: '4711' });
});

test('a transaction that earned points is celebrated once', async () => {
  expect(await callBackend(earned(50))).toEqual(['/agency/getTurkishCities', eventPath]);

  expect(toasts).toEqual([
    { type: 'show', title: '50 Puan Kazandınız.', message: 'Kasko yeniledin' },
  ]);
  expect(logEvent).toHaveBeenCalledWith('points_earned', { point: 50 });
});

test.each([[earned(0)], [{}], [{ data: {} }]])('an event %j shows nothing', async (event) => {
  await callBackend(event);
  expect(toasts).toEqual([]);
});

test('without a known customer nobody asks for points', async () => {
  useContact.setState({ externalContactNumber: '' });
  expect(await callBackend(earned(50))).toEqual(['/agency/getTurkishCities']);
});

// The logout at 100 ms falls between the question and its answer at 500 ms, so the session has
// changed when the points arrive.
test('who has signed out meanwhile is not told of his points', async () => {
  const answer = new Promise((resolve) => setTimeout(() => resolve(earned(50)), 500));
  setTimeout(() => useAuth.getState().logout(), 100);
  await callBackend(answer);
  expect(toasts).toEqual([]);
});
