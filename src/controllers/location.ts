import {
  canRequestLocationPermission,
  checkLocationPermission,
  requestLocationPermission,
} from './permissions';

/** Whether the app may know where the customer is. Asks him, where he has not said yet. */
export async function handleLocationFlow(): Promise<boolean> {
  try {
    return await checkLocationPermission().catch(askForPermission);
  } catch {
    return false;
  }
}

async function askForPermission() {
  await canRequestLocationPermission();
  return (await requestLocationPermission('Poliksa konumunuza erişmek istiyor.')) === 'granted';
}
