/*
 * Takes the agency step through a refusal and then through a choice that is accepted, and checks
 * what the caller and the analytics are told. `Overlays` is rendered beside the step because it
 * draws the messages that arrive over the event bus.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { logEvent } from '../../platform/analytics';
import { fakeNetwork } from '../../services/fakeNetwork';
import { Overlays } from '../Overlays';
import { AgencyStep } from './AgencyStep';

jest.mock('../../platform/analytics', () => ({ logEvent: jest.fn() }));

/**
 * The provider draws its children only once it knows frame and insets. Nothing is measured in a
 * test, so they are given from the start.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('an agency that the insurer has blocked is refused, another one is not', async () => {
  fakeNetwork({});
  const user = userEvent.setup();
  const goOn = jest.fn();
  await render(
    <SafeAreaProvider initialMetrics={phone}>
      <AgencyStep
        logsChannel
        agentRules={{
          showAgentScreen: true,
          agentSelectionOptions: ['internet', 'current-agent'],
          agentCode: 'internet',
          existingAgents: { 110113: 'Moda Sigorta' },
          blockingAgent: '10040',
          blockingMessage: 'İnternet şubesi bu ürünü satmıyor.',
        }}
        onContinue={goOn}
      />
      <Overlays />
    </SafeAreaProvider>,
  );
  // No option is pressed before, so this tries the branch that `agentCode` names.
  await user.press(screen.getByText('Devam'));
  expect(await screen.findByText('İnternet şubesi bu ürünü satmıyor.')).toBeTruthy();
  expect(goOn).not.toHaveBeenCalled();
  // Puts the refusal away before another agency is chosen.
  await user.press(screen.getByText('Tamam'));

  await user.press(screen.getByText('Mevcut Acente'));
  await user.press(screen.getByText('Devam'));
  // The key of `existingAgents` becomes the number, as text because object keys are strings, and
  // its value becomes the name.
  const moda = { agencyName: 'Moda Sigorta', agencyNumber: '110113' };
  // Compares the whole list of calls, so a second call would fail the test too.
  expect(goOn.mock.calls).toEqual([[moda, 'Mevcut Acente']]);

  // This event may stand anywhere among the calls, but the channel has to be the last one logged.
  expect(logEvent).toHaveBeenCalledWith('agency_choice', { policy_name: '', choice: 'Poliksa' });
  expect(logEvent).toHaveBeenLastCalledWith('transaction_channel_selection', {
    policy_name: '',
    channel: 'Mevcut Acente',
    detail: 'Moda Sigorta',
  });
});
