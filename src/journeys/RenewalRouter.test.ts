/*
 * Presses the renewal of a policy and follows it to the page that opens, with the network faked
 * and the stores real. A typical test puts a policy into the policy store, or passes the flag for
 * an unlisted DASK, awaits the handler, and then reads the recorded pages, the sent requests and
 * the stores of noArea. Those stores outlive a single test, so they are emptied before each one.
 * The later tests let a call fail or let the customer sign out in the middle of it, and expect
 * that nothing opens.
 */
import { subscribe } from '../controllers/eventBus';
import {
  type IPolicy,
  noPolicy,
  type PolicyGroup,
  useAuth,
  useContact,
  useDaskStore,
  useHousingAndDaskStore,
  useInsurance,
  usePolicies,
  useSelectedPolicy,
  useTempCascoStore,
} from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { sampleCascoOffer, sampleDaskRenewal } from '../testing/sampleAnswers';
import { watchPages } from '../testing/watchPages';
import { RenewalRouter } from './RenewalRouter';

/**
 * The handler can be taken off its object because it does not use `this`. It is bound to noArea,
 * so the tests read the same stores that it fills.
 */
const renew = RenewalRouter(noArea).handleRenewalPressWithPolicyExtCodeAndNumber;
/**
 * Held policies open below this path, through openArea. An unlisted DASK goes through goTo
 * instead, and its page is recorded without this prefix.
 */
const areas = 'SideMenu > HomeNav > HomeInsuranceDetailsNavigator';
let pages: ReturnType<typeof watchPages>;

/**
 * The number follows from the type code: '701' gives 'P701'. The renewal and endorsement numbers
 * are set because the casco proposal sends them on.
 */
const policy = (policyGroup: PolicyGroup, extCode: string): IPolicy => ({
  ...noPolicy(),
  policyNumber: `P${extCode}`,
  renewalNumber: '2',
  endorsementNumber: '01',
  policyGroup,
  policyType: { extCode, value: '' },
});

function hold(
  held: IPolicy,
  list: 'setActivePolicies' | 'setPassivePolicies' = 'setActivePolicies',
) {
  // The key must be the group of the product, since findPolicy looks up only `policies[group]`.
  // The same object is returned, so that a test can compare by identity.
  usePolicies.getState()[list]({ [held.policyGroup]: [held] });
  return held;
}

beforeEach(() => {
  pages = watchPages();
  usePolicies.getState().clearPolicyStore();
  useSelectedPolicy.in(noArea).setPolicy(noPolicy());
  useInsurance.in(noArea).clearInsuranceAndProduct();
  useHousingAndDaskStore.in(noArea).clearHousingDask();
  // Stands for a customer whose record is loaded. These two numbers come back in the bodies of the
  // DASK and casco requests.
  useContact.setState({ tckn: '10000000146', externalContactNumber: '5001' });
});

// The last column is empty for vehicles, whose products have no insurance type in the handler. `as
// const` keeps each group a literal, so that it fits PolicyGroup.
test.each([
  ['722', 'RESIDENCE', 'Konut', 'HousingNavigator', 'GeneralInformation', 'Housing'],
  ['732', 'RESIDENCE', 'Konut', 'HousingNavigator', 'GeneralInformation', 'Housing'],
  ['410', 'VEHICLE', 'TRAFİK', 'TrafficInsuranceStack', 'TrafficInsurance', ''],
  ['701', 'VEHICLE', 'KASKO', 'CascoInsuranceStack', 'CascoInsurance', ''],
  ['718', 'VEHICLE', 'KASKO', 'CascoInsuranceStack', 'CascoInsurance', ''],
] as const)(
  'a policy of type %s (%s) continues as %s in %s',
  async (extCode, group, product, area, screen, insuranceType) => {
    // The passive list is the last of the three that findPolicy joins, so a policy found here
    // shows that the search goes through to the end.
    const held = hold(policy(group, extCode), 'setPassivePolicies');

    await renew(extCode, held.policyNumber);

    expect(pages).toEqual([[`${areas} > ${area} > ${screen}`, { policy: held, renewal: true }]]);
    expect(useInsurance.in(noArea)).toMatchObject({
      insurance: { value: group },
      product: { name: product },
    });
    expect(useSelectedPolicy.in(noArea).selectedPolicy).toBe(held);
    // The process type becomes 'renewal' only for a product with an insurance type. For a vehicle
    // it keeps the 'buy' that the cleared store starts with.
    expect(useHousingAndDaskStore.in(noArea)).toMatchObject({
      insuranceType,
      processType: insuranceType ? 'renewal' : 'buy',
    });
  },
);

