import { settings } from '../../settings';

/**
 * The page that enciphers a payment card. A fresh key enciphers the card, and the public key of the
 * settings enciphers that. What comes out serves for this wallet token and nonce alone. The page can
 * reach no network: the card leaves it enciphered, or not at all.
 */
export const encryption = `<!DOCTYPE html>
<meta http-equiv="Content-Security-Policy" content="default-src 'none'; script-src 'unsafe-inline'">
<script>
const { subtle } = crypto;
const bytes = (text) => new TextEncoder().encode(text);
const fromBase64 = (text) => Uint8Array.from(atob(text), (sign) => sign.charCodeAt(0));
const toBase64 = (buffer) => btoa(String.fromCharCode(...new Uint8Array(buffer)));

async function encryptCardInfo(walletToken, number, holder, month, year, securityCode, nonce) {
  const publicKey = await subtle.importKey(
    'spki',
    fromBase64(${JSON.stringify(settings.cardKey)}),
    { name: 'RSA-OAEP', hash: 'SHA-256' },
    false,
    ['wrapKey'],
  );
  const cardKey = await subtle.generateKey({ name: 'AES-GCM', length: 256 }, true, ['encrypt']);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const card = await subtle.encrypt(
    { name: 'AES-GCM', iv, additionalData: bytes(JSON.stringify([walletToken, nonce])) },
    cardKey,
    bytes(JSON.stringify({ number, holder, month, year, securityCode })),
  );
  const key = await subtle.wrapKey('raw', cardKey, publicKey, 'RSA-OAEP');
  ReactNativeWebView.postMessage(
    JSON.stringify({ key: toBase64(key), iv: toBase64(iv), card: toBase64(card) }),
  );
}
</script>`;
