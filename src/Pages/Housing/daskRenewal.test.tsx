/*
 * Follows the renewal of an earthquake insurance through its screens: picking a due policy or
 * typing a number, choosing an agency where the rules call for it, and arriving at the renewal
 * page with the offer in the store. The network is faked, and the policy numbers in the requested
 * addresses show which policy was asked about and how often. The last test checks that a new
 * policy takes the same agency page without a call.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { useAgency, useContact, useDaskStore, usePolicies, useSelectedPolicy } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { sampleDaskRenewal, samplePolicy } from '../../testing/sampleAnswers';
import { PolicyNumber } from './PolicyNumber';
import { ProcessChannelDaskNew } from './ProcessChannelDaskNew';
import { SelectPolicy } from './SelectPolicy';

const agencyCode = '/daskoperation/getAgencyCodeForDaskPolicyRenewal';
const agentRules = '/policy/getAgentRules';
const daskOffer = '/daskoperation/checkDaskPolicyIsRenewal';
/**
 * Its uavtCode and agencyCode are recognisable values, so a test can tell that the store was
 * filled from the offer.
 */
const offer = {
  ...sampleDaskRenewal,
  uavtCode: 'of the offer',
  riskAddress: 'Lale Sok.',
  renewal: true,
  agencyCode: '110113',
};
/**
 * Makes the agency page appear with internet already selected, so the tests just press the button
 * to continue.
 */
const choice = {
  showAgentScreen: true,
  agentSelectionOptions: ['internet'],
  agentCode: 'internet',
  existingAgents: {},
};

const user = userEvent.setup();
/**
 * The name is matched from its start but not to its end, so callers add a slash where needed:
 * policyNumber alone would also match policyNumberCard.
 */
const control = (name: string) => screen.getByTestId(new RegExp(`:${name}`));
const shownRoute = () => navigationRef.getCurrentRoute();

/** Numbers of the policies that the back-end has been asked about. */
const asked = () =>
  jest
    .mocked(fetch)
    .mock.calls.map(([url]) => new URL(String(url)).searchParams.get('policyNumber'))
    .filter((number) => number !== null);

/**
 * RenewalPolicyInfo is a destination only; reaching it is the sign that the renewal or purchase
 * went on.
 */
const open = (name: 'SelectPolicy' | 'ProcessChannelDaskNew' = 'SelectPolicy', params = {}) =>
  openScreens(
    { SelectPolicy, PolicyNumber, ProcessChannelDaskNew },
    { routes: [{ name, params }], leadsTo: ['RenewalPolicyInfo'] },
  );

const policy = (policyNumber: string, extCode: string, inRenewalPeriod = true) =>
  samplePolicy({
    policyNumber,
    policyType: { extCode, value: '' },
    inRenewalPeriod,
    information: 'Lale Sok.',
  });

beforeEach(() => {
  useContact.setState({ tckn: '11111111110', externalContactNumber: '5001' });
  // Clears what an earlier test left in the store, such as the offer's uavtCode, which could make
  // a later expectation pass by accident.
  useDaskStore.setIn(noArea, useDaskStore.getInitialState());
  // Of these four, policies 3 and 4 can be renewed here: 1 is of another type, and 2 is not in its
  // renewal period.
  const RESIDENCE = [
    policy('1', '732'),
    policy('2', '800', false),
    policy('3', '800'),
    policy('4', '800'),
  ];
  usePolicies.getState().setActivePolicies({ RESIDENCE });
});

