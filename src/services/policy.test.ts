/*
 * Checks how policies and instalments are read from the insurer's answers, which system is asked
 * for instalments, and the two rules about agency numbers. The network is faked per test, so the
 * real schemas run on the answers; the agency rules are called directly.
 */
import { type IPolicy, useSelectedPolicy } from '../stores';
import { noArea } from '../stores/areas';
import { fakeNetwork } from '../testing/fakeNetwork';
import { getActivePolicies, getInstallmentsOf, refusalOfAgency, trimAgentNumber } from './policy';

const installment = {
  installmentNumber: 1,
  date: '01-03-2026',
  amount: 900,
  currency: 'TRY',
  status: '1',
};

/**
 * The two codes differ, so that a request shows which of them was sent as the product type.
 */
const policy: IPolicy = {
  ...useSelectedPolicy.in(noArea).selectedPolicy,
  policyType: { extCode: '701', value: 'KASKO' },
  productType: { extCode: '1000032', value: '' },
};

test('a policy of a pet is never due: the app does not renew any', async () => {
  const due = {
    policyNumber: '7',
    renewalNumber: '0',
    endorsementNumber: '00',
    startDate: '01-03-2026',
    endDate: '01-03-2027',
    inRenewalPeriod: true,
  };
  // Both policies are alike but for their group, so only the group can explain the different
  // results.
  const [PET, VEHICLE] = ['PET', 'VEHICLE'].map((policyGroup) => [{ ...due, policyGroup }]);
  fakeNetwork({ '/policy/getActivePolicies': { activePoliciesMap: { PET, VEHICLE } } });

  const { activePoliciesMap } = await getActivePolicies('10000000146');
  expect(activePoliciesMap).toMatchObject({
    PET: [{ inRenewalPeriod: false }],
    VEHICLE: [{ inRenewalPeriod: true }],
  });
});

test('a policy is held, whatever else the insurer leaves out or writes in his own way', async () => {
  // The number is not a string and the date is in words; neither may cost the customer the policy.
  // The number becomes "7", and missing fields get their defaults.
  const bare = { policyNumber: 7, policyType: { extCode: '701' }, endDate: '1 Mart 2027' };
  fakeNetwork({ '/policy/getActivePolicies': { activePoliciesMap: { VEHICLE: [bare] } } });

  const { activePoliciesMap } = await getActivePolicies('10000000146');
  expect(activePoliciesMap?.VEHICLE).toEqual([
    expect.objectContaining({ policyNumber: '7', endorsementNumber: '00', isActive: true }),
  ]);
});

// An empty channel type counts as AS400, which gets the policy type "701" as the product type too;
// IDIT gets the product's own code.
test.each([
  ['IDIT', '/policy/getVsosInstallments', '1000032'],
  ['AS400', '/policy/getAs400Installments', '701'],
  ['', '/policy/getAs400Installments', '701'],
])(
  'the instalments of a policy with the channel type %j come from %s',
  async (channelType, endpoint, productTypeExtCode) => {
    const fetch = jest.fn(async (_url: string, _init: RequestInit) =>
      Response.json(
        endpoint.includes('As400') ? [installment] : { policyInstallmentDtoList: [installment] },
      ),
    );
    global.fetch = fetch as typeof global.fetch;

    const answer = await getInstallmentsOf({ ...policy, channelType }, '10000000146');

    expect(answer.policyInstallmentDtoList).toEqual([installment]);
    const [url, init] = fetch.mock.lastCall ?? [];
    expect(new URL(String(url)).pathname).toBe(endpoint);
    expect(JSON.parse(String(init?.body))).toMatchObject({
      policyTypeExtCode: '701',
      productTypeExtCode,
    });
  },
);

// The first case also holds a sound instalment: one without an amount rejects the whole answer
// instead of being dropped from it.
test.each([
  ['IDIT', { policyInstallmentDtoList: [installment, { ...installment, amount: null }] }],
  ['AS400', [{ ...installment, amount: null }]],
])('instalments of %s without an amount are not there to be paid', async (channelType, answer) => {
  global.fetch = jest.fn(async () => Response.json(answer));
  await expect(getInstallmentsOf({ ...policy, channelType }, '10000000146')).rejects.toBeDefined();
});

// From nine characters on, the last four are cut: eleven leave seven, nine leave five. Eight
// characters stay whole, and a missing number stays missing.
test.each([
  ['11011340001', '1101134'],
  ['110113401', '11011'],
  ['11011340', '11011340'],
  [undefined, undefined],
])('the agency of agent %s is %s', (agentNumber, agency) => {
  expect(trimAgentNumber(agentNumber)).toBe(agency);
});

test('an agency is refused by its number, also without a text of the insurer', () => {
  const rules = {
    showAgentScreen: true,
    agentSelectionOptions: [],
    existingAgents: {},
    blockingAgent: '110113',
  };

  expect(refusalOfAgency(rules, '110113')).toMatch('farklı bir acente seçin');
  expect(refusalOfAgency({ ...rules, blockingMessage: 'Kapalı.' }, '110113')).toBe('Kapalı.');
  expect(refusalOfAgency(rules, '10040')).toBeUndefined();
});
