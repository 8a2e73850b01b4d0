/*
 * Checks what the two presses on a policy card lead to: the card itself opens the details, and the
 * renewal notice either starts the renewal or opens the details instead. The renewal journey and
 * the analytics are mocked and the page openings are recorded, so each test can show that one
 * thing happened and the other did not.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import dayjs from '../../../dayjs';
import { logEvent } from '../../../platform/analytics';
import { type IPolicy, noPolicy, useSelectedPolicy } from '../../../stores';
import { noArea } from '../../../stores/areas';
import { watchPages } from '../../../testing/watchPages';
import { HomePolicyCard } from '.';

/**
 * The mock factory below is lifted above this line. It reads mockRenew only when RenewalRouter is
 * called, and by then the constant has its value.
 */
const mockRenew = jest.fn();
jest.mock('../../../platform/analytics', () => ({ logEvent: jest.fn() }));
jest.mock('../../../journeys/RenewalRouter', () => ({
  RenewalRouter: () => ({ handleRenewalPressWithPolicyExtCodeAndNumber: mockRenew }),
}));

/**
 * Counted from today, so the policies do not run out as time passes.
 */
const inDays = (days: number) => dayjs().add(days, 'day').format('DD-MM-YYYY');

/**
 * A term of 365 days with 355 behind it and 10 to go. Members in more win over those given here.
 */
const due = (extCode: string, more: Partial<IPolicy> = {}): IPolicy => ({
  ...noPolicy(),
  policyNumber: '315482001',
  policyName: 'KASKO SİGORTASI',
  policyGroup: 'VEHICLE',
  policyType: { extCode, value: '' },
  startDate: inDays(-355),
  endDate: inDays(10),
  assets: { licencePlateCityCode: '34', licencePlate: 'KRT35' },
  inRenewalPeriod: true,
  ...more,
});

let pages: ReturnType<typeof watchPages>;

beforeEach(() => {
  // The mocks are shared by the whole file, and calls from an earlier row would otherwise be
  // counted again.
  jest.clearAllMocks();
  pages = watchPages();
});

// Neither the flag nor its absence decides alone: 762 is renewed although it is disabled, and 746
// is opened although it is not.
test.each([
  { code: '701', disabled: false, renews: true },
  { code: '410', disabled: true, renews: false },
  { code: '762', disabled: true, renews: true },
  { code: '746', disabled: false, renews: false },
])('a due policy is renewed, or else opened: %p', async ({ code, disabled, renews }) => {
  await render(<HomePolicyCard policies={[due(code, { disablePolicyRenewal: disabled })]} />);

  await userEvent.press(screen.getByText('Yenilemeniz bulunmaktadır.'));

  expect(mockRenew.mock.calls).toEqual(renews ? [[code, '315482001']] : []);
  // The click is logged in both cases, with the name as the policy has it and not as the card
  // shows it.
  expect(logEvent).toHaveBeenCalledWith('policy_renewal_click', { policy_name: 'KASKO SİGORTASI' });
  expect(pages).toHaveLength(renews ? 0 : 1);
});

test('a card opens the details of its policy', async () => {
  const policy = due('701', { inRenewalPeriod: false });
  await render(<HomePolicyCard policies={[policy]} />);

  await userEvent.press(screen.getByText('Kasko Sigortası'));

  // The very same object is expected in the store, not an equal copy.
  expect(useSelectedPolicy.in(noArea).selectedPolicy).toBe(policy);
  expect(pages).toEqual([
    [
      expect.stringMatching(/InsurancePolicyDetailsPage$/),
      expect.objectContaining({ policyNo: '315482001', color: '#ffb94a' }),
    ],
  ]);
  expect(logEvent).toHaveBeenCalledWith('policy_view', {
    policy_name: 'KASKO SİGORTASI',
    policy_id: '315482001',
    policy_start_date: policy.startDate,
    policy_end_date: policy.endDate,
  });
});
