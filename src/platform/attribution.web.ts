/*
 * Writes attribution calls to the console in a browser. The start line leaves out the app token.
 */
import type * as phone from './attribution';
import { consoleLine } from './consoleLine';

export const startAttribution: typeof phone.startAttribution = (_appToken, isProduction) =>
  consoleLine('attribution', 'start', { isProduction });

export const trackAttributionEvent: typeof phone.trackAttributionEvent = (token) =>
  consoleLine('attribution', token);
