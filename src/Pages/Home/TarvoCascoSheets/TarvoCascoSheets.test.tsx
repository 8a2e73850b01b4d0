/*
 * Renders the sheets with a reminder and two renewals and checks how dark each one makes the
 * screen, before and after the first is closed. Sheet is replaced by a function that records its
 * props.
 */
import { act, render } from '@testing-library/react-native';
import type { SheetProps } from '../../../platform/sheetParts';
import { noPolicy, useAuth, usePolicies, useTarvoCascoKmNotifications } from '../../../stores';
import TarvoCascoSheets from '.';

/**
 * Jest lifts the mock above this line and lets its factory use outer variables whose names begin
 * with mock.
 */
const mockSheets: SheetProps[] = [];
jest.mock('../../../platform/sheet', () => ({
  Sheet: (props: SheetProps) => {
    mockSheets.push(props);
    return null;
  },
}));

const car = {
  ...noPolicy(),
  policyNumber: '1',
  policyGroup: 'VEHICLE' as const,
  policyType: { extCode: '762', value: '' },
  inRenewalPeriod: true,
};

test('however many sheets there are, the screen behind them is darkened once', async () => {
  useAuth.getState().login('token', 'refreshToken');
  usePolicies.getState().setActivePolicies({ VEHICLE: [car, { ...car, policyNumber: '2' }] });
  useTarvoCascoKmNotifications
    .getState()
    .setTarvoCascoKmNotifications([{ policyNumber: '1', renewalNumber: '0', plate: '34KRT35' }]);
  // Reading empties the record, so the next check sees the next render alone.
  const shades = () => mockSheets.splice(0).map(({ shade }) => shade?.[0]);

  await render(<TarvoCascoSheets />);
  const [reminder] = mockSheets;
  expect(shades()).toEqual([0.1, 0, 0]);

  await act(async () => reminder?.onClose?.());
  expect(shades()).toEqual([0.1, 0]);
});
