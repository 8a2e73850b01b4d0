/*
 * Follows a confirmed car from Summary to the packages and checks the request for agent rules, the
 * pricing request and the agency it is sent for. Two paths are covered: the app prices the car
 * itself, or the customer first passes the agency page. A last group checks that unusable
 * proposals keep him on Summary. The stores are reset before each case, since agency and policy
 * would otherwise carry over.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { subscribe } from '../../controllers/eventBus';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { products } from '../../products';
import {
  emptyPolicyAssetDetails,
  emptyReferencePolicy,
  useAgency,
  useContact,
  useInsurance,
  useSelectedPolicy,
  useTempTrafficStore,
} from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { sampleOffer as proposal } from '../../testing/sampleAnswers';
import { ProcessChannelSelectionNew } from './ProcessChannelSelection';
import { Summary } from './Summary';

const RULES = '/policy/getAgentRules';
const PROPOSALS = '/vehicle/traffic/createProposals';
const today = dayjs().format('DD-MM-YYYY');
const digitalAgency = { agencyName: 'Poliksa', agencyNumber: '10040' };

/**
 * The policy as the back-end delivered it. Pricing has to send exactly this back, with the number
 * still numeric and the null kept, and not the converted record around it.
 */
const asItCame = { policyNumber: 315, previousBm: null };
/**
 * Its agencyCode must not be used as the seller: the renewal case expects 10040 in the request for
 * agent rules.
 */
const referencePolicy = {
  ...emptyReferencePolicy(),
  asItCame,
  policyNumber: '315',
  insuranceCompanyCode: '045',
  agencyCode: 'of another insurer',
};
/**
 * The dates use different separators on purpose. 22/11/2021 has to reach pricing as
 * 22-11-2021T00:00:00, and the end date becomes the start date of a renewal.
 */
const car = {
  ...emptyPolicyAssetDetails(),
  ownershipDocumentDate: '22/11/2021',
  policyEndDate: '01-01-2030',
};

const user = userEvent.setup();
const arriveAt = (name: string) =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

/**
 * Summary and the agency page are the real screens here, while ChoosePolicy is just a place to
 * arrive at.
 */
const open = (params: object) =>
  openScreens(
    { Summary, TransactionChannelSelectionNew: ProcessChannelSelectionNew },
    { params, leadsTo: ['ChoosePolicy'] },
  );

/** The agency that the packages were asked for, and the request. */
function pricing() {
  // Reads the raw fetch call because the agency travels in a header and not in the body. If no
  // such call was made, init is undefined and JSON.parse throws, which fails the test.
  const [, init] =
    jest.mocked(fetch).mock.calls.find(([url]) => String(url).endsWith(PROPOSALS)) ?? [];
  const { 'agency-code': agency } = Object(init?.headers);
  return { agency, request: JSON.parse(String(init?.body)) };
}

beforeEach(() => {
  useInsurance.in(noArea).setProduct(products.traffic);
  useContact.setState({ tckn: '11111111110' });
  useAgency.in(noArea).clearAgencyStore();
  useTempTrafficStore.setIn(noArea, {
    plateInfo: { plateCityCode: '34', plateNumber: 'ABC123' },
    policyAssetDetails: { ...emptyPolicyAssetDetails(), referencePolicy },
  });
});

// A renewal starts on the day the old policy ends and names its seller. A new policy starts today
// and names none.
test.each([
  {
    renewal: true,
    declares: true,
    policyStartDate: '01-01-2030',
    proposalType: 'RENEWAL',
    policyAgentCode: '10040',
  },
  { renewal: undefined, declares: false, policyStartDate: today, proposalType: 'NEW' },
])('a confirmed car is priced by the app itself: %j', async (purchase) => {
  // What remains in asked is the part of the agent rules request that differs between the cases:
  // proposalType and, for a renewal, policyAgentCode.
  const { renewal, declares, policyStartDate, ...asked } = purchase;
  // The customer has looked at the insurance of his home before.
  const { selectedPolicy, setPolicy } = useSelectedPolicy.in(noArea);
  // This agent number belongs to another purchase. The exact comparison of the request below fails
  // if it slips in.
  setPolicy({ ...selectedPolicy, agentNumber: '1101130001' });
  const sent = fakeNetwork({ [RULES]: { showAgentScreen: false }, [PROPOSALS]: [proposal] });
  await open({ policyDetail: [car], renewal });
  if (declares) await user.press(screen.getByText(/Karayolu Taşıma/));
  await user.press(screen.getByText('Devam'));
  await arriveAt('ChoosePolicy');

  // toEqual and not toMatchObject, so an unexpected extra field is noticed too.
  expect(sent.find(({ path }) => path === RULES)?.body).toEqual({
    policyTypeExtCode: '410',
    tckn: '11111111110',
    ...asked,
  });
  expect(pricing()).toMatchObject({
    agency: '10040',
    request: {
      transportationFlag: String(declares),
      policyStartDate,
      registrationDate: '22-11-2021T00:00:00',
      referencePolicy: asItCame,
    },
  });
  // With no agency page shown, Summary itself records the digital agency in the store.
  expect(useAgency.in(noArea).selectedAgency).toEqual(digitalAgency);
});

test.each([
  [true, '01-01-2030'],
  [undefined, today],
])('the chosen agency prices the car, with renewal %s from %s on', async (renewal, start) => {
  // The key of existingAgents is the agency number, and it comes back as the string "110113" in
  // the pricing header.
  const agentRules = {
    showAgentScreen: true,
    agentSelectionOptions: ['current-agent'],
    existingAgents: { 110113: 'Moda Sigorta' },
  };
  fakeNetwork({ [RULES]: agentRules, [PROPOSALS]: [proposal] });
  await open({ policyDetail: [car], renewal });
  await user.press(screen.getByText('Devam'));
  await arriveAt('TransactionChannelSelectionNew');
  // Nothing is tapped on the agency page before this, so the single existing agency has to be
  // preselected.
  await user.press(screen.getByText('Devam'));
  await arriveAt('ChoosePolicy');
  expect(pricing()).toMatchObject({
    agency: '110113',
    request: { policyStartDate: start, referencePolicy: asItCame },
  });
  // On this path the number goes straight to createProposal as an argument, and the agency store
  // stays as beforeEach cleared it.
  expect(useAgency.in(noArea).selectedAgency.agencyNumber).toBe('');
});

// One package without a price is enough to stop the customer, even beside a complete one.
test.each([
  ['no package', []],
  ['a package without a price', [proposal, { ...proposal, grossPremiumTl: null }]],
])('who gets %s is told so, and stays', async (_, proposals) => {
  const alerts = jest.fn();
  subscribe('is:alert', alerts);
  fakeNetwork({ [RULES]: { showAgentScreen: false }, [PROPOSALS]: proposals });
  await open({ policyDetail: [car] });
  await user.press(screen.getByText('Devam'));
  // The alert is awaited first. Summary is the current route from the start, so checking the route
  // alone would pass before any answer had come.
  await waitFor(() => expect(alerts).toHaveBeenCalled());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Summary');
});
