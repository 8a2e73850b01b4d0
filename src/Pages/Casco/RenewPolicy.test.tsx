/*
 * Walks the campaign form from empty to complete inside a live navigation container, and judges
 * the outcome by the name of the route that is shown at the end.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '../../navigation';
import { TestStack } from '../../testing/TestStack';
import { RenewPolicy } from './RenewPolicy';

const user = userEvent.setup();
const Page = () => null;

test('a campaign brings no car along, so the customer is led to the step that asks for it', async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <TestStack.Navigator>
        <TestStack.Screen name="RenewPolicy" component={RenewPolicy} />
        <TestStack.Screen name="ActiveCascoPolicy" component={Page} />
      </TestStack.Navigator>
    </NavigationContainer>,
  );
  const goOn = screen.getByTestId(/continueButton/);
  await user.type(screen.getByTestId(/campaignCode/), 'YAZ');
  // The code alone is not enough: no campaign has been chosen yet, so the button has to stay
  // disabled.
  expect(goOn).toBeDisabled();
  // The slash right after the name keeps the campaign code field out of the match.
  await user.press(screen.getByTestId(/:campaign\/\d*$/));
  await user.press(screen.getByText('Kampanya 2'));
  await user.press(goOn);
  await user.press(screen.getByText('Devam Et'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('ActiveCascoPolicy');
});
