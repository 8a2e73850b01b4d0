/*
 * Starts the app anew by loading the page again.
 */
import type * as phone from './restartApp';

export const restartApp: typeof phone.restartApp = () => window.location.reload();
