/*
 * Asks the platform once after mounting whether the device has been tampered with, and renders
 * nothing unless the answer is yes. Then a warning without a cross appears, whose button closes
 * the app.
 */
import { useEffect, useState } from 'react';
import { exitApp } from '../platform/exitApp';
import { isDeviceTamperedWith } from '../platform/integrity';
import { withoutFailing } from '../platform/withoutFailing';
import { lazyComponent } from './lazyComponent';
import { useIdentifier } from './useIdentifier';

const WarningModal = lazyComponent(
  async () => ({ default: (await import('./WarningModal')).WarningModal<'OTP'> }),
  () => null,
);

/** On a phone whose protection has been removed the app only says so, and can only be closed. */
export function DeviceIntegrity() {
  const identify = useIdentifier();
  const [isWarned, setIsWarned] = useState(false);

  useEffect(() => {
    // If the check throws, setIsWarned is not reached: the state stays false and no warning is
    // shown.
    withoutFailing(async () => setIsWarned(await isDeviceTamperedWith()));
  }, []);

  if (!isWarned) return null;
  return (
    <WarningModal
      {...identify('deviceIntegrity')}
      visible
      setIsVisible={setIsWarned}
      hideCross
      header="Uyarı"
      text="Cihazınızın güvenlik ayarları değiştirildiği için bilgilerinizi korumak amacıyla Poliksa bu cihazda kullanılamıyor."
      buttonText="Uygulamayı Kapat"
      onPress={exitApp}
    />
  );
}
