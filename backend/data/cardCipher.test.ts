import { decipherCard } from '../../../backend/data/cardCipher';
import { runPage } from '../../platform/fakeHiddenPage';
import { encryption } from './encryption';

const card = ['4111111111111111', 'AyşeYılmaz', '04', '2030', ''];

test('the back-end opens an enciphered card for its own wallet token and nonce only', async () => {
  const answer = await runPage(encryption)('encryptCardInfo', ['token', ...card, 'nonce']);
  const enciphered = JSON.parse(answer);

  expect(answer).not.toContain('4111');
  expect(decipherCard(enciphered, 'token', 'nonce')).toEqual({
    number: '4111111111111111',
    holder: 'AyşeYılmaz',
    month: '04',
    year: '2030',
  });
  expect(decipherCard(enciphered, 'another token', 'nonce')).toBeUndefined();
  expect(decipherCard(enciphered, 'token', 'another nonce')).toBeUndefined();
});

test.each(['', null, {}, { key: 'AA==', iv: 'AA==', card: 'AA==' }])(
  'the back-end takes %j for no enciphered card',
  (data) => expect(decipherCard(data, 'token', 'nonce')).toBeUndefined(),
);
