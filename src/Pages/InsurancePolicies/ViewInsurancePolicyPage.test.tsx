/*
 * Checks the page with the policies of one group: the renewal banner, policies yet to come, the
 * way to the details, and what is said when lists are missing. Some tests fill the policy store
 * directly through hold, others let the page load through a faked network. The store is shared, so
 * it is emptied before each test.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { useConstant } from '../../products/useConstant';
import { type IPolicy, usePolicies, useSelectedPolicy } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { samplePolicy } from '../../testing/sampleAnswers';
import { ViewInsurancePolicyPage } from './ViewInsurancePolicyPage';

/**
 * The prefix is needed: Jest lets a lifted mock factory refer to outer variables only if their
 * names begin with mock.
 */
const mockRenew = jest.fn();
jest.mock('../../journeys/RenewalRouter', () => ({
  // Read only when RenewalRouter is called, because the factory may run before the constant above
  // has its value.
  RenewalRouter: () => ({ handleRenewalPressWithPolicyExtCodeAndNumber: mockRenew }),
}));

const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');

/**
 * By default a policy of 365 days that began 355 days ago and has 10 left, so it is in force but
 * close to its end.
 */
const policy = (more: Partial<IPolicy> = {}) =>
  samplePolicy({
    policyNumber: 'P1',
    policyName: 'KASKO SİGORTASI',
    policyGroup: 'VEHICLE',
    policyType: { extCode: '701', value: '' },
    startDate: inDays(-355),
    endDate: inDays(10),
    ...more,
  });

const open = () =>
  openScreens(
    { InsurancePolicyViewPage: ViewInsurancePolicyPage },
    { params: useConstant.getState().policies.VEHICLE, leadsTo: ['InsurancePolicyDetailsPage'] },
  );

/** The insurer has told of these alone. */
function hold(inForce: IPolicy[], toCome: IPolicy[] = []) {
  const { setActivePolicies, setFuturePolicies, setOtherState } = usePolicies.getState();
  setActivePolicies({ VEHICLE: inForce });
  setFuturePolicies({ VEHICLE: toCome });
  // Marks the lists beside the active one as loaded, so an empty list means that there are none.
  setOtherState('ready');
}

const user = userEvent.setup();
const warning = () => screen.queryByText('Poliçenizin süresi dolmak üzere!');
const invitation = () => screen.queryByText('Yenilemek için bu alana dokunun.');

beforeEach(() => {
  // Undoes the fake timers that one of the tests switches on.
  jest.useRealTimers();
  // The renewal mock is shared, and calls from an earlier case would spoil the exact comparison.
  jest.clearAllMocks();
  fakeNetwork({});
  usePolicies.getState().clearPolicyStore();
});

// Only the first type can be renewed here. 762 is barred by its flag, the last three by their type
// although the flag allows it.
test.each([
  { type: '701', disabled: false, renews: true },
  { type: '762', disabled: true, renews: false },
  { type: '416', disabled: false, renews: false },
  { type: '746', disabled: false, renews: false },
  { type: '952', disabled: false, renews: false },
])('the banner of a due policy: %p', async ({ type, disabled, renews }) => {
  const due = policy({
    policyType: { extCode: type, value: '' },
    inRenewalPeriod: true,
    disablePolicyRenewal: disabled,
  });
  hold([due]);
  await open();

  expect(Boolean(invitation())).toBe(renews);
  // The warning appears in every case and can be pressed; only the invitation and the effect of
  // the press differ.
  await user.press(screen.getByText('Poliçenizin süresi dolmak üzere!'));
  expect(mockRenew.mock.calls).toEqual(renews ? [[type, 'P1']] : []);
});

test('a renewed policy stands beside its old one, and is not due yet', async () => {
  // Carries the renewal flag on purpose: a policy that starts in 10 days must not show the warning
  // all the same.
  const next = policy({ startDate: inDays(10), endDate: inDays(375), inRenewalPeriod: true });
  hold([policy()], [next]);
  await open();

  expect(screen.getAllByText('POLİÇE NO: P1')).toHaveLength(2);
  expect(screen.getByText(`Poliçeniz ${inDays(10)} tarihinde aktif olacaktır.`)).toBeOnTheScreen();
  expect(warning()).toBeNull();
  // The page must leave the policy itself untouched and not clear the flag to hide the banner.
  expect(next.inRenewalPeriod).toBe(true);
});

// A policy that ends today already gets the grey of a cancelled one.
test.each([
  ['in force', {}, '#ffb94a'],
  ['that ends today', { endDate: inDays(0) }, 'rgb(193, 194, 202)'],
  ['that was cancelled', { isActive: false }, 'rgb(193, 194, 202)'],
])('the details of a policy %s', async (_, more, color) => {
  const chosen = policy(more);
  hold([chosen]);
  await open();
  await user.press(screen.getByText('Detaylar'));

  // The very same object is expected in the store, not a copy.
  expect(useSelectedPolicy.in(noArea).selectedPolicy).toBe(chosen);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'InsurancePolicyDetailsPage',
    params: { policyNo: 'P1', color, sharedElementTranstion: true },
  });
});

test('nobody is told that he has no policy before the insurer has said so', async () => {
  const nothing = () => screen.queryByText('Güncel poliçeniz bulunmamaktadır.');
  await open();
  // Nothing has been answered yet, so an empty list proves nothing.
  expect(nothing()).toBeNull();
  const [again] = await screen.findAllByText('Tekrar Dene');
  // The loading has failed by now, and that is no proof either.
  expect(nothing()).toBeNull();

  fakeNetwork({
    '/policy/getActivePolicies': { activePoliciesMap: {} },
    '/policy/getPassivePolicies': { passivePoliciesMap: { VEHICLE: [policy()] } },
  });
  // findAllByText fails if it finds nothing, so the condition only satisfies the type.
  if (again) await user.press(again);
  await waitFor(() => expect(nothing()).toBeOnTheScreen());
  expect(screen.getByText('POLİÇE NO: P1')).toBeOnTheScreen();
});

test('policies that could be loaded stand beside a word that others are missing', async () => {
  jest.useFakeTimers();
  const others = {
    passivePoliciesMap: { VEHICLE: [policy({ policyNumber: 'P0' })] },
    futurePoliciesMap: { VEHICLE: [policy({ policyNumber: 'P2' })] },
  };
  // The active policies get no answer, while past and future ones arrive together in the other.
  fakeNetwork({ '/policy/getPassivePolicies': others });
  await open();
  // Those that have ended are all there.
  const again = await screen.findByText('Tekrar Dene');
  expect(screen.getByText('POLİÇE NO: P2')).toBeOnTheScreen();

  fakeNetwork({
    '/policy/getActivePolicies': { activePoliciesMap: { VEHICLE: [policy()] } },
    '/policy/getPassivePolicies': others,
  });
  await fireEvent.press(again);
  expect(await screen.findByText('POLİÇE NO: P1')).toBeOnTheScreen();
  // Once the missing list has come, the offer to retry has to go.
  expect(screen.queryByText('Tekrar Dene')).toBeNull();
});

test('a cancellation makes no secret of what is known, however it has ended', async () => {
  hold([policy()]);
  await open();
  // Marks the policies as out of date, as a cancellation does, without emptying the lists.
  await act(async () => usePolicies.getState().setIsIncomplete(true));
  expect(screen.getByText('Geçmiş poliçeniz bulunmamaktadır.')).toBeOnTheScreen();
});
