import { screen, userEvent, waitFor } from '@testing-library/react-native';
import dayjs from '../../dayjs';
import { navigationRef } from '../../navigation';
import { useConstant } from '../../products/useConstant';
import { type IPolicy, usePolicies, useSelectedPolicy } from '../../stores';
import { noArea } from '../../stores/areas';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { samplePolicy } from '../../testing/sampleAnswers';
import { ViewInsurancePolicyPage } from './ViewInsurancePolicyPage';

const mockRenew = jest.fn();
jest.mock('../../journeys/RenewalRouter', () => ({
  RenewalRouter: () => ({ handleRenewalPressWithPolicyExtCodeAndNumber: mockRenew }),
}));

const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');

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

const user = userEvent.setup();
const warning = () => screen.queryByText('Poliçenizin süresi dolmak üzere!');
const invitation = () => screen.queryByText('Yenilemek için bu alana dokunun.');

beforeEach(() => {
  jest.clearAllMocks();
  fakeNetwork({});
  usePolicies.getState().clearPolicyStore();
});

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
  usePolicies.getState().setActivePolicies({ VEHICLE: [due] });
  await open();

  expect(Boolean(invitation())).toBe(renews);
  await user.press(screen.getByText('Poliçenizin süresi dolmak üzere!'));
  expect(mockRenew.mock.calls).toEqual(renews ? [[type, 'P1']] : []);
});

test('a renewed policy stands beside its old one, and is not due yet', async () => {
  const next = policy({ startDate: inDays(10), endDate: inDays(375), inRenewalPeriod: true });
  usePolicies.getState().setActivePolicies({ VEHICLE: [policy()] });
  usePolicies.getState().setFuturePolicies({ VEHICLE: [next] });
  await open();

  expect(screen.getAllByText('POLİÇE NO: P1')).toHaveLength(2);
  expect(screen.getByText(`Poliçeniz ${inDays(10)} tarihinde aktif olacaktır.`)).toBeOnTheScreen();
  expect(warning()).toBeNull();
  expect(next.inRenewalPeriod).toBe(true);
});

test.each([
  ['in force', {}, '#ffb94a'],
  ['that ends today', { endDate: inDays(0) }, 'rgb(193, 194, 202)'],
  ['that was cancelled', { isActive: false }, 'rgb(193, 194, 202)'],
])('the details of a policy %s', async (_, more, color) => {
  const chosen = policy(more);
  usePolicies.getState().setActivePolicies({ VEHICLE: [chosen] });
  await open();
  await user.press(screen.getByText('Detaylar'));

  expect(useSelectedPolicy.in(noArea).selectedPolicy).toBe(chosen);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'InsurancePolicyDetailsPage',
    params: { policyNo: 'P1', color, sharedElementTranstion: true },
  });
});

test('nobody is told that he has no policy before the insurer has said so', async () => {
  const nothing = () => screen.queryByText('Güncel poliçeniz bulunmamaktadır.');
  await open();
  expect(nothing()).toBeNull();
  const [again] = await screen.findAllByText('Tekrar Dene');
  expect(nothing()).toBeNull();

  fakeNetwork({
    '/policy/getActivePolicies': { activePoliciesMap: {} },
    '/policy/getPassivePolicies': { passivePoliciesMap: { VEHICLE: [policy()] } },
  });
  if (again) await user.press(again);
  await waitFor(() => expect(nothing()).toBeOnTheScreen());
  expect(screen.getByText('POLİÇE NO: P1')).toBeOnTheScreen();
});
