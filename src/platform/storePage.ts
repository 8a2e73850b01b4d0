import { Linking, Platform } from 'react-native';

interface StorePages {
  googlePlay: string;
  /** The app's page in the App Store itself. */
  appStore: string;
  /** The app's page in the App Store, for the phone's browser. */
  appStoreOnWeb: string;
}

/** Shows the app in the store that it came from. */
export async function openStorePage({ googlePlay, appStore, appStoreOnWeb }: StorePages) {
  if (Platform.OS !== 'ios') return Linking.openURL(googlePlay);
  return Linking.openURL((await Linking.canOpenURL(appStore)) ? appStore : appStoreOnWeb);
}
