import { useEffect, useEffectEvent } from 'react';
import { useOwnPlace } from '../../Components/useOwnPlace';
import { askForRoughLocation } from '../../platform/roughLocation';

/** Where the customer is when he opens the map. A rough position will do. */
export function useStartingPlace(onMissed = () => {}) {
  const miss = useEffectEvent(onMissed);
  const { look, ...place } = useOwnPlace({ mayLook, onMissed: () => miss() });
  const begin = useEffectEvent(look);
  useEffect(() => {
    begin();
  }, []);
  return place;
}

/** Whatever he allows, the phone then tells what it may. */
const mayLook = async () => {
  await askForRoughLocation();
  return true;
};
