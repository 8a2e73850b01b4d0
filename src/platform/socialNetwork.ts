import {
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import { Settings } from 'react-native-fbsdk-next';

export const startSocialNetwork = () => Settings.initializeSDK();

/** Asks where the system has such a question: the network may follow only who agrees. */
export async function settleAdvertiserTracking() {
  if (Platform.OS !== 'ios') return;
  const known = await getTrackingPermissionsAsync();
  const { granted } = known.granted ? known : await requestTrackingPermissionsAsync();
  Settings.setAdvertiserTrackingEnabled(granted);
  Settings.setAdvertiserIDCollectionEnabled(granted);
}
