/*
 * Shows a sheet for each mileage reminder and for each active vehicle policy that is due for
 * renewal, as long as the customer is logged in. Reminders and policies come from the stores,
 * while the names of closed sheets live in this component's state. Closing a sheet adds its name
 * there, and the next render leaves it out and works out anew which sheet is the lowest.
 */
import { useState } from 'react';
import { Text } from '../../../Components/Text';
import { fireBaseController } from '../../../controllers/fireBaseController';
import { plateOfPolicy } from '../../../GlobalFunctions';
import { openPolicyDetails } from '../../../journeys/policyDetails';
import { push } from '../../../navigation';
import { isDueForRenewal } from '../../../products/usageBasedCasco';
import {
  type IKmNotificationEntry,
  type IPolicy,
  useAuth,
  usePolicies,
  useTarvoCascoKmNotifications,
} from '../../../stores';
import { HomeSheet } from './HomeSheet';

/**
 * The sheets over the home screen that ask for the mileage of a car or offer the renewal of its
 * usage-based casco. One that the customer closed stays closed until the home screen is built anew.
 */
export default function TarvoCascoSheets() {
  const { isUserLoggedIn } = useAuth();
  const { tarvoCascoKmNotifications } = useTarvoCascoKmNotifications();
  const { activePolicies } = usePolicies();
  const [closed, setClosed] = useState<string[]>([]);
  // This return has to stay below the hooks, since React needs the same hooks in each render.
  if (!isUserLoggedIn) return null;

  const isOpen = ({ name }: { name: string }) => !closed.includes(name);
  // Building on the previous names keeps both when two sheets close before the next render.
  const close = (name: string) => setClosed((names) => [...names, name]);
  const reminders = tarvoCascoKmNotifications
    .map((reminder) => ({ name: nameOf('mileage', reminder), reminder }))
    .filter(isOpen);
  // The name is made before the filter, because isOpen looks at nothing else. It contains the
  // kind, so closing the mileage sheet of a policy does not hide its renewal sheet.
  const renewals = activePolicies.VEHICLE.filter(isDueForRenewal)
    .map((policy) => ({ name: nameOf('renewal', policy), policy }))
    .filter(isOpen);
  /** The lowest sheet darkens the screen for all of them. */
  const [lowest] = [...reminders, ...renewals];
  // The order of the spread above must match the order of rendering. With two reminders and a
  // renewal the shades are 0.1, 0 and 0, and once the first is closed the second gets 0.1.
  const shadeOf = (name: string) => (name === lowest?.name ? 0.1 : 0);

  return (
    <>
      {reminders.map(({ name, reminder }) => (
        <HomeSheet
          key={name}
          shade={shadeOf(name)}
          picture="mileage"
          action="Kilometre Bilgisi Paylaş"
          onAction={() => reportMileage(reminder)}
          onClose={() => close(name)}
        >
          <Text {...title}>Kilometre Bilginizi Paylaşarak</Text>
          <Text {...title}>Hemen Puan Kazanmaya Başlayın!</Text>
          <Text {...message}>
            Şimdi <Text typography="h3">{reminder.plate}</Text> plakalı aracınızın kilometre
            bilgisini paylaşarak puan kazanabilirsiniz!
          </Text>
        </HomeSheet>
      ))}
      {renewals.map(({ name, policy }) => (
        <HomeSheet
          key={name}
          shade={shadeOf(name)}
          picture="carRenewal"
          action="Teklifi İncele"
          onAction={() => openPolicyDetails(policy)}
          onClose={() => close(name)}
        >
          <Text {...title}>
            {plateOfPolicy(policy.assets)} plakalı aracınıza ait tarvo kasko poliçenizin süresi
            bitmek üzere
          </Text>
          <Text {...message}>Size özel yenileme teklifimiz var.</Text>
          <Text {...message}>İncelemek ister misiniz?</Text>
        </HomeSheet>
      ))}
    </>
  );
}

/**
 * Policy 1 with renewal number 0 becomes "mileage 1/0". The name serves as React key and as the
 * mark of a closed sheet, so it has to be the same in each render.
 */
const nameOf = (kind: string, { policyNumber, renewalNumber }: IPolicy | IKmNotificationEntry) =>
  `${kind} ${policyNumber}/${renewalNumber}`;

/**
 * Without as const the values would widen to string and no longer fit props that take certain
 * words.
 */
const title = { typography: 'h2', color: 'darkGreyBlue', center: true } as const;
const message = { typography: 'text14', color: 'darkGreyBlue', center: true } as const;

/**
 * The joined plate is for display and stays behind; the page gets the policy's numbers and the two
 * parts of the plate.
 */
function reportMileage({ plate, ...car }: IKmNotificationEntry) {
  push('TarvoCascoInsuranceStack', { screen: 'TarvoCascoMileage', params: car });
  fireBaseController().logEvents('share_km_info_click', {});
}
