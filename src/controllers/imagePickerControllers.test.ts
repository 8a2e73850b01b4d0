/*
 * Checks how the mocked picker's answer becomes a result or a word of refusal, and which options
 * each controller passes on.
 */
import { type PickerAnswer, pickFromLibrary, takePhoto } from '../platform/imagePicker';
import { ImagePickerController, ImagePickerMultiSelectController } from './imagePickerControllers';

jest.mock('../platform/imagePicker', () => ({ pickFromLibrary: jest.fn(), takePhoto: jest.fn() }));

// The rows fix the order of the checks: a cancelled answer ends as "cancel" even with an error
// message, and a message outranks its code.
test.each<[string, Partial<PickerAnswer>]>([
  ['cancel', { didCancel: true, errorMessage: 'Kamera kapandı' }],
  ['error', { errorMessage: 'Kamera kapandı', errorCode: 'others' }],
  ['custom button', { errorCode: 'permission' }],
])('fails with "%s"', async (word, answer) => {
  jest.mocked(takePhoto).mockResolvedValue({ assets: [], ...answer });
  await expect(new ImagePickerController().pickImageFromCamera()).rejects.toBe(word);
});

test('one photo, or any number of smaller ones', async () => {
  jest.mocked(pickFromLibrary).mockResolvedValue({ assets: [] });
  const options = async (controller: ImagePickerController) => {
    await controller.pickImageFromLibrary();
    // The mock is not cleared between the two controllers, so only the latest call tells what this
    // one passed.
    const { maxWidth, selectionLimit, quality } =
      jest.mocked(pickFromLibrary).mock.lastCall?.[0] ?? {};
    return [maxWidth, selectionLimit, quality];
  };
  expect(await options(new ImagePickerController())).toEqual([600, undefined, undefined]);
  expect(await options(new ImagePickerMultiSelectController())).toEqual([600, 0, 0.5]);
});
