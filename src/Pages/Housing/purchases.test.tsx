/*
 * Checks that purchases opened over one another keep their own state. The stores are read with
 * `in(areaInFront())`, so what a test sees depends on the area on top at that moment, and going
 * back brings an earlier purchase into view again. The network is faked before the app is
 * rendered, and the tests then act through texts and field names. The answers and the count of
 * updates are shared by the tests and are not reset between them.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { appStack } from '../../Components/appStack';
import { buy } from '../../journeys/purchases';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { goBack, goTo, navigationRef } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { products, purchaseOf } from '../../products';
import { useAuth, useContact, useHousingStore, useInsurance, usePolicies } from '../../stores';
import { areaInFront } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { policyOf, sums } from '../../testing/homes';
import { sampleDaskRenewal, sampleOffer } from '../../testing/sampleAnswers';
import { signInBuyer } from '../../testing/signInBuyer';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import DaskNavigator from './DaskNavigator';
import HousingNavigator from './HousingNavigator';

jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  // The factory is lifted above the imports, so `TestStack` is fetched with `requireActual`, and
  // only when a navigator is created.
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
jest.mock('../../platform/slider', () => ({ Slider: jest.requireActual('react-native').View }));
jest.mock('../../services/pushRegistration');

const YEAR = String(new Date().getFullYear() - 1);

const { Navigator, Screen } = TestStack;
const Page = () => null;

const Purchases = () => (
  <Navigator {...appStack}>
    <Screen name="Offer" component={Page} />
    <Screen name="HousingNavigator" component={HousingNavigator} />
    <Screen name="DaskNavigator" component={DaskNavigator} />
  </Navigator>
);
/**
 * `TestHome` supplies the surroundings and takes the screens under test as children. Their names
 * are the ones that the app's navigation asks for.
 */
const open = () =>
  render(
    <TestHome>
      <Screen name="HomeInsuranceDetailsNavigator" component={Purchases} />
      <Screen name="HomeToUserOffers" component={Page} />
    </TestHome>,
  );

const place = { extCode: '', value: '' };
const summerHouse = {
  type: { extCode: 'EV', value: 'Ev' },
  city: place,
  county: place,
  freeFormatAddress: 'Çeşme',
  uavtCode: '3509012302',
};

const CREATE = '/house/create-proposal';
const UPDATE = '/proposal/updateProposal';

/**
 * Counts over the whole run of this file. The first test expects UPDATE 1 and UPDATE 2, so a test
 * that updates a proposal before it would shift those numbers.
 */
let updates = 0;

/** The insurer knows of each policy which proposal renews it. Another price gives it another number. */
const network: Record<string, unknown> = {
  '/house/get-estimated-gross-price/90': { data: sums },
  '/proposal/hasAlreadyProposal': { hasAlreadyProposal: false },
  [CREATE]: { data: { ...sampleOffer, proposalNumber: 'NEW' } },
  // A getter, so that the answer is made anew on reading and the number grows. Spreading or
  // printing `network` would read it as well and use up a number.
  get [UPDATE]() {
    updates += 1;
    const price = { grossPremium: 2500, grossPremiumTL: 2500 };
    const proposalNumber = `UPDATE ${updates}`;
    return { proposalNumber, revisionNumber: 2, paymentCacheId: 'K2', ...price };
  },
  '/daskoperation/getAgencyCodeForDaskPolicyRenewal': '100400001',
  '/policy/getAgentRules': { showAgentScreen: false },
  '/daskoperation/checkDaskPolicyIsRenewal': { data: sampleDaskRenewal },
  '/address/getUavtAddressCodeDetail': { data: { cityNameText: 'İstanbul' } },
};
/**
 * Has to run before the renewal it is meant for, as it overwrites the answer about the home
 * renewed before.
 */
const knowHome = (proposalNumber: string, address: string) => {
  network['/house/get-policy-info'] = {
    ...sums,
    storeyArea: 115,
    policyInsured: 'HASHOUSE',
    proposalNumber,
    revisonNumber: '1',
    address,
  };
};

const pageInFront = () => navigationRef.getCurrentRoute()?.name;
/**
 * Looks at the end of the test ID alone, so the part before the field's name may differ from page
 * to page.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}/\\d+$`));
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));
const comeBack = () => act(async () => goBack());

async function choose(field: string, choice: string) {
  await userEvent.press(control(field));
  await press(choice);
}

/** A customer has his summer house priced. */
async function priceNewHome() {
  await act(async () => buy(products.housing));
  await choose('processType', 'Yeni Konut poliçesi yapmak istiyorum');
  await userEvent.type(control('grossArea'), '90');
  await choose('constructionBuildYear', YEAR);
  for (const step of ['Devam', 'Devam', 'Çeşme', /Kiracıyım/, 'Hayır', 'Devam']) await press(step);
  await press('Primi Hesapla');
}

