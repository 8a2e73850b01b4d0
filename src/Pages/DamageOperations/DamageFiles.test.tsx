/*
 * Opens the claims list once by customer and once by policy, and checks both the request it sends
 * and the parameters its details button passes on.
 */
import { screen, userEvent } from '@testing-library/react-native';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { useAuth } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { Destination } from '../../testing/TestStack';
import { DamageFiles } from './DamageFiles';

const claim = {
  claimNumber: '7',
  policyType: 'Kasko Sigortası (701)',
  claimStatus: 'AÇIK',
  lossDate: '05-03-2024 14:30:00',
};

test.each<[string, DamageOperationsRoutes['DamageFiles'], object, RegExp]>([
  ['a customer', { tckn: '2' }, { tckn: '2' }, /"nationalNumber":"2"/],
  ['a policy', { policyNo: 'P1', color: 'red' }, { policyNo: 'P1' }, /"fileNumber":"7","roleId"/],
])('the claims of %s are asked for, and lead to their files', async (_, params, asked, opened) => {
  // The signed-in customer is "1" while the route asks for "2", so the first case fails if the
  // request takes its number from the session.
  useAuth.getState().login(`e30.${btoa(JSON.stringify({ tckn: '1' }))}.x`, 'refresh');
  const sent = fakeNetwork({
    '/claim/getClaimListByTckn': [claim],
    '/claim/getClaimListByPolicyNo': [claim],
  });
  await openScreens({ DamageFiles, ClaimFileStack: Destination }, { params });
  await userEvent.press(await screen.findByText('Detaylar'));
  // The colour in the policy's route must not reach the server.
  expect(sent.find(({ path }) => path.startsWith('/claim/'))?.body).toEqual(asked);
  expect(screen.getByText(opened)).toBeVisible();
});
