import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

/** Made up when it is first asked for, and the same after each restart. Other apps cannot read it. */
export function lastingId(name: string): string {
  const known = SecureStore.getItem(name);
  if (known) return known;
  const fresh = randomUUID();
  SecureStore.setItem(name, fresh, {
    // A notification may start the app while the phone is locked.
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
  });
  return fresh;
}
