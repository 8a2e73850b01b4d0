import type * as phone from './installation';

export const appVersion: typeof phone.appVersion = '';

/** A page is always the newest one. */
export const isStoreInstallation: typeof phone.isStoreInstallation = false;

export const isEmulator: typeof phone.isEmulator = false;
