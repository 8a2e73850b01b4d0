import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { type IContactInfo, useTempTravelStore } from '../../stores';
import { useColors } from '../../theme';
import { TravellerCard } from './TravellerCard';

/** Somebody who travels with the customer, with a button that takes him off the list. */
export function GuestCard({ guest }: { guest: IContactInfo }) {
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const { travellerList, setTravellerList } = useTempTravelStore();
  const others = travellerList.filter(({ tckn }) => tckn !== guest.tckn);
  return (
    <TravellerCard
      traveller={guest}
      toggle={
        <PressableOpacity
          {...identify('removeTraveller', travellerList.indexOf(guest))}
          hitSlop={12}
          onPress={() => setTravellerList(others)}
        >
          <Icon name="Trash" size={24} color={primary} strokeWidth={10} label="Yolcuyu çıkar" />
        </PressableOpacity>
      }
    />
  );
}
