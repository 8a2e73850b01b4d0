import { useRoute } from '@react-navigation/native';
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import { goBack, navigationRef } from '../../navigation';
import { openArea } from '../../navigation/areas';
import { products } from '../../products';
import { type ChosenProduct, useAuth, useInsurance, usePayment } from '../../stores';
import { areaInFront } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import OtherInsuranceStack from '.';
import { AccidentGuarantees } from './AccidentGuarantees';
import { CyberOffer } from './CyberOffer';
import { InsuranceDetails } from './InsuranceDetails';
import { InsuranceOffer } from './InsuranceOffer';

// Jest lifts this call above the imports, so the factory may not use the imported TestStack and
// has to require it itself.
jest.mock('@react-navigation/stack', () => ({
  TransitionPresets: {},
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
}));
jest.mock('../../platform/pdfView', () => ({ PdfView: () => null }));
jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));
jest.mock('../../services/pushRegistration');

const CREATE = '/personalAccident/createPersonalAccidentProposals';
const PRICE = '/cyber-risk/calculate-premium';

/**
 * Three covers for three cases: an amount, a zero amount, and no extCode at all. The cache id
 * contains the number, so a test can tell whose key was handed over.
 */
const proposal = (proposalNumber: string) => ({
  proposalNumber,
  revisionNumber: '1',
  grossPremiumTl: 745.5,
  paymentCacheId: `key of ${proposalNumber}`,
  availableInstallments: [],
  covers: [
    { value: 'Vefat', extCode: '100.000' },
    { value: 'Asistans', extCode: '0.0' },
    { value: 'without an amount' },
  ],
});

/**
 * Unlike an accident proposal, this answer has neither a proposal number nor covers.
 */
const cyberPremium = { grossPremium: 349.5, paymentCacheId: 'key', availableInstallments: [] };

/**
 * Written when InsurancePayment renders and not reset between tests, so a test may read it only
 * after it has gone on to the payment itself.
 */
let handedOver: unknown;
function InsurancePayment() {
  handedOver = useRoute().params;
  return null;
}

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));

/**
 * The name doubles as value, which the screens use as title. Cyber is built without a code; the
 * accident products share 440 and need one.
 */
const item = (value: string, extCode: number, code?: string): ChosenProduct => ({
  name: value,
  value,
  extCode,
  code,
  description: '',
});
const nelvi = item('Nelvi Ferdi Kaza Sigortası', 440, '2');

/** A customer opens the form of a product, and continues. */
async function buy(product: ChosenProduct, answers: Record<string, unknown>) {
  // The answers of the test are spread last, so they can replace the document given here. The
  // network must be faked before the screens open and the button is pressed.
  const sent = fakeNetwork({ '/policy/getProposalPdf': 'JVBERi0=', ...answers });
  await openScreens(
    { InsuranceDetails, CyberOffer, InsuranceOffer, AccidentGuarantees, InsurancePayment },
    { params: { item: product } },
  );
  await press('Devam');
  return sent;
}

/**
 * Read anew at each call, so that waitFor sees the route change.
 */
const route = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  signInBuyer();
  // Each purchase begins with stores of its own.
  usePayment.setIn(areaInFront(), { paymentCardPackageTitle: '' });
});

// The last column is the title expected at position 1: code '1' has no names of its own and counts
// on to 'Paket 2', while code '3' takes the second Ormada name.
test.each([
  ['Ferdi Kaza Sigortası', '1', 'Paket 2'],
  ['Ormada Sigortası', '3', 'Ormada Vesta'],
])(
  'of the variants of %s, the one on show is read about and paid for',
  async (title, code, second) => {
    const sent = await buy(item(title, 440, code), {
      [CREATE]: [proposal('901'), proposal('902')],
    });
    await waitFor(() => expect(route()).toBe('InsuranceOffer'));
    // Each of the two proposals has one cover with this amount, so two cards give two matches.
    expect(screen.getAllByText('100.000 ₺')).toHaveLength(2);
    // The cover without an extCode must not put the word undefined in front of the currency sign.
    expect(screen.queryByText('undefined ₺')).toBeNull();
    // The second card has to be in front before its details and its button are pressed. The label
    // counts from one, the test id from zero: '2 / 2' and '/1' are the same card.
    await user.press(screen.getByLabelText('2 / 2'));
    await user.press(screen.getByTestId(/AllGuaranteeDetails\/440\/1$/));
    await press('Seç');

    // The document is asked for by number and revision, and it must be that of 902, not of the
    // first card.
    expect(sent.find(({ path }) => path === '/policy/getProposalPdf')?.body).toEqual({
      proposalNumber: '902',
      revisionNumber: '1',
    });
    // The price is text here, although the proposal had the number 745.5.
    expect(handedOver).toMatchObject({
      params: {
        summary: { title, price: '745.5', number: '902', type: 'buy' },
        packageLine: second,
        requestData: { proposalNumber: '902', paymentCacheId: 'key of 902' },
      },
    });
  },
);

