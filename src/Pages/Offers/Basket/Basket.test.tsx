/*
 * Walks through the basket with real navigation, real stores and a faked network, from a selected
 * proposal to the payment or to whatever has to come first. The tests compare what is sent for
 * repricing with the parameters that the next page receives, because price, cache id and revision
 * have to belong together. Each test selects its proposal, opens the basket above a list of offers
 * and presses its controls.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type IAlertEvent, subscribe } from '../../../controllers/eventBus';
import { goBack, navigationRef } from '../../../navigation';
import type { IBasketParams } from '../../../navigation/routes/offers';
import { type IProposal, useAuth, useContact, useInsurance, useProposal } from '../../../stores';
import { noArea } from '../../../stores/areas';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import { HeightAndWeight } from '../HeightAndWeight';
import { Basket } from '.';
import { NOT_SOLD_HERE } from './buyProposal';

jest.mock('../../../services/pushRegistration');

const UPDATE = '/proposal/updateProposal';
const MODULAR = '/proposal/updateProposalModularBsmv';
const CONTACT = '/profile/getContactByTckn';
const PDF = '/policy/getProposalPdf';

/**
 * Read while the file loads, before any test has selected something, to serve as the blank base of
 * the samples.
 */
const empty = useProposal.in(noArea).selectedProposal;
const ref = (extCode: string, value = '') => ({ extCode, value });
/**
 * Gives an object the extra copy of itself that the requests are built from; the expectations name
 * the plain content, without that copy.
 */
const returned = <Content extends object>(asItCame: Content) => ({ ...asItCame, asItCame });

/**
 * The old price of 1000, the cache id "old" and revision 3 differ from the repricing below, so a
 * test can tell which of them reached the payment.
 */
const proposal = (group: string, extCode: string, more: Partial<IProposal> = {}): IProposal => ({
  ...empty,
  proposalNumber: '42',
  revisionNumber: '3',
  proposalGroup: group,
  proposalValid: true,
  policyName: 'Poliçe',
  policyType: ref(extCode, 'POLİÇE'),
  policyHeader: returned({ agencyCode: '110113', policyStartDate: '01-02-2027' }),
  grossPremium: 1000,
  paymentCacheId: 'old',
  ...more,
});

/**
 * The two premiums differ on purpose: 1100.5 is expected for vehicles and homes, 1200.5 for
 * health.
 */
const repricing = {
  proposalNumber: '42',
  revisionNumber: '4',
  paymentCacheId: 'new',
  grossPremium: 1100.5,
  grossPremiumTL: 1200.5,
};

const ayse = { tckn: '1', externalContactNumber: '5001' };

/**
 * The offers lie beneath the basket, so going back has somewhere to land. The proposal is selected
 * before the basket is opened, which shows the selected one.
 */
async function open(to: IProposal, more: Partial<IBasketParams> = {}) {
  await openScreens(
    { Basket, HeightAndWeight },
    {
      routes: [{ name: 'UserOffers' }],
      leadsTo: ['UserOffers', 'PaymentProcess', 'HousingNavigator', 'PdfPage'],
    },
  );
  useProposal.in(noArea).setSelectedProposal(to);
  const params = { type: 'fromApp', userCredentials: ayse, ...more };
  await act(async () =>
    navigationRef.dispatch({ type: 'NAVIGATE', payload: { name: 'Basket', params } }),
  );
}

const user = userEvent.setup();
/** On the screen in front. */
const press = (control: string) => user.press(screen.getByTestId(new RegExp(`:${control}/`)));
const shown = () => navigationRef.getCurrentRoute();
const arriveAt = (name: string) => waitFor(() => expect(shown()?.name).toBe(name));

let alerts: IAlertEvent[];
// Looks the variable up at each alert, so it fills the new array that every test gets.
subscribe('is:alert', (alert) => alerts.push(alert));

beforeEach(() => {
  alerts = [];
  // Setting state merges, so without the full reset a branch or a missing record from one test
  // would linger in the next.
  useContact.setState(useContact.getInitialState());
  useContact.setState(ayse);
  useProposal.in(noArea).resetProposal();
});

/**
 * The two references return as the package line "Ağ, Paket" and as the network code A and package
 * type P in the requests.
 */
const health = (more: Partial<IProposal> = {}) =>
  proposal('HEALTH', '956', { refType: [ref('A', 'Ağ'), ref('P', 'Paket')], ...more });

