/*
 * Walks through the photo page as a customer does: adding photos through the sheet, going on,
 * coming back and deleting. The photo library is replaced, and TakeCarPhoto lies below the page,
 * so that there is somewhere to go back to. Between pages the photos live in the store, which the
 * second test fills directly.
 */
import { CommonActions } from '@react-navigation/native';
import { act, screen, userEvent } from '@testing-library/react-native';
import { goBack, navigationRef } from '../../../../navigation';
import { pickFromLibrary } from '../../../../platform/imagePicker';
import { useVehicleAndHousingStore } from '../../../../stores';
import { noArea } from '../../../../stores/areas';
import { openScreens } from '../../../../testing/openScreens';
import { DamagePhotos } from './DamagePhotos';

jest.mock('../../../../platform/actionSheet', () => ({}));
jest.mock('../../../../platform/imagePicker');

const photo = (name: string) => ({
  uri: `file:///${name}`,
  fileName: name,
  type: 'image/jpeg',
  base64: '',
});

const user = userEvent.setup();
const goOn = () => screen.getByRole('button', { name: 'Devam' });
const deleteButtons = () => screen.queryAllByLabelText('Fotoğrafı sil');

/**
 * The names are what the library will return on its next call, so they are set before the sheet is
 * opened. Several names stand for several photos chosen at once.
 */
async function pick(...names: string[]) {
  jest.mocked(pickFromLibrary).mockResolvedValueOnce({ assets: names.map(photo) });
  await user.press(screen.getByLabelText('Fotoğraf ekle'));
  await user.press(screen.getByText('Galeriden Seç'));
}

const open = () =>
  openScreens(
    { DamagePhotos },
    {
      routes: [{ name: 'TakeCarPhoto' }],
      leadsTo: ['TakeCarPhoto', 'SuccessOrFail', 'VehicleAndHousingProgressStack'],
    },
  );

/**
 * Opens the page on top of TakeCarPhoto, inside act so that the render is done before the test
 * reads the screen.
 */
const openPhotos = () =>
  act(async () => navigationRef.dispatch(CommonActions.navigate('DamagePhotos')));

test('two photos are enough to go on, and are still there for who comes back', async () => {
  await open();
  await openPhotos();
  await pick('a.jpg');
  expect(goOn()).toBeDisabled();
  await pick('b.jpg', 'a.jpg');
  await user.press(goOn());
  expect(navigationRef.getCurrentRoute()?.name).toBe('VehicleAndHousingProgressStack');

  // The first step returns to the photos, the second leaves them for TakeCarPhoto. The page opened
  // next is a new one and has to take its photos from the store.
  await act(goBack);
  await act(goBack);
  await openPhotos();
  // One photo from the first choice and two from the second.
  expect(deleteButtons()).toHaveLength(3);
  const [first] = deleteButtons();
  if (first) await user.press(first);
  // The same photo had been chosen twice.
  expect(deleteButtons()).toHaveLength(1);
  expect(goOn()).toBeDisabled();
});

test('a small repair needs no more than its photos', async () => {
  // Filled before the page opens, because it copies the stored photos on its first render.
  useVehicleAndHousingStore.setIn(noArea, {
    demandType: 'MİNİ ONARIM',
    damagePictures: [photo('a.jpg'), photo('b.jpg')],
  });
  await open();
  await openPhotos();
  await user.press(goOn());
  expect(navigationRef.getCurrentRoute()?.name).toBe('SuccessOrFail');
});
