/*
 * Opens the details page through `openPolicyDetails`, inside navigators nested like the routes it
 * leads through, and checks what the page offers for different policies. The menu depends on
 * product type, group and payment flag. Further tests follow entries to their targets and check
 * that the selected policy, the product and the proposals are in the stores of the area in front.
 * The network is empty unless a test gives it answers.
 */
import { act, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { openPolicyDetails } from '../../journeys/policyDetails';
import { navigationRef } from '../../navigation';
import { settings } from '../../settings';
import {
  type IPolicy,
  noPolicy,
  useContact,
  useInsurance,
  usePolicies,
  useSelectedPolicy,
  useTempCascoStore,
} from '../../stores';
import { areaInFront } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { sampleCascoOffer as proposal } from '../../testing/sampleAnswers';
import { TestHome } from '../../testing/TestHome';
import { TestStack } from '../../testing/TestStack';
import { InsurancePolicyDetailsPage } from './InsurancePolicyDetailsPage';

/**
 * `more` is spread last, so a test can override any default, such as the group VEHICLE or the
 * visible payments.
 */
const policy = (extCode: string, more: Partial<IPolicy> = {}): IPolicy => ({
  ...noPolicy(),
  policyNumber: 'P1',
  renewalNumber: '2',
  endorsementNumber: '01',
  policyName: 'TARVO KASKO SİGORTASI',
  policyGroup: 'VEHICLE',
  policyType: { extCode, value: '' },
  startDate: '01-01-2026',
  endDate: '01-01-2027',
  showPaymentInfo: true,
  ...more,
});

/**
 * The nesting matters: the details page sits two navigators below home, and `PaymentInformations`
 * is a sibling of the details stack, so a menu entry must find its way out of the inner one.
 */
const Details = () => (
  <TestStack.Navigator>
    <TestStack.Screen name="InsurancePolicyDetailsPage" component={InsurancePolicyDetailsPage} />
  </TestStack.Navigator>
);
const Policies = () => (
  <TestStack.Navigator>
    <TestStack.Screen name="InsurancePoliciesDetailsStack" component={Details} />
    <TestStack.Screen name="PaymentInformations">{() => null}</TestStack.Screen>
  </TestStack.Navigator>
);

/**
 * The asynchronous `act` lets the navigation and the updates that follow from it finish before the
 * test looks at the screen.
 */
const show = (policy: IPolicy) => act(async () => openPolicyDetails(policy));

/**
 * The policy is put in the store first, then the navigators are rendered, and only then is it
 * opened: navigation needs a mounted container.
 */
async function open(shown: IPolicy) {
  usePolicies.getState().setActivePolicies({ [shown.policyGroup]: [shown] });
  await render(
    <TestHome>
      <TestStack.Screen name="HomeInsurancePoliciesNavigator" component={Policies} />
      <TestStack.Screen name="TarvoCascoInsuranceStack">{() => null}</TestStack.Screen>
      <TestStack.Screen name="HomeInsuranceDetailsNavigator">{() => null}</TestStack.Screen>
    </TestHome>,
  );
  await show(shown);
}

const user = userEvent.setup();
const press = (text: string) => user.press(screen.getByText(text));

// Calls counted by mocks are cleared between tests, and a fresh network without answers replaces
// the one of the test before.
beforeEach(() => {
  jest.clearAllMocks();
  fakeNetwork({});
});

/**
 * The menu test filters this list, so expected entries must be given in this order. It checks
 * which entries are there, not how the page arranges them.
 */
const titles = [
  'Sürüş Raporuna Git',
  'Hasar Dosyalarım',
  'Hizmet Taleplerim',
  'Ödeme Bilgilerim',
  'Poliçe İşlemlerim',
  'Otomatik Yenileme Talimatı Oluştur',
  'Medora',
] as const;
/**
 * The names are taken by position: whoever moves or adds a title above must do the same here.
 */
const [drive, damages, services, payments, operations, automatic, medora] = titles;

// Each row differs in what decides the menu. Home 800 hides its payments and gains automatic
// renewal, while of two health products 956 keeps payments and operations beside 'Medora' and 957
// has 'Medora' alone.
test.each([
  ['a usage-based casco', policy('762'), [drive, damages, services, payments, operations]],
  [
    'a home without payments to show',
    policy('800', { policyGroup: 'RESIDENCE', showPaymentInfo: false }),
    [damages, services, operations, automatic],
  ],
  ['health', policy('956', { policyGroup: 'HEALTH' }), [payments, operations, medora]],
  ['health that is kept elsewhere', policy('957', { policyGroup: 'HEALTH' }), [medora]],
])('the menu of %s', async (_, shown, expected) => {
  await open(shown);
  expect(titles.filter((title) => screen.queryByText(title))).toEqual(expected);
});

test.each([payments, drive])('%s is about the policy on the page', async (entry) => {
  const shown = policy('762');
  await open(shown);
  await press(entry);
  expect(navigationRef.getCurrentRoute()?.name).not.toBe('InsurancePolicyDetailsPage');
  // `toBe` asks for the very same object, so the entry must act on the policy shown and not on a
  // copy or an earlier choice.
  expect(useSelectedPolicy.in(areaInFront()).selectedPolicy).toBe(shown);
});

test('a usage-based casco is renewed as what it is', async () => {
  useContact.setState({ externalContactNumber: '1001' });
  const sent = fakeNetwork({ '/vehicle/casco/createProposalByPolicyNumber': proposal });
  // The policy is due, and renewal is offered although `disablePolicyRenewal` is set: for type 762
  // that flag must not hide the button.
  await open(policy('762', { inRenewalPeriod: true, disablePolicyRenewal: true }));
  await press('Poliçemi Yenile');

  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'HomeInsuranceDetailsNavigator',
      params: {
        screen: 'TarvoCascoInsuranceStack',
        params: { screen: 'ChoosePolicy', params: { policyDetail: [proposal] } },
      },
    }),
  );
  // The request names the policy by its own numbers and carries `packageType` 5 for this product.
  expect(sent[0]?.body).toMatchObject({ policyNumber: 'P1', renewalNumber: '2', packageType: 5 });
  // Insurance and product must be set for the area in front, as the screens that follow read them
  // from there. The answer is expected twice, in the route's params and in the casco store.
  expect(useInsurance.in(areaInFront())).toMatchObject({
    insurance: { value: 'VEHICLE' },
    product: { extCode: 762 },
  });
  expect(useTempCascoStore.in(areaInFront()).proposals).toEqual([proposal]);
});

// The same type as above without `inRenewalPeriod`, which shows that being due is what brings the
// button.
test('a usage-based casco that is not due offers no renewal', async () => {
  await open(policy('762'));
  expect(screen.queryByText('Poliçemi Yenile')).toBeNull();
  expect(screen.queryByText('Plaka')).toBeNull();
});

test('automatic renewals are announced, health is looked after in an app of its own', async () => {
  // The mock keeps the test from opening a real address and records which one was asked for.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await open(policy('800', { policyGroup: 'RESIDENCE' }));
  await press(automatic);
  await press('Tamam');
  // The announcement has to be gone before the next policy is opened, as its window covers the
  // page.
  await waitFor(() => expect(screen.queryByText(/^Pek Yakında/)).toBeNull());

  // The second policy is opened in the app that is already mounted, so the page must also change
  // over from one policy to another.
  await show(policy('956', { policyGroup: 'HEALTH' }));
  await press(medora);
  expect(openURL).toHaveBeenCalledWith(settings.medora);
});
