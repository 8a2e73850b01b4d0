import { render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { restartApp } from '../platform/restartApp';
import { storage } from '../stores';
import DeveloperMenu from './DeveloperMenu';

jest.mock('../platform/restartApp', () => ({ restartApp: jest.fn() }));

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

test('the app restarts with the chosen environment, which is never that of the customers', async () => {
  const stored: (string | undefined)[] = [];
  jest.mocked(restartApp).mockImplementation(() => stored.push(storage.getString('env')));
  await render(
    <SafeAreaProvider initialMetrics={phone}>
      <DeveloperMenu />
    </SafeAreaProvider>,
  );

  await userEvent.press(screen.getByLabelText('Enviroment DEV'));
  expect(screen.queryByText('PROD')).toBeNull();
  await userEvent.press(screen.getByText('INT'));
  expect(stored).toEqual(['ınt']);
});
