import { hide } from 'expo-splash-screen';

/** The picture that the system shows until the app draws. */
export const hideLaunchScreen = () => hide();
