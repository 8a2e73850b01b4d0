/*
 * Checks that choosing an environment stores it and restarts the app, and that PROD is not on
 * offer.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { restartApp } from '../platform/restartApp';
import { storage } from '../stores';
import DeveloperMenu from './DeveloperMenu';

jest.mock('../platform/restartApp', () => ({ restartApp: jest.fn() }));

test('the app restarts with the chosen environment, which is never that of the customers', async () => {
  const stored: (string | undefined)[] = [];
  // Reads the storage at the moment of the restart, which proves that the choice was stored before
  // it.
  jest.mocked(restartApp).mockImplementation(() => stored.push(storage.getString('env')));
  await render(<DeveloperMenu />);

  await userEvent.press(screen.getByLabelText('Enviroment DEV'));
  expect(screen.queryByText('PROD')).toBeNull();
  await userEvent.press(screen.getByText('INT'));
  // The stored name has a dotless "ı", whose capital is the plain "I" of the label.
  expect(stored).toEqual(['ınt']);
});
