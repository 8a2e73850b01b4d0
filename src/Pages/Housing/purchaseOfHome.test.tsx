/*
 * Drives whole purchases of home and earthquake insurance through the app's own navigators against
 * a faked network, and checks which home the stores, the pages and the requests speak of after a
 * renewal, a detour or a way back. A test installs the fake network first, then renders the app
 * with `open`, then acts as the customer does, by visible texts and field names. The answers live
 * in one `network` object that the tests share, and `knowHome` changes it in place, so it has to
 * run before the renewal that reads it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { appStack } from '../../Components/appStack';
import { buy } from '../../journeys/links/purchases';
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { go, goBack, navigationRef } from '../../navigation';
import { TestPhone } from '../../navigation/TestPhone';
import { TestStack } from '../../navigation/TestStack';
import { signInBuyer } from '../../Purchase/signInBuyer';
import { products } from '../../products';
import { fakeNetwork } from '../../services/client/fakeNetwork';
import {
  useAuth,
  useContact,
  useDaskStore,
  useHousingStore,
  usePolicies,
  useProposal,
} from '../../stores';
import { fillHousingStore } from '../Offers/Basket/fillStores';
import DaskNavigator from './DaskNavigator';
import HousingNavigator from './HousingNavigator';
import { policyOf, sums } from './samples';

// Jest lifts these mocks above the imports, so a factory cannot use what is imported here and
// fetches its parts with `requireActual`. `TestStack` is fetched inside the function, that is,
// when a navigator is created and not while the mock is being set up.
jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  createStackNavigator: () => jest.requireActual('../../navigation/TestStack').TestStack,
}));
jest.mock('../../platform/slider', () => ({ Slider: jest.requireActual('react-native').View }));
jest.mock('../../services/pushRegistration');

/**
 * Counted from the day of the run, so that the year of construction does not age with the test: a
 * run in 2030 chooses 2029.
 */
const YEAR = String(new Date().getFullYear() - 1);

const { Navigator, Screen } = TestStack;
const Page = () => null;

/**
 * The navigators are nested as SideMenu, HomeNav, HomeInsuranceDetailsNavigator and then the two
 * products. Code that navigates finds a screen by its name, so a renamed one here would no longer
 * be reached.
 */
const Purchases = () => (
  <Navigator {...appStack}>
    <Screen name="Offer" component={Page} />
    <Screen name="HousingNavigator" component={HousingNavigator} />
    <Screen name="DaskNavigator" component={DaskNavigator} />
  </Navigator>
);
const HomeNav = () => (
  <Navigator {...appStack}>
    <Screen name="Home" component={Page} />
    <Screen name="HomeInsuranceDetailsNavigator" component={Purchases} />
    <Screen name="HomeToUserOffers" component={Page} />
  </Navigator>
);
const SideMenu = () => (
  <Navigator {...appStack}>
    <Screen name="HomeNav" component={HomeNav} />
  </Navigator>
);
const open = () =>
  render(
    <TestPhone>
      <NavigationContainer ref={navigationRef}>
        <Navigator {...appStack}>
          <Screen name="SideMenu" component={SideMenu} />
        </Navigator>
      </NavigationContainer>
    </TestPhone>,
  );

const place = { extCode: '', value: '' };
const summerHouse = {
  type: { extCode: 'EV', value: 'Ev' },
  city: place,
  county: place,
  freeFormatAddress: 'Çeşme',
  uavtCode: '3509012302',
};

/**
 * These paths are both keys of `network` and the filter by which a test picks the pricing requests
 * out of the others.
 */
const CREATE = '/house/create-proposal';
const UPDATE = '/proposal/updateProposal';

/** The insurer knows of each policy which proposal renews it. */
const network: Record<string, unknown> = {
  '/house/get-estimated-gross-price/90': { data: sums },
  '/proposal/hasAlreadyProposal': { hasAlreadyProposal: false },
  [CREATE]: { data: { proposalNumber: 'NEW', revisionNumber: '1', grossPremiumTl: 2400 } },
  [UPDATE]: { proposalNumber: 'same', revisionNumber: 2, grossPremiumTL: 2500 },
  '/daskoperation/getAgencyCodeForDaskPolicyRenewal': '100400001',
  '/policy/getAgentRules': { showAgentScreen: false },
  '/daskoperation/checkDaskPolicyIsRenewal': {
    data: { uavtCode: '3423002554', grossPremiumTl: 1732, conversationId: 'K' },
  },
  '/address/getUavtAddressCodeDetail': { data: { cityNameText: 'İstanbul' } },
};
/**
 * Replaces the answer for the home that is renewed next. The last call wins and outlives the test,
 * since nothing resets `network`.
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
 * Matches the end of a test ID, whatever comes before it: `grossArea` finds an ID that ends in
 * `:grossArea/3`. The lookup throws when nothing or more than one control matches.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}/\\d+$`));
/**
 * Waits for the text to appear, so a step may be pressed although the page that shows it is still
 * opening.
 */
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
  // The steps run strictly one after another, because the text of a later step may not be on the
  // screen until the earlier one is pressed.
  for (const step of ['Devam', 'Devam', 'Çeşme', /Kiracıyım/, 'Hayır', 'Devam']) await press(step);
  await press('Primi Hesapla');
}

