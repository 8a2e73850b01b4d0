import type * as phone from './appSettings';

/** A browser lets no page open its settings. */
export const openAppSettings: typeof phone.openAppSettings = undefined;
