/*
 * Fills in the campaign form, passes the warning behind it and checks which route comes next.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '../../../navigation';
import { openScreens } from '../../../testing/openScreens';
import { RenewPolicy } from './RenewPolicy';

const user = userEvent.setup();

test('a campaign brings no car along, so the customer is led to the step that asks for it', async () => {
  await openScreens({ RenewPolicy }, { leadsTo: ['ActiveCascoPolicy'] });
  const goOn = screen.getByTestId(/continueButton/);
  await user.type(screen.getByTestId(/campaignCode/), 'YAZ');
  // Both fields have a rule, so a code without a campaign leaves the form invalid.
  expect(goOn).toBeDisabled();
  await user.press(screen.getByTestId(/:campaign\/\d*$/));
  await user.press(screen.getByText('Kampanya 2'));
  await user.press(goOn);
  // Continuing has only opened the warning. Its own button is what navigates.
  await user.press(screen.getByText('Devam Et'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('ActiveCascoPolicy');
});
