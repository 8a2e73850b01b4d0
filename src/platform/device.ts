import { isDevice } from 'expo-device';
import { Platform } from 'react-native';
import { lastingId } from './lastingId';

/** Names this installation. */
export const deviceId = lastingId('device-id');

/** Such as "android", or "ios Emulator". */
export const deviceDetail = isDevice ? Platform.OS : `${Platform.OS} Emulator`;