/** Begins to renew a policy from anywhere in the app, such as the menu. */
async function renew(policyNumber: string) {
  // The area is looked up at the moment of the call, so a second renewal starts from the first
  // one's area and not from the one that was open at the beginning.
  await act(async () =>
    RenewalRouter(areaInFront()).handleRenewalPressWithPolicyExtCodeAndNumber(732, policyNumber),
  );
  // The form of the renewal below has the same field, so the number tells when the new form is in
  // front and filled.
  await waitFor(() => expect(control('policyNumber')).toHaveDisplayValue(policyNumber));
  await choose('constructionBuildYear', YEAR);
  await press('Devam');
  await press('Primi Hesapla');
}

beforeEach(() => {
  // Ends the session of the test before, so that the buyer signs in afresh and the address and
  // policies set below belong to the new session.
  useAuth.getState().logout();
  signInBuyer();
  useContact.setState({ addresses: [summerHouse] });
  usePolicies
    .getState()
    .setActivePolicies({ RESIDENCE: [policyOf('315'), policyOf('999'), policyOf('800', '800')] });
});

test('renewals that are begun over an open purchase are about their own homes, and so is that', async () => {
  const sent = fakeNetwork(network);
  await open();
  await priceNewHome();
  knowHome('R315', 'Kadıköy');
  await renew('315');
  knowHome('R999', 'Üsküdar');
  await renew('999');
  // The homes are met from the top down, the last one opened first.
  for (const address of ['Üsküdar', 'Kadıköy', 'Çeşme']) {
    while (pageInFront() !== 'CalculateBonus') await comeBack();
    expect(useHousingStore.in(areaInFront()).residanceCalculatePremium.address).toBe(address);
    await press('Primi Hesapla');
    // Two steps back lead past this home's pricing page. Otherwise the loop above would stop there
    // again and find the same address.
    await comeBack();
    await comeBack();
  }
  // Creating gives NEW; renewing R315 is answered with UPDATE 1 and R999 with UPDATE 2. On the way
  // back Üsküdar is therefore priced under UPDATE 2, Kadıköy under UPDATE 1 and Çeşme under NEW. A
  // state shared by the three would send the latest number instead.
  expect(sent.filter(({ path }) => [CREATE, UPDATE].includes(path))).toMatchObject([
    { path: CREATE, body: { uavtCode: '3509012302', address: 'Çeşme' } },
    ...['R315', 'R999', 'UPDATE 2', 'UPDATE 1', 'NEW'].map((proposalNumber) => ({
      path: UPDATE,
      body: { proposalNumber },
    })),
  ]);
});

test.each([
  ['his offers', async () => openArea('HomeToUserOffers', { screen: 'UserOffers' })],
  ['another home', async () => buy(products.housing)],
  ['an earthquake insurance', async () => buy(products.dask)],
  [
    'the renewal of one',
    async () =>
      RenewalRouter(areaInFront()).handleRenewalPressWithPolicyExtCodeAndNumber(800, '800'),
  ],
])('a home is as the customer left it when he comes back from %s', async (_, leave) => {
  fakeNetwork(network);
  await open();
  await priceNewHome();
  // The route's key tells the very same page from a new one of the same name, and the store's
  // state tells whether anything about the home has changed.
  const asItWas = () => [navigationRef.getCurrentRoute()?.key, useHousingStore.in(areaInFront())];
  const before = asItWas();
  await act(leave);
  // An empty address shows that another area with an untouched home is in front. Without the wait,
  // the step back could come before the detour has opened.
  await waitFor(() =>
    expect(useHousingStore.in(areaInFront()).residanceCalculatePremium.address).toBe(''),
  );
  await comeBack();
  expect(asItWas()).toEqual(before);
});

test('when his session ends, a home and its earthquake insurance each begin again as what they are', async () => {
  fakeNetwork(network);
  await open();
  await act(async () => buy(products.housing));
  await act(async () => goTo(purchaseOf(products.dask)));
  await act(async () => useAuth.getState().logout());
  // Logging out resets the purchases, yet the one on top is still an earthquake insurance and the
  // one below still a home. A common starting state would give both the same product.
  expect(useInsurance.in(areaInFront()).product.extCode).toBe(products.dask.extCode);
  await comeBack();
  expect(useInsurance.in(areaInFront()).product.extCode).toBe(products.housing.extCode);
});
