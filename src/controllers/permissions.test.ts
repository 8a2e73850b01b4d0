import { openAppSettings } from '../platform/appSettings';
import { askForCamera } from '../platform/cameraPermission';
import { requestCameraPermission } from './permissions';

jest.mock('../platform/appSettings', () => ({ openAppSettings: jest.fn() }));
jest.mock('../platform/cameraPermission');

test('a refused camera can be allowed in the settings, which open at once', async () => {
  jest.mocked(askForCamera).mockResolvedValueOnce(false);
  await expect(requestCameraPermission()).rejects.toBe(false);
  expect(openAppSettings).toHaveBeenCalledTimes(1);

  jest.mocked(askForCamera).mockResolvedValueOnce(true);
  await expect(requestCameraPermission()).resolves.toBe('granted');
  expect(openAppSettings).toHaveBeenCalledTimes(1);
});
