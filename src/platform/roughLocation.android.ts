import { PermissionsAndroid } from 'react-native';
import type * as others from './roughLocation';

/** Somebody who has refused before reads first who asks. */
export const askForRoughLocation: typeof others.askForRoughLocation = () =>
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.ACCESS_COARSE_LOCATION, {
    title: 'Poliksa',
    message: 'Poliksa konumunuza erişmek istiyor. ',
    buttonPositive: 'Tamam',
  });
