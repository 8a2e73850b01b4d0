/*
 * Passes a user id, log lines and errors on to Crashlytics; starting switches collection on and
 * sets the user id side by side, rejecting if either fails.
 */
import * as service from '@react-native-firebase/crashlytics';

export async function startCrashLog(userId: string) {
  const crashlytics = service.getCrashlytics();
  await Promise.all([
    service.setCrashlyticsCollectionEnabled(crashlytics, true),
    service.setUserId(crashlytics, userId),
  ]);
}

/** Leaves a line that the next crash report carries. */
export const writeCrashLog = (line: string) => service.log(service.getCrashlytics(), line);

export const recordError = (error: Error) => service.recordError(service.getCrashlytics(), error);