test('the Nelvi package is paid under its own name', async () => {
  // Two proposals are answered on purpose: Nelvi offers no choice, and the first one, 901, is what
  // must be paid.
  const sent = await buy(nelvi, { [CREATE]: [proposal('901'), proposal('902')] });
  await waitFor(() => expect(route()).toBe('AccidentGuarantees'));
  await press('Devam');

  expect(sent.find(({ path }) => path === CREATE)?.body).toEqual({
    extContactNumber: '1001',
    tckn: '11111111110',
    policyCode: '2',
    packageTypeVORef: '',
  });
  // The empty package line matters, since a variant such as 'Paket 1' would otherwise be named for
  // a product that has none.
  expect(handedOver).toMatchObject({
    params: {
      packageLine: '',
      informationForm: expect.stringContaining('nelvi'),
      requestData: { proposalNumber: '901' },
    },
  });
});

test('a cyber insurance is priced for the customer, and has no number of its own', async () => {
  const sent = await buy(item('SİBER GÜVENLİK', 483), { [PRICE]: cyberPremium });
  await waitFor(() => expect(route()).toBe('CyberOffer'));
  await press('Devam');

  // The form keeps the digits as text, but the body must hold a number. Eleven digits are exact in
  // a JavaScript number.
  expect(sent.find(({ path }) => path === PRICE)?.body).toEqual({ identifierValue: 11111111110 });
  // The summary shows no number, whereas the request carries '00' in its place. The tckn has to go
  // along as text.
  expect(handedOver).toMatchObject({
    params: {
      summary: { title: 'Siber Güvenlik Sigortası', price: '349.5', number: '', type: 'buy' },
      packageLine: '',
      requestData: { proposalNumber: '00', paymentCacheId: 'key', tckn: '11111111110' },
    },
  });
});

// An empty list is a successful answer from the network, yet it must end in one alert and leave
// the form open.
test('without a proposal there is nothing to choose from, and the customer is told', async () => {
  const alerts: unknown[] = [];
  const stop = subscribe('is:alert', ({ title }) => alerts.push(title));
  await buy(nelvi, { [CREATE]: [] });
  await waitFor(() => expect(alerts).toEqual(['Uyarı']));
  expect(route()).toBe('InsuranceDetails');
  stop();
});

test('the services of one guarantee are listed at a time', async () => {
  await buy(nelvi, { [CREATE]: [proposal('901')] });
  await waitFor(() => expect(route()).toBe('AccidentGuarantees'));
  await press('Teminat Detayları');
  // Positions count from zero in accidentGuarantees: 1 is the dental cover, 2 the eye package.
  const toggle = (position: number) =>
    user.press(screen.getByTestId(`:detailsVisibility/${position}:440`));
  await toggle(1);
  expect(screen.getByText('Lokal anestezi')).toBeVisible();

  // The first press on another guarantee only closes the open one, so neither list is visible now.
  // It takes the second press to open the eye package.
  await toggle(2);
  expect(screen.queryByText('Lokal anestezi')).toBeNull();
  expect(screen.queryByText('Renk görme testi')).toBeNull();
  await toggle(2);
  expect(screen.getByText('Renk görme testi')).toBeVisible();
});

// Two purchases are begun, Nelvi below and cyber on top. After a new sign-in and a step back, the
// lower one must still send policyCode '2' and not follow the product chosen last.
test('a purchase that begins again under another one is still for its own product', async () => {
  const sent = fakeNetwork({ [CREATE]: [proposal('901')] });
  // The product is set in the callback of openArea, where areaInFront is expected to be the area
  // just opened, so each purchase gets its own product.
  const begin = (product: ChosenProduct) =>
    act(async () =>
      openArea('HomeInsuranceDetailsNavigator', undefined, () =>
        useInsurance.in(areaInFront()).setProduct(product),
      ),
    );
  await render(
    <TestHome>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator" component={OtherInsuranceStack} />
    </TestHome>,
  );
  await begin(nelvi);
  await begin(products.cyber);
  await act(async () => useAuth.getState().logout());
  await act(async () => signInBuyer());
  await act(async () => goBack());

  await press('Devam');
  await waitFor(() => expect(route()).toBe('AccidentGuarantees'));
  expect(sent.find(({ path }) => path === CREATE)?.body).toMatchObject({ policyCode: '2' });
});
