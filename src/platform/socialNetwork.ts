import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { AppState, Platform } from 'react-native';
import { Settings } from 'react-native-fbsdk-next';

export const startSocialNetwork = () => Settings.initializeSDK();

/** Asks where the system has such a question: the network may follow only who agrees. */
export async function settleAdvertiserTracking() {
  if (Platform.OS !== 'ios') return;
  await untilAppIsActive();
  const known = await getTrackingPermissionsAsync();
  const { granted } = known.granted ? known : await requestTrackingPermissionsAsync();
  Settings.setAdvertiserTrackingEnabled(granted);
  Settings.setAdvertiserIDCollectionEnabled(granted);
}

/** An iPhone shows the question to nobody while the app is still opening, or woke up for a notification. */
const untilAppIsActive = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });
