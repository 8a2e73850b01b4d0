/*
 * Opens the envelope in which the app sends a card. An RSA key unwraps a key made for that card,
 * AES-GCM deciphers the card with it and checks the wallet token and nonce, and the resulting JSON
 * has to have the expected fields. A failure at any step gives undefined.
 */
import { createDecipheriv, createPrivateKey, privateDecrypt } from 'node:crypto';
import { z } from 'zod';

/** Belongs to the public key that the app enciphers under in development. It opens made-up cards only. */
const DEVELOPMENT_KEY = `
  MIIEvQIBADANBgkqhkiG9w0BAQEFAASCBKcwggSjAgEAAoIBAQCm5K91VPq8WK+cuy+8g6Q4aDZqqisrqg4kUZ8b+hGafAn4
  N4I4xBpXCXIIUCv6oWaFwEzxPUZJSIPmD5/qTu4tJePC1+IOgrvxtrmkmrjHuMOK+Qn9vyXKHEu6Dr/2BI1slmgOgFA6l9/Y
  ZmrjR9KAdOjMGNFhUOwvUBJwTYNj3C8Z+IbD80wpF42SGLpNRGUND6EI9VyQgKj1xA+z8vygDyOx8+kaNdj1GpsI4/a7FXpS
  TGgqL/vUtA8IQpjGlD2Ht5j6sG+z1QmDD6oK0e1hFHVfeZGA/t8fF/F76it7KScMIimMYKy1CZd3ZeFmiJ95jzrcA6Gv2spS
  nz8zFQSnAgMBAAECggEAAgzLDvDlR4z7UzyFYJZpXPwCtxqx/w5OsCmEf855iuE9KhxccCAQhsMp8GozsBdtb/UlvMzY4SuP
  2zKT70fa6xkNDCakszLt5hEthJUV8fYWCM34TnKbnzjrwTRPLVFu/0d1rb/rvFyDNmBDrdkC/+rvtRoU8FITJJ2iLFj3ZTGZ
  GnR+dN8hbBimCrmC0iQjhzXG1rbWmy2KjFpw4nQJtzogJ22aELLD+bqqkPPtYzSi9Vp/SVqkdN95zyyCKuyeEDRMq68bVxBK
  jI/2a5APjzxE/QdEJTY8Vj40+tDxgWag2MZHHVGZ6/g4nAra/Lq2hhanDY7XQ2yryVepkVuYCQKBgQDRcKDy0NG+FcLaCILj
  15eE3n2YtBzt1JE+Mg++DcUNmFrPyuDllzPCk7kURWtJvyVvWYgxifE1m2zqYgjHdxlmIDIqCYfrDZMFmAVpKIKMjPmxk/Z0
  4r4f01rJjWbi5Py1F53QfsNX1MhDhPJcXJln0GkrQRX01WlRBYLj9rTsxQKBgQDL/rKOvspTfTTbK5iGv8j3SS/ATfOuA3Dv
  aMGZjbeUT/GVPLJ/wliwxvDbKHFA0VD8B0AI4SRwg7bd2A2BWgrnrgEuEp7PpWvMUAFay0KebcJJQ/U5Flcm0NAqd+sr2yPH
  sL2gGSdFv3RX/1eGcWJB5ngQLJyji+pAX2mpdeJaewKBgEJLvZa/BPV/m+s6cHxAvUSgzO7ubI3YEJW4cQU/BJY2GODXnnLu
  dsLr0dUZ2ElCyU3C8HqF6KWIamSS3aaOC6spG9f0pmKALH7DzUqpORHWeh9877G2KGqYk49jRCMkSt3j+N+LkLgXscC1r6YO
  5bxX20KG2rVibHDqJrGUYVblAoGBAJ53RoH41/cvRkYTgbL7fMQMSFnctDUzWyG/gNUl77v4tjQ2KHtyn68De8rjicbOU1jU
  0PuU2dfFmeKPmT4oklwTIbuGn3OyjyDx7Xt4dlHX9ZswfWhRYHY4s9yptzgkTZEsTMH3iDh4V4qcQoOfxLJotE/sN+ocIGbN
  N6l6d9HNAoGABTUHF4YICgIwpiShiPb+2fVKpdY5UKOEZwuOIWDHO2uJVho25SspY7wy5fz+ipz4zH6JTVGfGUvDfrSYhX10
  e230LHNbaGvIGF6Sk9a8jpxoStGt9HwFPnMovUlBcWd0fEGvdCtZPfL7iEF6jGyzRzADB4vil/XESfAgwBKnlDM=
`;

/**
 * Read when the module loads, so a malformed CARD_KEY stops the start and not a later payment.
 * Line breaks in the base64 text are ignored.
 */
const privateKey = createPrivateKey({
  key: Buffer.from(process.env.CARD_KEY ?? DEVELOPMENT_KEY, 'base64'),
  format: 'der',
  type: 'pkcs8',
});

/**
 * Checked first, because Buffer.from skips invalid characters without an error.
 */
const base64 = z.base64().transform((text) => Buffer.from(text, 'base64'));
const envelope = z.object({ key: base64, iv: base64, card: base64 });

const enciphered = z.object({
  number: z.string(),
  holder: z.string(),
  month: z.string(),
  year: z.string(),
});

/**
 * In bytes. The seal is the end of the card data: of 100 bytes, 84 are ciphertext and 16 the seal.
 */
const SEAL_LENGTH = 16;

/**
 * The card in what the app's encryption page made of it. Nothing when somebody else made it, or when
 * it was made for another wallet token or nonce.
 */
export function decipherCard(encryptedCardData: unknown, walletToken: string, nonce: string) {
  try {
    const { key, iv, card } = envelope.parse(encryptedCardData);
    // Has to yield 32 bytes, or createDecipheriv throws.
    const cardKey = privateDecrypt({ key: privateKey, oaepHash: 'sha256' }, key);
    // Token and nonce are not secret parts of the message but are covered by the seal. They must
    // be serialised exactly as the app does it.
    const decipher = createDecipheriv('aes-256-gcm', cardKey, iv, { authTagLength: SEAL_LENGTH })
      .setAAD(Buffer.from(JSON.stringify([walletToken, nonce])))
      .setAuthTag(card.subarray(-SEAL_LENGTH));
    const text = decipher.update(card.subarray(0, -SEAL_LENGTH), undefined, 'utf8');
    // The call to final throws if the seal does not match, and it runs before JSON.parse, so
    // unverified text is never parsed. It also returns the rest of a character split between
    // bytes.
    return enciphered.parse(JSON.parse(text + decipher.final('utf8')));
  } catch {
    return undefined;
  }
}
