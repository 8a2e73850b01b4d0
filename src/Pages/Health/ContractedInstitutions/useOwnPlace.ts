import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import type { MapPoint } from '../../../Components/CustomMapView';
import { handleLocationFlow } from '../../../controllers/location';
import { currentPosition } from '../../../platform/location';
import { getAddressDetailsFromLocation } from '../../../services/places';

/** In milliseconds. */
const LONGEST_WAIT = 15_000;

interface OwnPlace {
  /** The app may know where the customer is, even if it has not found out yet. */
  isAllowed: boolean;
  position?: MapPoint;
  address: string;
}

/** Where the customer is. It is asked anew each time that he comes to the screen. */
export function useOwnPlace(onFound: (position: MapPoint) => void): OwnPlace {
  const [place, setPlace] = useState<OwnPlace>({ isAllowed: false, address: '' });
  const learn = (found: Partial<OwnPlace>) => setPlace((known) => ({ ...known, ...found }));

  const look = useEffectEvent(async () => {
    const isAllowed = await handleLocationFlow();
    learn({ isAllowed });
    if (!isAllowed) return;
    try {
      const position = await currentPosition({ timeout: LONGEST_WAIT });
      learn({ position });
      onFound(position);
      const { latitude: lat, longitude: lng } = position;
      const [nearest] = await getAddressDetailsFromLocation({ lat, lng });
      if (nearest) learn({ address: nearest.formattedAddress });
    } catch {
      // He can still look for a town.
    }
  });
  useFocusEffect(
    useCallback(() => {
      look();
    }, []),
  );
  return place;
}
