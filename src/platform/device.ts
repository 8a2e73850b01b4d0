import { randomUUID } from 'expo-crypto';
import { isDevice } from 'expo-device';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

const DEVICE_ID = 'device-id';

function knownOrFreshId(): string {
  const known = SecureStore.getItem(DEVICE_ID);
  if (known) return known;
  const fresh = randomUUID();
  SecureStore.setItem(DEVICE_ID, fresh, {
    // A notification may start the app while the phone is locked.
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK,
  });
  return fresh;
}

/** Names this installation; the same after each restart. */
export const deviceId = knownOrFreshId();

/** Such as "android", or "ios Emulator". */
export const deviceDetail = isDevice ? Platform.OS : `${Platform.OS} Emulator`;
