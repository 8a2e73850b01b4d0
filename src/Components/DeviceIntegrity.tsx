import { useEffect, useState } from 'react';
import { exitApp } from '../platform/exitApp';
import { isDeviceTamperedWith } from '../platform/integrity';
import { withoutFailing } from '../platform/withoutFailing';
import { useIdentifier } from './useIdentifier';
import { WarningModal } from './WarningModal';

/** On a phone whose protection has been removed the app only says so, and can only be closed. */
export function DeviceIntegrity() {
  const identify = useIdentifier();
  const [isWarned, setIsWarned] = useState(false);

  useEffect(() => {
    withoutFailing(async () => setIsWarned(await isDeviceTamperedWith()));
  }, []);

  return (
    <WarningModal
      {...identify('deviceIntegrity')}
      visible={isWarned}
      setIsVisible={setIsWarned}
      hideCross
      header="Uyarı"
      text="Cihazınızın güvenlik ayarları değiştirildiği için bilgilerinizi korumak amacıyla Poliksa bu cihazda kullanılamıyor."
      buttonText="Uygulamayı Kapat"
      onPress={exitApp}
    />
  );
}
