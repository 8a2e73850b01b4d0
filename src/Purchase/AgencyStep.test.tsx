/*
 * Runs the agency step of a purchase through the choices of a customer and checks what is passed
 * on by its button. The first test covers a refused agency and the log entries, the second a
 * search by city and district whose result must not outlive a change of district.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Overlays } from '../Components/Overlays';
import { logEvent } from '../platform/analytics';
import { fakeNetwork } from '../testing/fakeNetwork';
import { AgencyStep } from './AgencyStep';

// Jest lifts this above the imports, so the step gets the mock as well and its log calls can be
// examined.
jest.mock('../platform/analytics', () => ({ logEvent: jest.fn() }));

test('an agency that the insurer has blocked is refused, another one is not', async () => {
  fakeNetwork({});
  const user = userEvent.setup();
  const goOn = jest.fn();
  // The refusal is raised through a controller and not drawn by the step, so `Overlays` has to be
  // rendered beside it for the warning to be found.
  await render(
    <>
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
    </>,
  );
  // Nothing is chosen first: `agentCode` has already selected the internet option, and the step
  // was told of it when it was mounted.
  await user.press(screen.getByText('Devam'));
  expect(await screen.findByText('İnternet şubesi bu ürünü satmıyor.')).toBeTruthy();
  expect(goOn).not.toHaveBeenCalled();
  // Closes the warning before another choice is made.
  await user.press(screen.getByText('Tamam'));

  await user.press(screen.getByText('Mevcut Acente'));
  await user.press(screen.getByText('Devam'));
  const moda = { agencyName: 'Moda Sigorta', agencyNumber: '110113' };
  // Comparing the whole list of calls also proves that there was just one. The number of the
  // agency is its key in `existingAgents`, as a string.
  expect(goOn.mock.calls).toEqual([[moda, 'Mevcut Acente']]);

  // This entry comes from the refused attempt, because the step logs the choice before it looks
  // for a refusal.
  expect(logEvent).toHaveBeenCalledWith('agency_choice', { policy_name: '', choice: 'Poliksa' });
  expect(logEvent).toHaveBeenLastCalledWith('transaction_channel_selection', {
    policy_name: '',
    channel: 'Mevcut Acente',
    detail: 'Moda Sigorta',
  });
});

test('an agency of one district cannot be gone on with in another', async () => {
  const agencies = '/agency/getAgencyByCityCodeAndCountyCode';
  // Kept in a variable because the answer for agencies is replaced halfway through the test.
  const backEnd: Record<string, unknown> = {
    '/address/getCities': { data: { 34: 'İstanbul' } },
    '/address/getDistricts': { data: { 3423: 'Kadıköy', 3438: 'Üsküdar' } },
    [agencies]: [{ agencyCode: '110113', agencyName: 'Moda Sigorta' }],
  };
  fakeNetwork(backEnd);
  const user = userEvent.setup();
  const goOn = jest.fn();
  await render(
    <AgencyStep
      agentRules={{
        showAgentScreen: true,
        agentSelectionOptions: ['select-agent'],
        agentCode: 'select-agent',
        existingAgents: {},
      }}
      onContinue={goOn}
    />,
  );
  // Opens the list of a field by its test identifier and presses an entry by its text.
  const choose = async (field: string, choice: string) => {
    await user.press(screen.getByTestId(`:${field}/0`));
    await user.press(screen.getByText(choice));
  };
  // Only one option is offered, so the role alone identifies it.
  await user.press(screen.getByRole('radio'));
  await choose('city', 'İstanbul');
  await choose('district', 'Kadıköy');
  await choose('agency', 'Moda Sigorta');

  // Must come before the district is changed, since that change starts the next search.
  backEnd[agencies] = [{ agencyCode: '110201', agencyName: 'Çınar Sigorta' }];
  await choose('district', 'Üsküdar');
  expect(screen.queryByText('Moda Sigorta')).toBeNull();
  await user.press(screen.getByText('Devam'));
  // The new district has taken the earlier agency away, so the press has nothing to pass on.
  expect(goOn).not.toHaveBeenCalled();

  // A fresh pick makes the choice whole again, and only the new agency is passed on.
  await choose('agency', 'Çınar Sigorta');
  await user.press(screen.getByText('Devam'));
  const cinar = { agencyName: 'Çınar Sigorta', agencyNumber: '110201' };
  expect(goOn.mock.calls).toEqual([[cinar, 'Acente Seç']]);
});
