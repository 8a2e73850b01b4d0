/*
 * Opens an encrypted MMKV store by its id and wraps its calls in the shared storage type.
 */
import { createMMKV } from 'react-native-mmkv';
import { lastingId } from './lastingId';
import type { OpenStorage } from './storage.types';

/** 32 characters, as many as AES-256 takes. */
const encryptionKey = () => lastingId('storage-key').replaceAll('-', '');

export const openStorage: OpenStorage = ({ id }) => {
  // The key must be the same at each start, or earlier values could not be read.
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
