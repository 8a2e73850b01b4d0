/*
 * Checks that the script of the app's encryption page and the deciphering here fit together. The
 * real script runs in a separate context with just the globals it is given, and its answer goes to
 * decipherCard with right and wrong tokens.
 */
import { webcrypto } from 'node:crypto';
import { createContext, runInContext } from 'node:vm';
import { encryption } from '../../src/Components/AddCreditCard/encryption.ts';
import { decipherCard } from './cardCipher.ts';

/** Enciphers a card as the app's page does it. */
function encipher(...texts: string[]): Promise<string> {
  // If the page has no script, this is empty, and the call below fails because encryptCardInfo is
  // not defined.
  const [, script = ''] = encryption.match(/<script>(.*)<\/script>/s) ?? [];
  // The promise's resolve function serves as postMessage, so what the page posts becomes the
  // result.
  return new Promise((postMessage) => {
    const ReactNativeWebView = { postMessage };
    const page = { crypto: webcrypto, TextEncoder, atob, btoa, ReactNativeWebView, texts };
    runInContext(`${script}; encryptCardInfo(...texts)`, createContext(page));
  });
}

test('the back-end opens an enciphered card for its own wallet token and nonce only', async () => {
  const card = ['4111111111111111', 'AyşeYılmaz', '04', '2030', ''];
  const answer = await encipher('token', ...card, 'nonce');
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
