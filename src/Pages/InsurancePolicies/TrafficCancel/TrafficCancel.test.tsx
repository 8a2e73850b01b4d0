/*
 * Walks through the cancellation for another reason than a sale, from the choice to the request
 * and the way home.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../../navigation';
import { useContact } from '../../../stores';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { openScreens } from '../../../testing/openScreens';
import { samplePolicy } from '../../../testing/sampleAnswers';
import TrafficCancel from '.';

test('who cancels for another reason than a sale tells the insurer, and comes home', async () => {
  useContact.setState({ tckn: '11111111110' });
  // Only the mail is faked here; the list collects each request, so the final check also proves
  // that nothing else was sent.
  const sent = fakeNetwork({ '/policyOperations/sendPolicyRepailMail': {} });
  const policy = samplePolicy({
    policyNumber: 'P1',
    renewalNumber: '2',
    endorsementNumber: '03',
  });
  await openScreens({ TrafficCancel }, { params: { policy }, leadsTo: ['SideMenu'] });
  await userEvent.press(screen.getByText('Diğer'));
  // Choosing the reason is not enough: the button stays dead until something has been written.
  expect(screen.getByTestId(':continueButton')).toBeDisabled();
  await userEvent.type(screen.getByTestId(':cancelReason'), 'Araç hurdaya çıktı.');
  await userEvent.press(screen.getByText('Devam'));
  // The way home follows the answer, so the test has to wait for it.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('SideMenu'));
  expect(sent.map(({ body }) => body)).toEqual([
    {
      cancelReason: 'Araç hurdaya çıktı.',
      tckn: '11111111110',
      policyNumber: 'P1',
      renewalNumber: '2',
      endorsementNumber: '03',
    },
  ]);
});
