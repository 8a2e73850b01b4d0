import { useState } from 'react';
import { currentPosition, type PositionRequest } from '../platform/location';
import { getAddressDetailsFromLocation } from '../services/places';
import type { MapPoint } from './CustomMapView';

export interface OwnPlace {
  /** The app may know where the customer is, even if it has not found out yet. */
  isAllowed: boolean;
  isLooking: boolean;
  position?: MapPoint;
  /** Empty as long as it is not known. */
  address: string;
}

interface Search {
  /** Asks the customer, where that is necessary. */
  mayLook: () => Promise<boolean>;
  request?: PositionRequest;
  onFound?: (position: MapPoint) => void;
  /** Told when the customer's phone cannot tell where he is, or he has not allowed it. */
  onMissed?: (isAllowed: boolean) => void;
}

/** Where the customer is. Each call of `look` finds it out anew, and ends with the address there. */
export function useOwnPlace({ mayLook, request = { timeout: 15_000 }, onFound, onMissed }: Search) {
  const [place, setPlace] = useState<OwnPlace>({
    isAllowed: false,
    isLooking: false,
    address: '',
  });
  const learn = (found: Partial<OwnPlace>) => setPlace((known) => ({ ...known, ...found }));

  const find = async () => {
    const isAllowed = await mayLook().catch(() => false);
    learn({ isAllowed });
    const position = isAllowed ? await currentPosition(request).catch(() => undefined) : undefined;
    if (!position) {
      onMissed?.(isAllowed);
      return undefined;
    }
    learn({ position });
    onFound?.(position);
    const { latitude: lat, longitude: lng } = position;
    const [nearest] = await getAddressDetailsFromLocation({ lat, lng }).catch(() => []);
    if (!nearest) return undefined;
    learn({ address: nearest.formattedAddress });
    return { ...nearest, position };
  };
  const look = async () => {
    learn({ isLooking: true });
    const found = await find();
    learn({ isLooking: false });
    return found;
  };
  return { ...place, look };
}
