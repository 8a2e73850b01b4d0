const DEVICE_ID = 'device-id';

function knownOrFreshId(): string {
  const fresh = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  try {
    const known = localStorage.getItem(DEVICE_ID);
    if (known) return known;
    localStorage.setItem(DEVICE_ID, fresh);
  } catch {
    // A browser without storage is a new device each time.
  }
  return fresh;
}

export const deviceId = knownOrFreshId();

export const deviceDetail = 'web';
