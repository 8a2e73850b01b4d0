import type * as phone from './overlayPermission';

/** A page stays within its window. */
export const mayDrawOverApps: typeof phone.mayDrawOverApps = () => false;

export const askToDrawOverApps: typeof phone.askToDrawOverApps = () => undefined;
