import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';
import type { OpenStorage } from './storage.types';

const ENCRYPTION_KEY = 'storage-key';

/** 32 characters, as many as AES-256 takes. */
function encryptionKey(): string {
  const known = SecureStore.getItem(ENCRYPTION_KEY);
  if (known) return known;
  const fresh = randomUUID().replaceAll('-', '');
  SecureStore.setItem(ENCRYPTION_KEY, fresh, {
    // A notification may start the app while the phone is locked.
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
  });
  return fresh;
}

export const openStorage: OpenStorage = ({ id }) => {
  const store = createMMKV({ id, encryptionKey: encryptionKey(), encryptionType: 'AES-256' });
  return {
    set: (key, value) => store.set(key, value),
    getString: (key) => store.getString(key),
    getBoolean: (key) => store.getBoolean(key),
    delete: (key) => {
      store.remove(key);
    },
  };
};
