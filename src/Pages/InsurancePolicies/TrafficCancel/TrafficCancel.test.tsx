import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../../navigation';
import { TestPhone } from '../../../navigation/TestPhone';
import { area } from '../../../navigation/TestStack';
import { fakeNetwork } from '../../../services/client/fakeNetwork';
import { samplePolicy } from '../../../services/sampleAnswers';
import { useContact } from '../../../stores';
import TrafficCancel from '.';

const App = area({ TrafficCancel, SideMenu: () => null });

test('who cancels for another reason than a sale tells the insurer, and comes home', async () => {
  useContact.setState({ tckn: '11111111110' });
  const sent = fakeNetwork({ '/policyOperations/sendPolicyRepailMail': {} });
  const policy = samplePolicy({
    policyNumber: 'P1',
    renewalNumber: '2',
    endorsementNumber: '03',
  });
  const routes = [{ name: 'TrafficCancel', params: { policy } }];
  await render(
    <TestPhone>
      <NavigationContainer ref={navigationRef} initialState={{ routes }}>
        <App />
      </NavigationContainer>
    </TestPhone>,
  );
  await userEvent.press(screen.getByText('Diğer'));
  expect(screen.getByTestId(':continueButton')).toBeDisabled();
  await userEvent.type(screen.getByTestId(':cancelReason'), 'Araç hurdaya çıktı.');
  await userEvent.press(screen.getByText('Devam'));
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
