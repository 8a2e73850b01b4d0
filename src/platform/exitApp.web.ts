/*
 * Ends the app by closing its window, which browsers may refuse.
 */
import type * as phone from './exitApp';

export const exitApp: typeof phone.exitApp = () => window.close();
