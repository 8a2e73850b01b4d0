/*
 * Drives the real housing screens from the choice of a home to its price, against a fake network,
 * and checks which requests go out. The main rule under test is that a newly chosen home is priced
 * with a created proposal and not by updating that of the home before. Further tests cover a
 * looked-up code that is overtaken or fails, and the earthquake insurance path. Stores and alerts
 * are shared by the whole file, so beforeEach puts them back to a known start.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { type IAlertEvent, subscribe } from '../../controllers/eventBus';
import { navigationRef } from '../../navigation';
import {
  useContact,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { sampleOffer } from '../../testing/sampleAnswers';
import { AddressInfo } from './AddressInfo';
import { CalculateBonus } from './CalculateBonus';
import { HousingDetails } from './HousingDetails';
import { SelectAdressType } from './SelectAdressType';

// The slider is replaced by a plain View, so the screens render without the platform's own
// control.
jest.mock('../../platform/slider', () => ({ Slider: jest.requireActual('react-native').View }));

const CREATE = '/house/create-proposal';
const UPDATE = '/proposal/updateProposal';
const CHECK = '/proposal/hasAlreadyProposal';
const LOOK_UP = '/address/getUavtAddressCodeDetail';

/**
 * City and county are left blank: the tests tell the saved homes apart by address text and code.
 */
const place = { extCode: '', value: '' };
const home = (freeFormatAddress: string, uavtCode: string) => ({
  type: { extCode: 'EV', value: 'Ev' },
  city: place,
  county: place,
  freeFormatAddress,
  uavtCode,
});

/**
 * Counts on through the whole file and is not reset, so a number is not reused between tests. No
 * expectation relies on a particular one.
 */
let proposals = 0;
const network = () => ({
  [CHECK]: { hasAlreadyProposal: false },
  // A getter, so that reading the answer again yields a new proposal number: P1, then P2.
  // Spreading network() into another object reads it once and freezes that number.
  get [CREATE]() {
    proposals += 1;
    return {
      data: { ...sampleOffer, proposalNumber: `P${proposals}`, grossPremiumTl: 2400 },
    };
  },
  '/address/getCities': { data: { '06': 'Ankara' } },
  '/address/getDistricts': { data: { '0607': 'Çankaya' } },
  '/address/getVillages': { data: { '0607000': 'Merkez' } },
  '/address/getQuarters': { data: { '0607007': 'Bahçelievler Mah.' } },
  '/address/getQuarterStreets': { data: [{ nameText: 'Akasya Cad.', code: '06070072' }] },
  '/address/getBuildingByStreet': { data: [{ outerDoorNum: '14', code: '060700726' }] },
  '/address/getUavtCodes': { data: [{ innerDoorNum: '2', addressNum: '0607007262', code: '2' }] },
});

/**
 * BuildingInfo is named as a destination only, which lets a test see that it was reached without
 * rendering the real page.
 */
const open = () =>
  openScreens(
    { SelectAdressType, AddressInfo, HousingDetails, CalculateBonus },
    { leadsTo: ['BuildingInfo'] },
  );

const pageInFront = () => navigationRef.getCurrentRoute()?.name;
const press = async (text: string | RegExp) => userEvent.press(await screen.findByText(text));
/**
 * Identifiers end in the product code, as in :uavt/732. The anchor at the end keeps out longer
 * ones, such as the list row :city/732:scroll/0.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}/\\d+$`));
/**
 * With pop, the navigator returns to the screen already in the stack instead of pushing a second
 * copy, as a customer going back would.
 */
const comeBackTo = (name: string) =>
  act(async () => navigationRef.dispatch({ type: 'NAVIGATE', payload: { name, pop: true } }));

/** Answers the questions about the home, and asks for its price. */
async function priceHome() {
  // Pressed one after another, since an answer may bring up the next question.
  for (const answer of [/Kiracıyım/, 'Hayır', 'Devam']) await press(answer);
  await press('Primi Hesapla');
  await waitFor(() => expect(screen.getByText('2400 ₺')).toBeOnTheScreen());
}

async function enterAddress() {
  await press('Yeni adres girişi yapmak istiyorum');
  // From the widest to the narrowest: the options of a level depend on what was picked above it,
  // so the order matters.
  const levels = ['city', 'district', 'village', 'neighbourhood', 'street', 'buildingNo', 'doorNo'];
  for (const level of levels) {
    // A level may stay disabled until its options have loaded; pressing earlier would open
    // nothing.
    await waitFor(() => expect(control(level)).toBeEnabled());
    await userEvent.press(control(level));
    // Picks the first row. The 732 in the identifier is the product code that beforeEach sets.
    await userEvent.press(await screen.findByTestId(`:${level}/732:scroll/0`));
  }
  await press('Devam');
}

const alerts: IAlertEvent[] = [];
// Subscribed once for the file. The listener holds on to this very array, which is why beforeEach
// empties it through its length.
subscribe('is:alert', (alert) => alerts.push(alert));

