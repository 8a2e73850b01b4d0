/*
 * Follows a raffle from the search on the home screen to the end of joining, with the back-end
 * faked and popups and alerts caught from the event bus. The first tests check which raffle is
 * offered and when the customer is left in peace. The last one presses the popup's button and
 * compares the calls sent and the alert shown with a table of cases.
 */
import { waitFor } from '@testing-library/react-native';
import { type IAlertEvent, type IPopupEvent, subscribe } from '../../controllers/eventBus';
import { useAuth, useContact, useDataApproval } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { fetchBrandCampaigns } from './brandCampaigns';

const raffle = (campaignId: number | string, status: number) => ({
  campaignId,
  status,
  campaignName: `Çekiliş ${campaignId}`,
  description: '',
  legalContent: 'Yasal metin',
});

const openRaffle = {
  '/campaign/getAllActiveBrandCampaigns': [raffle(1, 1)],
  '/campaign/isUserApplyCampaign': { canApply: true },
};
let popups: IPopupEvent[];
let alerts: IAlertEvent[];
// Subscribed once for all tests. The handlers look up the variable at each event, so they fill the
// new arrays that beforeEach puts there.
subscribe('is:popup', (popup) => popups.push(popup));
subscribe('is:alert', (alert) => alerts.push(alert));

beforeEach(() => {
  // The table test below turns on fake timers and does not turn them off.
  jest.useRealTimers();
  popups = [];
  alerts = [];
  useAuth.setState({ isUserLoggedIn: true });
  useContact.setState({ tckn: '10000000146', externalContactNumber: '5001' });
  // A consent learned in one case would otherwise be known in the next.
  useDataApproval.setState(useDataApproval.getInitialState());
});

// Each row holds the list of raffles, the answer on whether the customer can apply and the titles
// expected. Status 1 is the open one here. An answer of null counts as no, and a raffle without a
// number offers nothing.
test.each([
  ['the first open one of two', [raffle(1, 0), raffle(2, 1), raffle(3, 1)], true, ['Çekiliş 2']],
  ['none when none is open', [raffle(1, 0), raffle(2, 2)], true, []],
  ['one with a name for its number', [raffle('BC-7', 1)], true, ['Çekiliş BC-7']],
  ['none that the customer has joined', [raffle(1, 1)], false, []],
  ['none that he may not have joined', [raffle(1, 1)], null, []],
  ['none while the list cannot be read', [{ status: 1 }], true, []],
])('of the raffles the customer is offered %s', async (_, campaigns, canApply, offered) => {
  jest.useFakeTimers();
  fakeNetwork({
    '/campaign/getAllActiveBrandCampaigns': campaigns,
    '/campaign/isUserApplyCampaign': { canApply },
  });
  await fetchBrandCampaigns(noArea, () => true);
  expect(popups.map(({ title }) => title)).toEqual(offered);
  // An alert set off by a timer would show up here, so the search has to stay silent even when the
  // list cannot be read.
  await jest.runAllTimersAsync();
  expect(alerts).toEqual([]);
});

test('who has left the home screen meanwhile is not disturbed', async () => {
  const { promise, resolve } = Promise.withResolvers<object>();
  fakeNetwork({ ...openRaffle, '/campaign/isUserApplyCampaign': promise });
  let isHome = true;
  const search = fetchBrandCampaigns(noArea, () => isHome);
  // The customer leaves while the answer is still held back, so the search has to ask again after
  // waiting, not just at its start.
  isHome = false;
  resolve({ canApply: true });
  await search;
  expect(popups).toEqual([]);
});

const told = {
  joined: ['Tebrikler!', 'Çekiliş numaranız: 42'],
  failed: ['Çekiliş 1', 'Kampanya Katılımı başarısız olmuştur. Lütfen Daha sonra tekrar deneyin'],
};
const readConsent = 'getContactDataApprovalStatus';
const saveConsent = 'updateContactCampaignStatus';

// In each row, consents are the answers to successive look-ups, sends the calls in their order and
// hears the alert at the end. A customer without consent is looked up, saved, logged and looked up
// again, and applyCampaign follows just when the second look-up says true.
test.each([
  {
    customer: 'has given his consent',
    consents: [true],
    sends: [readConsent, 'applyCampaign'],
    hears: told.joined,
  },
  {
    customer: 'gives his consent',
    consents: [false, true],
    sends: [readConsent, saveConsent, 'logContactApproval', readConsent, 'applyCampaign'],
    hears: told.joined,
  },
  {
    customer: 'gives a consent that is not kept',
    consents: [false, false],
    sends: [readConsent, saveConsent, 'logContactApproval', readConsent],
    hears: told.failed,
  },
  {
    customer: 'gives a consent that cannot be saved',
    consents: [false],
    canSave: false,
    sends: [readConsent, saveConsent],
    hears: told.failed,
  },
  {
    customer: 'gives a consent that cannot be looked up',
    canLookUp: false,
    sends: [readConsent],
    hears: told.failed,
  },
  {
    customer: 'cannot join at the moment',
    consents: [true],
    canJoin: false,
    sends: [readConsent, 'applyCampaign'],
    hears: told.failed,
  },
])('joining by a customer who $customer', async (road) => {
  const { consents = [], canLookUp = true, canSave = true, canJoin = true, sends, hears } = road;
  const sent = fakeNetwork({
    ...openRaffle,
    '/profile/getContactDataApprovalStatus/5001': canLookUp && {
      // A getter, so that each look-up takes the next value: with [false, true] the first finds no
      // consent and the second finds it.
      get campaignApproval() {
        return consents.shift();
      },
      personalApproval: false,
    },
    ...(canSave && { '/profile/updateContactCampaignStatus': {} }),
    ...(canJoin && { '/campaign/applyCampaign': { responseMessage: 'Çekiliş numaranız: 42' } }),
  });
  await fetchBrandCampaigns(noArea, () => true);
  // Emptied in place, since the fake network goes on writing to this same array. The calls of the
  // search are dropped and those of joining remain.
  sent.length = 0;

  popups[0]?.buttons[0]?.action();
  await waitFor(() =>
    expect(alerts.map(({ title, message }) => [title, message])).toEqual([hears]),
  );
  // The third piece of the path is the name of the call:
  // '/profile/getContactDataApprovalStatus/5001' gives 'getContactDataApprovalStatus'.
  expect(sent.map(({ path }) => path.split('/')[2])).toEqual(sends);
  // The home screen asks for the consent as long as it knows of none.
  const { campaignApproval } = useDataApproval.getState().approvals;
  // In the table applyCampaign is sent exactly where the last look-up found a consent, so it tells
  // what the store should know.
  expect(campaignApproval).toBe(sends.includes('applyCampaign'));
});