// Traffic is not repriced: it keeps 1000 and "old", and revision 3 is sent as 03. Casco 701 is
// shown at 1100.5 but keeps the old cache id, since the payment screen prices it again; 747 takes
// the new one. The pledged home starts with the number 42 and must send it as text.
test.each([
  {
    kind: 'traffic',
    sold: proposal('VEHICLE', '410'),
    asked: undefined,
    price: '1000',
    ordered: { paymentCacheId: 'old', revisionNumber: '03', salesChannelExtCode: '2000010' },
  },
  {
    kind: 'casco, which the payment screen prices once more',
    sold: proposal('VEHICLE', '701'),
    asked: { revisionNumber: '03', paymentCacheId: 'old' },
    price: '1100.5',
    ordered: { paymentCacheId: 'old', revisionNumber: '4', policyTypeExtCode: '701' },
  },
  {
    kind: 'a casco that nobody prices after this',
    sold: proposal('VEHICLE', '747'),
    asked: { revisionNumber: '03' },
    price: '1100.5',
    ordered: { paymentCacheId: 'new', revisionNumber: '4' },
  },
  {
    kind: 'a pledged home',
    sold: proposal('RESIDENCE', '732', { proposalNumber: 42, bankInfo: returned(ref('B')) }),
    asked: {
      proposalNumber: '42',
      mortgageFlag: true,
      bankInfo: ref('B'),
      externalContactNumber: '5001',
    },
    price: '1100.5',
    ordered: { paymentCacheId: 'new', revisionNumber: '4', type: 'fromApp' },
  },
])('$kind: the payment is for the price that the customer sees', async (row) => {
  const sent = fakeNetwork({ [UPDATE]: repricing });
  await open(row.sold);
  await press('buy');
  await arriveAt('PaymentProcess');

  // Compares the complete list of updates, so a second repricing would fail the test as well as a
  // missing one.
  const updates = sent.filter(({ path }) => path === UPDATE);
  expect(updates).toEqual(
    row.asked ? [{ path: UPDATE, body: expect.objectContaining(row.asked) }] : [],
  );
  expect(shown()?.params).toMatchObject({
    summary: { title: 'Poliçe', price: row.price, number: '42', type: 'offer' },
    productCode: Number(row.sold.policyType.extCode),
    agencyCode: '110113',
    requestData: { ...ayse, proposalNumber: '42', ...row.ordered },
  });
});

test('a health insurance is bought by who declares himself healthy', async () => {
  fakeNetwork({ [UPDATE]: repricing });
  await open(health());
  await press('buy');
  // Pressing buy before the declaration leaves the customer in the basket.
  expect(shown()?.name).toBe('Basket');
  await press('health');
  await press('buy');
  await arriveAt('PaymentProcess');
  expect(shown()?.params).toMatchObject({
    summary: { price: '1200.5' },
    packageLine: 'Ağ, Paket',
    pricing: { healthInfo: { networkCode: 'A' } },
  });
});