// Two different early exits. In the first row type 701 is known, but the number 'other' matches no
// held policy. In the second P746 is held, but type 999 leads to no product, so the list is not
// even searched.
test.each([
  ['a policy that the customer does not hold', '701', 'other'],
  ['a type that the catalogue lacks', '999', 'P746'],
])('%s opens nothing, and leaves the choice as it was', async (_, extCode, policyNumber) => {
  hold(policy('VEHICLE', '746'));

  await renew(extCode, policyNumber);

  expect(pages).toEqual([]);
  expect(useInsurance.in(noArea).product.name).toBe('');
  expect(useSelectedPolicy.in(noArea).selectedPolicy.policyNumber).toBe('');
});

// Type 736 has a product and a group, but renewalOf finds nothing for it, so the handler hands
// over to openPolicyDetails before its own `begin` could set the selected policy.
test('a policy that the app does not renew is shown instead', async () => {
  const held = hold(policy('RESIDENCE', '736'));

  await renew('736', held.policyNumber);

  expect(pages).toEqual([
    [
      expect.stringMatching(/InsurancePolicyDetailsPage$/),
      expect.objectContaining({ policyNo: 'P736' }),
    ],
  ]);
  expect(useSelectedPolicy.in(noArea).selectedPolicy).toBe(held);
});

/**
 * The DASK renewal calls these three in this order: the agency of the old policy, the rules for
 * that agency, then the offer.
 */
const agencyCode = '/daskoperation/getAgencyCodeForDaskPolicyRenewal';
const agentRules = '/policy/getAgentRules';
const daskOffer = '/daskoperation/checkDaskPolicyIsRenewal';
const atOnce = { detailValue: '1', value: 'Peşin', extCode: '1', mainDescriptionExtCode: '1732' };
/**
 * The changed texts are those that the store keeps under other names: policyHolderText arrives as
 * insurantRoleText, for example.
 */
const offer = {
  ...sampleDaskRenewal,
  policyHolderText: 'MALİK',
  constructionUsageTypeText: 'BÜRO',
  installmentValuesExceptProposal: [atOnce],
};

// In the first row the rules have no answer, and beginDaskRenewal turns that failure into
// undefined. In the second they say that there is nothing to choose. Both must lead on to the
// offer.
test.each([
  ['are refused', {}],
  ['leave no choice', { [agentRules]: { showAgentScreen: false } }],
])('a DASK policy is offered again at once when the agent rules %s', async (_, rules) => {
  // Leftovers of another home. No field of the offer is written to deedFloor, so only the clearing
  // in keepDaskRenewal can make it empty again.
  useDaskStore.setIn(noArea, {
    isRenewalPolicy: true,
    riskAddress: 'Another home',
    deedFloor: '3',
  });
  const sent = fakeNetwork({ [agencyCode]: 11011340001, [daskOffer]: { data: offer }, ...rules });

  await renew(800, 'P800', true);

  // The agency code came as the number 11011340001 and goes out as the text '1101134', without its
  // last four digits.
  expect(sent.find(({ path }) => path === agentRules)?.body).toEqual({
    policyTypeExtCode: '800',
    proposalType: 'RENEWAL',
    tckn: '10000000146',
    policyAgentCode: '1101134',
  });
  expect(pages.map(([page]) => page)).toEqual(['DaskNavigator > RenewalPolicyInfo']);
  // isRenewalPolicy is false because the router passes the offer on with `renewal: false`. The
  // conversation id 'c-1' fills two fields.
  expect(useDaskStore.in(noArea)).toMatchObject({
    isRenewalPolicy: false,
    riskAddress: '',
    deedFloor: '',
    uavtCode: '3423002554',
    insurantRoleText: 'MALİK',
    constractionUsageType: '6',
    constractionUsageTypeText: 'BÜRO',
    policyStartDate: '01-03-2027',
    policyEndDate: '01-03-2028',
    conversationId: 'c-1',
    paymentCacheId: 'c-1',
  });
  expect(useHousingAndDaskStore.in(noArea)).toMatchObject({
    insuranceType: 'DASK',
    processType: 'renewal',
    installmentValuesExceptProposal: [atOnce],
  });
  expect(useSelectedPolicy.in(noArea).selectedPolicy).toMatchObject({
    policyNumber: 'P800',
    policyType: { extCode: '800' },
  });
});

test('a customer with agencies of his own chooses one before his DASK is offered', async () => {
  const rules = {
    showAgentScreen: true,
    agentCode: '110113',
    agentSelectionOptions: [],
    existingAgents: {},
  };
  const sent = fakeNetwork({ [agencyCode]: '110113', [agentRules]: rules });
  const held = hold(policy('RESIDENCE', '800'));

  await renew('800', held.policyNumber);

  expect(pages).toEqual([
    [
      `${areas} > DaskNavigator > ProcessChannelDaskNew`,
      { agentRules: rules, policyNumber: held.policyNumber, propType: 'RENEWAL' },
    ],
  ]);
  // The offer is not asked for yet, as it depends on the agency that the customer is still to
  // choose.
  expect(sent.map(({ path }) => path)).toEqual([agencyCode, agentRules]);
});

