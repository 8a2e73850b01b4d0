/*
 * Covers both halves of the forced update: the home refresh asks the back-end about the installed
 * version, and the dialog leads to the store. The version, the kind of installation and the
 * environment are fixed by mocks.
 */
import { render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect as mockUseEffect } from 'react';
import { Linking } from 'react-native';
import { settings } from '../../settings';
import { fakeNetwork } from '../../testing/fakeNetwork';
import UpdateDialog from './UpdateDialog';
import { useHomeRefresh } from './useHomeRefresh';

// The first test expects this version in the body of the request.
jest.mock('../../platform/installation', () => ({
  appVersion: '1.0.0',
  isStoreInstallation: true,
}));
jest.mock('../../services/client/environment', () => ({
  ...jest.requireActual('../../services/client/environment'),
  BUILD_ENVIRONMENT: 'prod',
}));
// The hook is rendered outside a navigator, so a plain effect takes the place of the focus effect.
// It runs on mount and again whenever it is given another function.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => mockUseEffect(effect, [effect]),
}));

test('the back-end decides whether the installed version must be updated', async () => {
  const sent = fakeNetwork({ '/login/version': { updateRequired: true } });
  const { result } = await renderHook(useHomeRefresh);

  await waitFor(() => expect(result.current.isOutdated).toBe(true));
  expect(sent).toContainEqual({ path: '/login/version', body: { currentVersion: '1.0.0' } });
});

test('the only way out of the dialog is the store', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const canOpenURL = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  await render(<UpdateDialog />);

  await userEvent.press(screen.getByText('Tamam'));
  expect(openURL).toHaveBeenLastCalledWith(settings.storePages.appStore);

  // When the store app cannot be opened, its web page is the way out. The record is cleared before
  // each press, so every button has to prove its own call.
  canOpenURL.mockResolvedValue(false);
  for (const button of screen.getAllByRole('button')) {
    openURL.mockClear();
    await userEvent.press(button);
    expect(openURL).toHaveBeenCalledWith(settings.storePages.appStoreOnWeb);
  }
  // None of the presses may have closed the dialog.
  expect(screen.getByText('Tamam')).toBeOnTheScreen();
});
