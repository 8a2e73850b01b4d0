/*
 * Stands in for Crashlytics in a browser: each call becomes a console line, which production
 * builds leave out.
 */
import { consoleLine } from './consoleLine';
import type * as phone from './crashLog';

export const startCrashLog: typeof phone.startCrashLog = async (userId) =>
  consoleLine('crash log', 'start', { userId });

export const writeCrashLog: typeof phone.writeCrashLog = (line) => consoleLine('crash log', line);

export const recordError: typeof phone.recordError = (error) =>
  consoleLine('crash log', 'error', error.message);