beforeEach(() => {
  alerts.length = 0;
  const { product } = useInsurance.getInitialState();
  useInsurance.in(noArea).setProduct({ ...product, extCode: 732 });
  useHousingAndDaskStore.setIn(noArea, { insuranceType: 'Housing', processType: 'buy' });
  useHousingStore.in(noArea).clearHousing();
  // The two saved homes that the tests press by their address text.
  useContact.setState({
    tckn: '11111111110',
    externalContactNumber: '1001',
    addresses: [home('Kadıköy', '3423002554'), home('Çeşme', '3509012302')],
  });
});

test('each home that is chosen gets a proposal of its own', async () => {
  const sent = fakeNetwork(network());
  await open();
  await press('Kadıköy');
  await priceHome();
  await comeBackTo('SelectAdressType');
  await press('Çeşme');
  await priceHome();
  await comeBackTo('SelectAdressType');
  await enterAddress();
  await priceHome();

  // The array must match in length too, so an update or a fourth request would fail the test. The
  // third address is put together from the fake answers: village Merkez, street Akasya Cad., outer
  // door 14, inner door 2, then Çankaya/Ankara.
  expect(sent.filter(({ path }) => path === CREATE || path === UPDATE)).toMatchObject([
    { path: CREATE, body: { uavtCode: '3423002554', address: 'Kadıköy' } },
    { path: CREATE, body: { uavtCode: '3509012302', address: 'Çeşme' } },
    {
      path: CREATE,
      body: {
        uavtCode: '0607007262',
        address: 'Merkez Akasya Cad. No:14 Daire:İç Kapı: 2, Adres No: 0607007262 - Çankaya/Ankara',
      },
    },
  ]);
});

describe('a code that is looked up', () => {
  async function lookUp(code: string) {
    await press('UAVT kodu ile devam etmek istiyorum.');
    await fireEvent.changeText(control('uavt'), code);
    await press('Uygula');
  }

  test('leads nowhere once another home has been chosen', async () => {
    let answer = () => {};
    // The executor runs at once, so answer already resolves this promise when the test calls it.
    // Until then the lookup hangs, which leaves time to choose another home.
    const coming = new Promise((resolve) => {
      answer = () => resolve({ data: { cityNameText: 'Ankara', cityCode: '06' } });
    });
    // The later keys override those of network(): the lookup waits, and the check reports an open
    // proposal, so choosing Çeşme stops at an alert.
    const sent = fakeNetwork({
      ...network(),
      [LOOK_UP]: coming,
      [CHECK]: { hasAlreadyProposal: true },
    });
    await open();
    await lookUp('0607007262');
    await press('Çeşme');
    await act(async () => answer());
    // Still the first page: the late answer has not opened AddressInfo, and the chosen home waits
    // for the alert to be answered.
    expect(pageInFront()).toBe('SelectAdressType');

    const [alert] = alerts;
    await act(async () => {
      // Runs the last button of the alert, which goes on with the chosen home. The price is then
      // asked for Çeşme and not for the code that was looked up.
      if (alert && 'buttons' in alert) alert.buttons?.at(-1)?.action();
    });
    await priceHome();
    expect(sent.at(-1)).toMatchObject({ path: CREATE, body: { uavtCode: '3509012302' } });
  });

  // Title, answers of the network and a part of the expected message. A refused code and an empty
  // answer read the same; a path with no answer at all counts as a failed connection.
  test.each<[string, Record<string, unknown>, string]>([
    ['is unknown', { [LOOK_UP]: new Response('{}', { status: 400 }) }, '*0607007262 kodu ile'],
    ['belongs to no home', { [LOOK_UP]: { data: null } }, '*0607007262 kodu ile'],
    ['cannot be asked for', {}, 'internet bağlantınızı'],
    ['meets a fault', { [LOOK_UP]: new Response('{}', { status: 500 }) }, 'tamamlanamadı'],
  ])('and %s leaves the customer with the reason', async (_, answers, reason) => {
    fakeNetwork(answers);
    await open();
    await lookUp('0607007262');
    await waitFor(() =>
      expect(screen.getByRole('alert')).toHaveTextContent(reason, { exact: false }),
    );
  });
});

test('the earthquake insurance of a saved home asks for no other proposal', async () => {
  // Overrides the Housing type that beforeEach has set.
  useHousingAndDaskStore.setIn(noArea, { insuranceType: 'DASK' });
  const sent = fakeNetwork({});
  await open();
  await press('Çeşme');
  expect(pageInFront()).toBe('BuildingInfo');
  expect(useDaskStore.in(noArea)).toMatchObject({
    uavtCode: '3509012302',
    externalContactNumber: '1001',
  });
  // No answers were prepared and none were needed: the check for an open proposal is skipped on
  // this path.
  expect(sent).toEqual([]);
});