test('without height and weight no insurance is sold that needs them', async () => {
  const sent = fakeNetwork({ [UPDATE]: repricing });
  await open(health({ hasStatusAttrId: true }));
  await press('health');
  await press('buy');
  await arriveAt('HeightAndWeight');

  await user.type(screen.getByTestId(/:height\//), '170');
  // A weight of 0 is typed first to show that the page does not let it through; only 70 leads back
  // to the basket.
  await user.type(screen.getByTestId(/:weight\//), '0');
  await press('healthPermission');
  await press('checkBoxComponent');
  await press('continueButton');
  expect(shown()?.name).toBe('HeightAndWeight');
  await user.clear(screen.getByTestId(/:weight\//));
  await user.type(screen.getByTestId(/:weight\//), '70');
  await press('continueButton');
  await arriveAt('Basket');

  await press('health');
  await press('buy');
  await arriveAt('PaymentProcess');
  // Height and weight come from the form, the two codes from the references of the sample.
  const declared = { height: '170', weight: '70', networkCode: 'A', packageTypeVORef: 'P' };
  expect(sent).toContainEqual({
    path: UPDATE,
    body: expect.objectContaining({ healthInfo: expect.objectContaining(declared) }),
  });
});

test('a home that needs an earthquake insurance gets that first, and is paid then', async () => {
  // This flag in the repricing answer sends the customer to the building's page instead of the
  // payment.
  fakeNetwork({ [UPDATE]: { ...repricing, daskPolicyStatus: true } });
  const vdkAssetFire = {
    buildingConstructionYear: '2011',
    grossBuildingArea: 90,
    goodSumInsured: 150,
    buildingSumInsured: 1200,
    policyInsured: 'RENTER',
    houseUsaged: true,
  };
  const financeInfo = ref('F');
  const home = { vdkAssetFire: returned(vdkAssetFire), financeInfo: returned(financeInfo) };
  await open(proposal('RESIDENCE', '732', { ...home, uavt: 'U1' }));
  await press('buy');
  await arriveAt('HousingNavigator');
  // The home's known details are filled in ahead, such as the area of 90, and the finished payment
  // travels along, with the new cache id and the price of 1100.5, for use afterwards.
  expect(shown()?.params).toMatchObject({
    screen: 'BuildingShortInfo',
    params: {
      home: { uavtCode: 'U1', storeyArea: 90, financeInfo: 'F' },
      payment: {
        summary: { price: '1100.5', number: '42', type: 'offer' },
        requestData: { paymentCacheId: 'new' },
        pricing: { details: { mortgageFlag: true, financeInfo, vdkAssetFire } },
      },
    },
  });
});

test("a branch's renewal of a home is paid, and read, as the branch has priced it", async () => {
  // Only the modular address has an answer here. It returns the number 43 instead of 42, which
  // makes it visible where the new number is used.
  const sent = fakeNetwork({
    [MODULAR]: { ...repricing, proposalNumber: '43' },
    [PDF]: 'JVBERi0=',
  });
  useContact.getState().setKormoBranch({ branchCode: '555', branchName: 'Kadıköy' });
  const endorsementTypeVORef = ref('10');
  await open(proposal('RESIDENCE', '722', { endorsementTypeVORef, policyNumber: '7' }));
  await press('buy');
  await arriveAt('PaymentProcess');

  expect(useInsurance.in(noArea).product.extCode).toBe(722);
  // The branch's code 555 takes the place of the proposal's own 110113, and revision 4 is sent as
  // 04.
  expect(shown()?.params).toMatchObject({
    agencyCode: '555',
    requestData: { proposalNumber: '43', paymentCacheId: 'new', revisionNumber: '04' },
  });
  // The repriced proposal replaces the selected one; the document below is asked for by its
  // number.
  expect(useProposal.in(noArea).selectedProposal).toMatchObject({ proposalNumber: '43' });

  // Back from the payment, the basket must fetch the document of the proposal as repriced, 43 and
  // 04, not as first opened.
  await act(async () => goBack());
  await press('details');
  await arriveAt('PdfPage');
  expect(sent.at(-1)?.body).toEqual({ proposalNumber: '43', revisionNumber: '04' });
});

test.each([proposal('OTHER', '440'), proposal('HEALTH', '952'), proposal('VEHICLE', '999')])(
  'what the app does not sell is answered with a reason',
  async (sold) => {
    const sent = fakeNetwork({});
    await open(sold);
    // Without the declaration a health proposal would stop earlier and never reach the refusal
    // tested here.
    if (sold.proposalGroup === 'HEALTH') await press('health');
    await press('buy');
    expect(alerts).toEqual([expect.objectContaining({ message: NOT_SOLD_HERE })]);
    // The refusal comes before any request, so nothing is repriced in vain.
    expect(sent).toEqual([]);
  },
);

test('a customer whose record has not come buys once it is there', async () => {
  useAuth.getState().login('token', 'refresh');
  useContact.setState({ externalContactNumber: '', isMissing: true });
  // Kept in a variable because the test adds an answer to the same object later, which the fake
  // network then uses.
  const answers: Record<string, unknown> = { [UPDATE]: repricing };
  const sent = fakeNetwork(answers);
  await open(proposal('VEHICLE', '701'), {
    userCredentials: { tckn: '1', externalContactNumber: '' },
  });
  await press('buy');
  // The first press asks for the record alone; without it nothing is repriced.
  expect(sent.map(({ path }) => path)).toEqual([CONTACT]);

  answers[CONTACT] = ayse;
  await press('buy');
  await arriveAt('PaymentProcess');
  // The contact number comes from the loaded record, since the basket was opened with an empty
  // one.
  expect(shown()?.params).toMatchObject({ requestData: ayse });
});

test('an answer for a page that the customer has left leads nowhere', async () => {
  // Held back so that the customer can leave while the repricing is still under way.
  const answer = Promise.withResolvers();
  fakeNetwork({ [UPDATE]: answer.promise });
  await open(proposal('VEHICLE', '701'));
  await press('buy');
  await act(async () => goBack());
  // Resolving inside act lets all that follows from the answer run before the route is checked.
  await act(async () => answer.resolve(repricing));
  expect(shown()?.name).toBe('UserOffers');
});
