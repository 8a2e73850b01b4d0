import { Platform } from 'react-native';

/** Animations run beside the app's own code on phones. A browser knows no such driver. */
export const nativeDriver = { useNativeDriver: Platform.OS !== 'web' };
