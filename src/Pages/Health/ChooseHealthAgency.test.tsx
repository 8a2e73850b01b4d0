/*
 * Follows a chosen agency from its screen into the request that prices the health packages, where
 * it travels as a header and not in the body.
 */
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import type { IAgentRules } from '../../services/policy';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { openScreens } from '../../testing/openScreens';
import { signInBuyer } from '../../testing/signInBuyer';
import { ChooseHealthAgencyNew } from './ChooseHealthAgency';
import { HealthPacketOffers } from './HealthPacketOffers';

// The offers screen uses this module; here it draws nothing.
jest.mock('../../platform/phoneTurns', () => ({ PhoneTurns: () => null }));

test('the packages are priced through the agency that the customer has chosen', async () => {
  signInBuyer();
  const sent = fakeNetwork({ '/health/createProposals': [] });
  // The rules start with 'internet', so the number of the existing agency in the header shows that
  // the press has counted. That number is the key in existingAgents, the name its label.
  const agentRules: IAgentRules = {
    showAgentScreen: true,
    agentSelectionOptions: ['internet', 'current-agent'],
    agentCode: 'internet',
    existingAgents: { 110113: 'Moda Sigorta' },
  };
  await openScreens({ ChooseHealthAgencyNew, HealthPacketOffers }, { params: { agentRules } });
  await userEvent.press(screen.getByText('Mevcut Acente'));
  await userEvent.press(screen.getByText('Devam'));
  await waitFor(() => expect(sent.at(-1)?.path).toBe('/health/createProposals'));
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.headers).toMatchObject({ 'agency-code': '110113' });
});