/** From the menu, for instance. */
async function renew(policyNumber: string) {
  await act(async () =>
    RenewalRouter().handleRenewalPressWithPolicyExtCodeAndNumber(732, policyNumber),
  );
  // A form left by an earlier renewal has the same fields. Waiting for this policy's number keeps
  // the year from being chosen before the right form is filled.
  await waitFor(() => expect(control('policyNumber')).toHaveDisplayValue(policyNumber));
  await choose('constructionBuildYear', YEAR);
  await press('Devam');
  await press('Primi Hesapla');
}

// Logging out comes first, so that what an earlier test left behind goes before the buyer signs in
// and gets his address and policies. Policy 800 has a type code of its own, which `renewDask` asks
// for; the other two keep the default 732 that `renew` uses.
beforeEach(() => {
  useAuth.getState().logout();
  signInBuyer();
  useContact.setState({ addresses: [summerHouse] });
  usePolicies
    .getState()
    .setActivePolicies({ RESIDENCE: [policyOf('315'), policyOf('999'), policyOf('800', '800')] });
});

test('a renewal that is begun over an open purchase is about its own home', async () => {
  const sent = fakeNetwork(network);
  await open();
  await priceNewHome();
  knowHome('R315', 'Kadıköy');
  await renew('315');
  knowHome('R999', 'Üsküdar');
  await renew('999');

  // The array must match in length too, so a fourth pricing request would fail the test. The new
  // home has no proposal yet and creates one, while the renewals update the proposals that
  // `knowHome` named.
  expect(sent.filter(({ path }) => [CREATE, UPDATE].includes(path))).toMatchObject([
    { path: CREATE, body: { uavtCode: '3509012302', address: 'Çeşme' } },
    { path: UPDATE, body: { proposalNumber: 'R315' } },
    { path: UPDATE, body: { proposalNumber: 'R999' } },
  ]);
  expect(useHousingStore.getState().residanceCalculatePremium.address).toBe('Üsküdar');
  // Nothing is left of the purchase below.
  await comeBack();
  expect(control('policyNumber')).toHaveDisplayValue('999');
});

const lookAtOffers = () => act(async () => go('HomeToUserOffers', { screen: 'UserOffers' }));

/**
 * Takes the untouched sample of a proposal from the store's initial state and gives it a price and
 * the number OFFER, which sets it apart from the NEW of the home priced before.
 */
async function buyOffer() {
  await lookAtOffers();
  const { selectedProposal } = useProposal.getInitialState();
  const price = { revisionNumber: 1, paymentCacheId: '', grossPremium: 1, grossPremiumTL: 1 };
  await act(async () => fillHousingStore(selectedProposal, { ...price, proposalNumber: 'OFFER' }));
}

async function renewDask() {
  await lookAtOffers();
  await act(async () => RenewalRouter().handleRenewalPressWithPolicyExtCodeAndNumber(800, '800'));
  await waitFor(() => expect(pageInFront()).toBe('RenewalPolicyInfo'));
}

test.each([
  ['a look into his offers', lookAtOffers],
  ['the renewal of an earthquake insurance', renewDask],
])('who comes back from %s has the same home priced again', async (_, leave) => {
  const sent = fakeNetwork(network);
  await open();
  await priceNewHome();
  await leave();
  // The detours leave different numbers of pages on top, so the way back is walked until the
  // pricing page is in front instead of by a fixed count.
  while (pageInFront() !== 'CalculateBonus') await comeBack();
  await press('Primi Hesapla');
  // NEW is the number that the create request was answered with. An update under it shows that the
  // home kept its proposal through the detour; a lost one would lead to a second create request.
  expect(sent.at(-1)).toMatchObject({ path: UPDATE, body: { proposalNumber: 'NEW' } });
});

test('who has begun to buy an offer for another home begins again with this one', async () => {
  fakeNetwork(network);
  await open();
  await priceNewHome();
  await buyOffer();
  await comeBack();
  // The offer has taken the place of the home in the store, so the way back ends at the first form
  // and not at the pricing page. The area of 90 is still what the customer typed.
  expect(pageInFront()).toBe('GeneralInformation');
  expect(control('grossArea')).toHaveDisplayValue('90');
});

test('the renewal of an earthquake insurance leads back to no other home', async () => {
  fakeNetwork(network);
  await open();
  await act(async () => buy(products.dask));
  await choose('processType', 'Yeni DASK Poliçesi satın almak istiyorum');
  await userEvent.type(control('grossArea'), '90');
  await userEvent.press(control('areaDeclaration'));
  for (const step of ['Devam', 'Çeşme']) await press(step);
  expect(pageInFront()).toBe('BuildingInfo');
  await renewDask();
  // This code comes from the faked renewal check and differs from that of the summer house, so the
  // store now speaks of the renewed home.
  expect(useDaskStore.getState().uavtCode).toBe('3423002554');
  await comeBack();
  // A single step back reaches Home: the half-finished BuildingInfo page is no longer underneath.
  expect(pageInFront()).toBe('Home');
});
