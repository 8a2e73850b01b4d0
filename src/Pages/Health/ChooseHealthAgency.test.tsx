import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import type { IAgentRules } from '../../services/policy';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { signInBuyer } from '../../testing/signInBuyer';
import { area } from '../../testing/TestStack';
import { ChooseHealthAgencyNew } from './ChooseHealthAgency';
import { HealthPacketOffers } from './HealthPacketOffers';

jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

const Health = area({ ChooseHealthAgencyNew, HealthPacketOffers });

test('the packages are priced through the agency that the customer has chosen', async () => {
  signInBuyer();
  const sent = fakeNetwork({ '/health/createProposals': [] });
  const agentRules: IAgentRules = {
    showAgentScreen: true,
    agentSelectionOptions: ['internet', 'current-agent'],
    agentCode: 'internet',
    existingAgents: { 110113: 'Moda Sigorta' },
  };
  const routes = [{ name: 'ChooseHealthAgencyNew', params: { agentRules } }];
  await render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Health />
    </NavigationContainer>,
  );
  await userEvent.press(screen.getByText('Mevcut Acente'));
  await userEvent.press(screen.getByText('Devam'));
  await waitFor(() => expect(sent.at(-1)?.path).toBe('/health/createProposals'));
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.headers).toMatchObject({ 'agency-code': '110113' });
});
