/*
 * Checks that a new photo reaches the contact store only after a successful upload and only for
 * the customer who sent it.
 */
import { upload } from '../../platform/upload';
import { useAuth, useContact } from '../../stores';
import { fakeNetwork } from '../../testing/fakeNetwork';
import { changePhoto } from './changePhoto';

jest.mock('../../platform/upload');

const ADDRESS = 'https://photos.example/new.jpg';
const photo = { fileName: 'profil.jpg', base64: 'QQ==' };

beforeEach(() => {
  // Answers the request for the photo's address that follows the upload.
  fakeNetwork({ '/profile/getProfilePhotoUrlByTckn': ADDRESS });
  useContact.setState({ tckn: '11111111110', profilePhoto: 'old' });
});

test('the new photo shows once it has arrived', async () => {
  jest.mocked(upload).mockRejectedValueOnce(new TypeError('Network request failed'));
  // Does not throw although the upload fails; the old photo simply stays.
  await changePhoto(photo);
  expect(useContact.getState().profilePhoto).toBe('old');

  jest.mocked(upload).mockResolvedValueOnce({ status: 200, text: 'ok' });
  await changePhoto(photo);
  expect(useContact.getState().profilePhoto).toBe(ADDRESS);
});

test('the next customer does not get it', async () => {
  jest.mocked(upload).mockImplementationOnce(async () => {
    // Ends the session in the middle of the upload, so the address arrives too late to be kept.
    useAuth.getState().logout();
    return { status: 200, text: 'ok' };
  });
  await changePhoto(photo);
  expect(useContact.getState().profilePhoto).toBe('');
});