test('a customer whose record could not be loaded renews his DASK all the same', async () => {
  const tckn = '10000000146';
  // The middle part of the token carries the customer's number, which is how he can be known while
  // his record is missing.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn }))}.x`, 'refresh');
  useContact.setState({ externalContactNumber: '', isMissing: true });
  const sent = fakeNetwork({
    '/profile/getContactByTckn': { tckn, externalContactNumber: '5001' },
    [agencyCode]: '110113',
  });

  await renew('800', 'P800', true);

  expect(sent.find(({ path }) => path === agentRules)?.body).toMatchObject({ tckn });
  // The beforeEach does not touch the sign-in, so without this the next tests would begin signed
  // in.
  useAuth.getState().logout();
});

const cascoProposal = '/vehicle/casco/createProposalByPolicyNumber';

test('a usage-based casco goes on to the choice of its one proposal', async () => {
  const proposal = sampleCascoOffer;
  const sent = fakeNetwork({ [cascoProposal]: proposal });
  hold(policy('VEHICLE', '762'));

  await renew('762', 'P762');

  // Compares the whole list, so a second proposal created by mistake would fail the test.
  expect(sent).toEqual([
    {
      path: cascoProposal,
      body: {
        endorsementNumber: '01',
        externalContactNumber: '5001',
        packageType: 5,
        policyNumber: 'P762',
        renewalNumber: '2',
      },
    },
  ]);
  expect(useTempCascoStore.in(noArea).proposals).toEqual([proposal]);
  expect(pages).toEqual([
    [`${areas} > TarvoCascoInsuranceStack > ChoosePolicy`, { policyDetail: [proposal] }],
  ]);
});

// Missing agent rules do not stop a DASK, so the second row, which answers only the agency, fails
// at the offer.
test.each([
  ['the agency of a DASK', '800', {}],
  ['the offer of a DASK', '800', { [agencyCode]: '110113' }],
  ['the proposal of a usage-based casco', '762', {}],
])('without %s nothing opens, and the veil is lifted', async (_, extCode, answers) => {
  fakeNetwork(answers);
  hold(policy(extCode === '800' ? 'RESIDENCE' : 'VEHICLE', extCode));
  const veil: boolean[] = [];
  const stop = subscribe('is:loading', (isShown) => veil.push(isShown));

  await renew(extCode, `P${extCode}`);
  stop();

  expect(pages).toEqual([]);
  // One pair for the whole renewal: the veil must not flicker between the calls of a DASK, nor
  // stay after a failure.
  expect(veil).toEqual([true, false]);
});

// Each row names the call during which the session changes. Whatever it answers must neither open
// a page, fill a store nor lead to a further request.
test.each([
  ['the agency of a DASK', '800', agencyCode, '110113'],
  ['the choice of an agency for a DASK', '800', agentRules, { showAgentScreen: true }],
  ['the agent rules of a DASK', '800', agentRules, { showAgentScreen: false }],
  ['the offer of a DASK', '800', daskOffer, { data: offer }],
  ['the proposal of a usage-based casco', '762', cascoProposal, { proposalNumber: '870' }],
])('%s is dropped when the customer has signed out meanwhile', async (_, extCode, path, answer) => {
  const purchases = () =>
    [useDaskStore, useHousingAndDaskStore, useTempCascoStore, useSelectedPolicy].map((store) =>
      store.in(noArea),
    );
  let atSignOut: unknown;
  const sent = fakeNetwork({
    [agencyCode]: '110113',
    // A getter runs when the answer is read, which puts the sign-out in the middle of the call. In
    // the first row it replaces the plain agency answer above, as the later key wins.
    get [path]() {
      useAuth.getState().logout();
      // Somebody is signed in again at once, so a mere check for a sign-in would pass. Only a
      // comparison of sessions notices the change.
      useAuth.getState().login('token of the next customer', 'refresh');
      atSignOut = purchases();
      return answer;
    },
  });
  useAuth.getState().login('token', 'refresh');
  hold(policy(extCode === '800' ? 'RESIDENCE' : 'VEHICLE', extCode));

  await renew(extCode, `P${extCode}`);

  expect(pages).toEqual([]);
  expect(purchases()).toEqual(atSignOut);
  expect(sent.at(-1)?.path).toBe(path);
});

test('nobody hears of the missing policies of a customer who has signed out meanwhile', async () => {
  useAuth.getState().login('token', 'refresh');
  // With the list marked incomplete, the renewal first asks for the active policies. The empty
  // answer leaves P701 unfound, which would be worth an alert had the customer stayed.
  usePolicies.getState().setIsIncomplete(true);
  fakeNetwork({
    get '/policy/getActivePolicies'() {
      useAuth.getState().logout();
      return {};
    },
  });
  const hear = jest.fn();
  const stop = subscribe('is:alert', hear);

  await renew('701', 'P701');
  stop();

  expect(hear).not.toHaveBeenCalled();
});
