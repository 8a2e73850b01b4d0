/*
 * Checks against a mocked blob library that `upload` escapes quotation marks and line breaks in a
 * file's name, and leaves its other letters as they are.
 */
import ReactNativeBlobUtil from 'react-native-blob-util';
import { upload } from './upload';

jest.mock('react-native-blob-util', () => ({ fetch: jest.fn() }));

test('the name of a file cannot end the header that it stands in', async () => {
  const answer = Promise.resolve({ info: () => ({ status: 200 }), text: () => 'done' });
  const send = jest.mocked<(...request: never[]) => unknown>(ReactNativeBlobUtil.fetch);
  // `upload` registers for progress on the returned promise before it awaits it, so the answer has
  // to carry that method.
  send.mockReturnValue(Object.assign(answer, { uploadProgress: () => {} }));
  const file = { name: 'file', fileName: 'Fatura "2"\r\nX: Ağustos.pdf', base64: 'QQ==' };

  expect(await upload('https://insurer', {}, [file])).toEqual({ status: 200, text: 'done' });
  expect(send.mock.lastCall?.at(-1)).toMatchObject([
    { filename: 'Fatura %222%22%0D%0AX: Ağustos.pdf' },
  ]);
});
