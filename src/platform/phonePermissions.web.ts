import type * as phone from './phonePermissions';

/** A browser has nothing of the kind to allow. */
const unavailable = async () => 'unavailable' as const;

export const phonePermission: typeof phone.phonePermission = unavailable;

export const askForPhonePermission: typeof phone.askForPhonePermission = unavailable;

export const notificationPermission: typeof phone.notificationPermission = unavailable;