test('of two due policies that no agent has sold, the one that is pressed is renewed', async () => {
  // An empty agency code and empty rules mean that there is nothing to choose, so the agency page
  // is skipped.
  fakeNetwork({ [agencyCode]: '', [agentRules]: {}, [daskOffer]: { data: offer } });
  await open();
  expect(screen.getAllByText(/Adres: Lale/)).toHaveLength(2);
  // Cards count from 0, so index 1 is the second due policy, number 4. Pressing the second one
  // shows that the choice is not simply the first in the list.
  await user.press(control('registeredPolicyCard/\\d+:1'));

  await waitFor(() => expect(shownRoute()?.name).toBe('RenewalPolicyInfo'));
  // Two of the calls carry the number, and neither asks about policy 3.
  expect(asked()).toEqual(['4', '4']);
  expect(useDaskStore.in(noArea)).toMatchObject({
    isRenewalPolicy: true,
    riskAddress: 'Lale Sok.',
    constractionUsageType: '6',
    paymentCacheId: 'c-1',
  });
});

test('due policies are waited for, and asked for again where they could not be loaded', async () => {
  // Kept in a variable because answers are added to this same object later, after the first load
  // has failed.
  const network: Record<string, unknown> = {};
  fakeNetwork(network);
  // Undoes the policies that beforeEach has loaded, so the page starts out waiting.
  usePolicies.setState(usePolicies.getInitialState());
  await open();
  await screen.findByLabelText('Yükleniyor');
  await act(async () => usePolicies.getState().setActiveState('failed'));
  await screen.findByText(/^Poliçelerinizin tamamı yüklenemedi/);
  // Put in place before the retry is pressed, which loads both the active and the passive policies
  // again.
  network['/policy/getActivePolicies'] = { activePoliciesMap: { RESIDENCE: [policy('3', '800')] } };
  network['/policy/getPassivePolicies'] = {};
  await user.press(screen.getByText('Tekrar Dene'));
  expect(await screen.findByText(/Adres: Lale/)).toBeOnTheScreen();
  expect(screen.queryByText(/yüklenemedi/)).toBeNull();
});

test('a policy is renewed by its number, under an agency that the customer chooses', async () => {
  fakeNetwork({ [agencyCode]: '110113', [agentRules]: choice, [daskOffer]: { data: offer } });
  // Another policy, 9, is already selected. The calls must still ask about the typed 77.
  useSelectedPolicy.in(noArea).setPolicy(policy('9', '800'));
  await open();
  await user.press(control('policyNumberCard'));
  await user.type(control('policyNumber/'), '77');
  await user.press(control('renew/'));

  await waitFor(() => expect(shownRoute()?.name).toBe('ProcessChannelDaskNew'));
  // One call before the agency is chosen; the offer is not asked for until the customer continues,
  // which adds the second.
  expect(asked()).toEqual(['77']);
  await user.press(control('continueButton'));
  await waitFor(() => expect(shownRoute()?.name).toBe('RenewalPolicyInfo'));
  expect(asked()).toEqual(['77', '77']);
  // The chosen agency and the agency of the offer are kept apart: 10040 in the agency store,
  // 110113 in the application.
  expect(useAgency.in(noArea).selectedAgency.agencyNumber).toBe('10040');
  expect(useDaskStore.in(noArea)).toMatchObject({ uavtCode: 'of the offer', agencyCode: '110113' });
});

test('without an offer the customer stays where he chose the agency', async () => {
  // Nothing is answered, so the request for the offer fails.
  fakeNetwork({});
  useSelectedPolicy.in(noArea).setPolicy(policy('9', '800'));
  await open('ProcessChannelDaskNew', { agentRules: choice, propType: 'RENEWAL' });
  await user.press(control('continueButton'));
  // Waits until the call has gone out; checking the page sooner would pass even if the failure led
  // on.
  await waitFor(() => expect(asked()).toEqual(['9']));
  expect(shownRoute()?.name).toBe('ProcessChannelDaskNew');
});

test('a new policy goes on under the chosen agency without a question', async () => {
  const sent = fakeNetwork({});
  await open('ProcessChannelDaskNew', { agentRules: choice, propType: 'NEW' });
  await user.press(control('continueButton'));
  expect(shownRoute()?.name).toBe('RenewalPolicyInfo');
  expect(sent).toEqual([]);
  // With no offer to bring an agency code, the application takes that of the chosen agency.
  expect(useDaskStore.in(noArea).agencyCode).toBe('10040');
});
