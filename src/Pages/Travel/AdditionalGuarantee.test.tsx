/*
 * Drives the three real screens, from the travellers through the packages to the added covers,
 * against a fake network whose answers the tests replace as they go. Before each test the store
 * gets a finished journey for two travellers, and all packages are quoted and one is taken, so a
 * test starts on AdditionalGuarantee with one request already in "sent". The tests then tick
 * covers and look at three things: the boxes that are ticked, the bodies that were sent and what
 * Payment is opened with.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { goBack, navigationRef } from '../../navigation';
import { type ITravelProposal, useContact, useTempTravelStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { AdditionalGuarantee } from './AdditionalGuarantee';
import { ChoosePolicy } from './ChoosePolicy';
import { PersonAndTravelInfo } from './PersonAndTravelInfo';

// Jest lifts this call above the imports, so the screens already load with a PhoneTurns that
// renders nothing.
jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

const ALL = '/yds/createTravelProposals';
const ONE = '/yds/createTravelProposal';

/**
 * Makes the answer for one package. The payment key is derived from the number, so that 'P5' goes
 * with 'key of P5' and a test can tell whose key reached the payment.
 */
const proposal = (proposalNumber: string, grossPremiumTl: number): ITravelProposal => ({
  proposalNumber,
  revisionNumber: '1',
  grossPremium: 15.6,
  grossPremiumTl,
  paymentCacheId: `key of ${proposalNumber}`,
  availableInstallments: [
    { detailValue: '1', value: 'Peşin', extCode: '2000389', mainDescriptionExtCode: 'null' },
  ],
  covers: [],
});

const traveller = { name: 'Ayşe', surname: '', email: '', phone: '', tckn: '11111111110' };
/**
 * The part of the request body that is the same in each quote. It is derived from what beforeEach
 * puts into the stores: the country is split into its codes, and the contact numbers of both
 * travellers are listed in their order.
 */
const journey = {
  firstCountryToBeVisitedVORef: { extCode: 'DE', mainDescriptionExtCode: '1', value: 'Almanya' },
  productTypeVORef: '2000027',
  tckn: '11111111110',
  travelEndDate: '09-06-2030',
  travelStartDate: '01-06-2030',
  travellerContactNumbers: ['1001', '1003'],
};

const user = userEvent.setup();
/**
 * One object for the whole run. fakeNetwork gets it once per test, and an answer that is assigned
 * later still applies to the next request.
 */
const network: Record<string, unknown> = {};
let sent: ReturnType<typeof fakeNetwork>;

/** The covers whose boxes are ticked. */
const added = () =>
  screen
    .queryAllByRole('checkbox', { checked: true })
    .map(({ props }) => ['skiing', 'accident', 'covid'][Number(props.testID.at(-1))]);
const press = (text: string) => user.press(screen.getByText(text));
const arriveAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

async function quoteAll() {
  await press('Devam');
  await arriveAt('ChoosePolicy');
}

async function takePackage() {
  await press('Seç');
  await arriveAt('AdditionalGuarantee');
}

beforeEach(async () => {
  useContact.setState({ tckn: '11111111110', externalContactNumber: '1001' });
  useTempTravelStore.setIn(noArea, {
    travellerList: [
      { ...traveller, contactNumber: '1001' },
      { ...traveller, tckn: '33333333330', contactNumber: '1003' },
    ],
    travelInfo: {
      dateOfDeparture: '01-06-2030',
      dateOfReturn: '09-06-2030',
      country: { extCode: 'DE', value: 'Almanya', destination: '1' },
    },
  });
  // Resets the answer for all packages. The one for a single package survives from the test
  // before, so a test must set it before it ticks a cover.
  Object.assign(network, { [ALL]: [proposal('P1', 800), proposal('P2', 2200)] });
  sent = fakeNetwork(network);
  await openScreens(
    { PersonAndTravelInfo, ChoosePolicy, AdditionalGuarantee },
    { leadsTo: ['Payment'] },
  );
  await quoteAll();
  await takePackage();
});

// Ticks skiing, then covid, then unticks skiing. Each step waits for the boxes to change before
// the next answer is set, because a box changes only after its price has arrived.
test('each change is priced with the covers that were added before, and the last price is paid', async () => {
  network[ONE] = proposal('P3', 1200);
  await press('Kayak Teminatı');
  await waitFor(() => expect(added()).toEqual(['skiing']));
  network[ONE] = proposal('P4', 1300);
  await press('Covid Teminatı');
  await waitFor(() => expect(added()).toEqual(['skiing', 'covid']));
  network[ONE] = proposal('P5', 900);
  await press('Kayak Teminatı');
  await waitFor(() => expect(added()).toEqual(['covid']));

  const none = { individualCoverageAdded: false, skiingCoverageAdded: false };
  // Four requests: the quote for all packages, then one for each press. The second press still
  // carries skiing, and the third one carries covid alone. The first body has an empty packageType
  // and no covid field, while the later ones have null and name covid explicitly.
  expect(sent.map(({ body }) => body)).toEqual([
    { ...journey, ...none, packageType: '' },
    {
      ...journey,
      ...none,
      skiingCoverageAdded: true,
      covidCoverageAdded: false,
      packageType: null,
    },
    { ...journey, ...none, skiingCoverageAdded: true, covidCoverageAdded: true, packageType: null },
    { ...journey, ...none, covidCoverageAdded: true, packageType: null },
  ]);
  await press('Devam');
  await arriveAt('Payment');
  // The last price wins: P5 costs 900, and that amount has taken the place of the 'null' in the
  // instalment by the time Payment opens.
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
    requestData: { proposalNumber: 'P5', paymentCacheId: 'key of P5' },
    availableInstallments: [{ mainDescriptionExtCode: '900' }],
  });
});

// The second request is the refused one, after the quote for all packages. The box stays empty and
// the price of P1, 800, stays on the screen.
test('a cover without a price is not added', async () => {
  network[ONE] = Response.json({ exceptionMsg: 'Olmadı.' }, { status: 400 });
  await press('Kayak Teminatı');
  await waitFor(() => expect(sent).toHaveLength(2));
  expect(added()).toEqual([]);
  expect(screen.getByText('800 ₺')).toBeVisible();
});

// Added covers are kept with the proposal in the store, so leaving the screen and taking the same
// package again shows them. A new quote for all packages replaces the proposals, and the covers go
// with the old ones.
test('who comes back sees the covers that are in the price, until all is priced anew', async () => {
  network[ONE] = proposal('P3', 1200);
  await press('Ferdi Kaza Teminatı');
  await waitFor(() => expect(added()).toEqual(['accident']));
  await act(async () => goBack());
  await takePackage();
  expect(added()).toEqual(['accident']);

  // The first step leads back to the packages, the second to the travellers, where everything can
  // be quoted again.
  await act(async () => goBack());
  await act(async () => goBack());
  await quoteAll();
  await takePackage();
  expect(added()).toEqual([]);
});
