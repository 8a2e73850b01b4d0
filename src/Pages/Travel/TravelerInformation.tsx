/*
 * Shows the customer with his guests, and leads on to the journey or to adding a guest. What is
 * shown is worked out from the buyer and the stored list. Both buttons first write that result to
 * the store and then navigate, while a guest card removes its guest from the store directly.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import type { TravelRoutes } from '../../navigation/routes/travel';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { useBuyer, useTempTravelStore } from '../../stores';
import { GuestCard } from './GuestCard';
import { Heading } from './Heading';
import { TravellerCard } from './TravellerCard';
import { generateIContactInfo } from './travellers';

/** The customer travels. He can take others along. */
export function TravelerInformation({
  navigation,
}: StackScreenProps<TravelRoutes, 'TravelerInformation'>) {
  const identify = useProductIdentifier();
  const { travellerList, setTravellerList } = useTempTravelStore();
  // Built anew from the buyer on each render, so changed contact details replace the stored ones
  // at the next save.
  const customer = generateIContactInfo(useBuyer());
  // Another person may have identified himself on the first step since the guests were added.
  const guests = travellerList[0]?.tckn === customer.tckn ? travellerList.slice(1) : [];

  // The customer has to come first, because the check above recognises the list by its first
  // entry. From a stored [A, G], buyer A gets guest G and saves [A, G], while buyer B gets no
  // guests and saves [B].
  const saveContactToTravellerList = () => setTravellerList([customer, ...guests]);

  return (
    <PurchaseStep
      step="Yolcu Bilgileri"
      control="continue"
      onContinue={() => {
        // Needed without guests too: the request for proposals takes its travellers from the
        // store, the customer included.
        saveContactToTravellerList();
        navigation.navigate('DateAndCountry');
      }}
    >
      <Heading text="Seyahat Edecek Kişi Bilgileri" />
      <TravellerCard traveller={customer} />
      {guests.map((guest) => (
        <GuestCard key={guest.tckn} guest={guest} />
      ))}
      <PressableOpacity
        {...identify('addNewTraveler')}
        onPress={() => {
          // A new guest is appended to the stored list. Were the customer not there yet, the guest
          // would stand first and be dropped on return.
          saveContactToTravellerList();
          navigation.navigate('AddTraveller');
        }}
        style={styles.add}
      >
        <Text typography="h3" color="primary">
          + Yeni Yolcu Ekle
        </Text>
      </PressableOpacity>
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({ add: { alignSelf: 'center', marginTop: 12, padding: 12 } });
