/*
 * Puts a bin button in the toggle slot of a traveller card. A press removes the guest from the
 * stored list by his tckn, and the screens that read the list through the store hook follow.
 */
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { type IContactInfo, useTempTravelStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { TravellerCard } from './TravellerCard';
import { removeFromTravellerList } from './travellers';

/** Somebody who travels with the customer, with a button that takes him off the list. */
export function GuestCard({ guest }: { guest: IContactInfo }) {
  const area = useArea();
  const identify = useProductIdentifier();
  const { primary } = useColors();
  // The position tells the buttons of several guests apart. indexOf compares references, so the
  // guest has to be the very object in the list: a copy would give -1. With the customer at 0, the
  // first guest gets 1.
  const { travellerList } = useTempTravelStore();
  return (
    <TravellerCard
      traveller={guest}
      toggle={
        <PressableOpacity
          {...identify('removeTraveller', travellerList.indexOf(guest))}
          hitSlop={12}
          onPress={() => removeFromTravellerList(area, guest)}
        >
          <Icon name="Trash" size={24} color={primary} strokeWidth={10} label="Yolcuyu çıkar" />
        </PressableOpacity>
      }
    />
  );
}
