/*
 * Draws the whole profile navigator over a fake network to check what a customer sees when his
 * record is missing or outdated. Both tests sign in, put the contact store into the state in
 * question and then wait for the name that the network gives.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useAuth, useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import ProfileNavigator from '.';

// Jest lifts this call above the imports, so the factory fetches TestStack itself and cannot use
// an imported one. The empty TransitionPresets lets modules read a preset without an error.
jest.mock('@react-navigation/stack', () => ({
  createStackNavigator: () => jest.requireActual('../../testing/TestStack').TestStack,
  TransitionPresets: {},
}));
jest.mock('../../platform/sheet');
jest.mock('../../services/pushRegistration');

const RECORD = '/profile/getContactByTckn';
const tckn = '11111111110';
/**
 * The middle part carries the tckn as base64 JSON, in the three-part form of a JWT.
 */
const token = `e30.${btoa(JSON.stringify({ tckn }))}.x`;

test('a customer whose record has not come is not told that he has nothing', async () => {
  // Kept in a variable because the record is put into the same object later, for the second
  // request to find.
  const answers: Record<string, unknown> = { [RECORD]: {} };
  fakeNetwork(answers);
  useAuth.getState().login(token, 'refresh');
  useContact.setState({ isMissing: true });
  await render(
    <NavigationContainer>
      <ProfileNavigator />
    </NavigationContainer>,
  );
  const tryAgain = await screen.findByText('Tekrar Dene');
  // The profile's own entries must not show beside the offer to try again.
  expect(screen.queryByText('Üyelik Bilgileri')).toBeNull();

  answers[RECORD] = {
    tckn,
    externalContactNumber: '1001',
    name: 'Ayşe',
    lastName: 'Yılmaz',
  };
  await userEvent.press(tryAgain);
  expect(await screen.findByText('Ayşe Yılmaz')).toBeOnTheScreen();
  expect(screen.getByText('Üyelik Bilgileri')).toBeOnTheScreen();
});

test('a change that could not be read shows at the next visit', async () => {
  fakeNetwork({
    [RECORD]: { tckn, externalContactNumber: '1001', name: 'Ayşe', lastName: 'Demir' },
  });
  useAuth.getState().login(token, 'refresh');
  // The old name is in the store and marked as outdated; the network above already has the new
  // one, which must replace it without a press.
  useContact.setState({
    tckn,
    name: 'Ayşe',
    lastName: 'Yılmaz',
    isMissing: false,
    isOutdated: true,
  });
  await render(
    <NavigationContainer>
      <ProfileNavigator />
    </NavigationContainer>,
  );
  expect(await screen.findByText('Ayşe Demir')).toBeOnTheScreen();
});
