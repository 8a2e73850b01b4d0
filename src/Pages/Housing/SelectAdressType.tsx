/*
 * Lets the customer pick the home to insure from known addresses, enter a new one or name it
 * through UavtCard. Picking a known address stores it and leads on, by a shorter way for
 * earthquake insurance than for a home, which is first checked for an existing proposal. Known
 * addresses and UavtCard share one marker of the latest choice, so a newer choice makes an answer
 * to an older one outdated.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../Components/Icon';
import { MissingPolicies } from '../../Components/MissingPolicies';
import { ScrollPageContainer } from '../../Components/PageContainer';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Prompt } from '../../Components/Prompt';
import { Text } from '../../Components/Text';
import { type Identifier, useProductIdentifier } from '../../Components/useIdentifier';
import { stillWanted } from '../../navigation/heard';
import { usePurchaseStep } from '../../Purchase/usePurchaseStep';
import {
  useBuyer,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  usePolicies,
} from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles, useColors } from '../../theme';
import { checkExistingProposal } from './existingProposal';
import type { HomeNavigation } from './homeNavigation';
import { getAddressesFromPolicies, type ISavedAddress } from './savedAddresses';
import { UavtCard } from './UavtCard';

/** Which home is to be insured: one that the insurer knows, or one that the customer names. */
export function SelectAdressType() {
  const area = useArea();
  const identify = useProductIdentifier();
  const navigation = useNavigation<HomeNavigation>();
  const isDask = useHousingAndDaskStore().insuranceType === 'DASK';
  const { activePolicies } = usePolicies();
  const { addresses, externalContactNumber } = useBuyer();
  const { setExternalContactNumber } = useDaskStore();
  /** Another record with each home that the customer names: a late answer for the last one shows by it. */
  const lastChoice = useRef({});

  usePurchaseStep('Adres Seçimi');
  // Copies the buyer's contact number to the earthquake store when the page opens, and again
  // whenever the number changes.
  useEffect(
    () => setExternalContactNumber(externalContactNumber),
    [externalContactNumber, setExternalContactNumber],
  );

  // A fresh object is equal to no earlier one, so even choosing the same home twice counts as two
  // choices. The check that is returned belongs to the choice just begun.
  const beginChoice = () => {
    lastChoice.current = {};
    return stillWanted(() => lastChoice.current);
  };

  const choose = ({ uavtCode, freeFormatAddress }: ISavedAddress) => {
    // The returned check is not needed here. The call matters because it outdates whatever
    // UavtCard may still be waiting for.
    beginChoice();
    const housing = useHousingStore.in(area);
    // The price of another home is that of another proposal.
    housing.setProposalNumberForRenewal('');
    // Earthquake insurance keeps its code in its own store but shares the address text with the
    // housing store. It goes on at once, without the check for a proposal.
    if (isDask) {
      useDaskStore.in(area).setUavtCode(uavtCode);
      housing.setAddress(freeFormatAddress);
      navigation.navigate('BuildingInfo');
      return;
    }
    // The code and address are stored only in the callback. If it is not called, the page stays
    // and the housing store keeps its former home, though the renewal's proposal number has
    // already been cleared.
    return checkExistingProposal(area, uavtCode, () => {
      housing.setUavtCodeForHousing(uavtCode);
      housing.setAddress(freeFormatAddress);
      navigation.navigate('HousingDetails');
    });
  };

  // The cards are keyed by address code, so the list must hold each code once. Their identifiers
  // count from 0: the first is registeredAddress:0.
  return (
    <ScrollPageContainer {...identify('scroll')} style={styles.page}>
      <Prompt>{isDask ? 'DASK' : 'Konut'} poliçesi oluşturmak istediğiniz adresi seçiniz.</Prompt>
      {getAddressesFromPolicies(activePolicies, addresses).map((address, index) => (
        <AddressCard
          key={address.uavtCode}
          identifier={identify(`registeredAddress:${index}`)}
          title="Kayıtlı Adresiniz"
          text={address.freeFormatAddress}
          onPress={() => choose(address)}
        />
      ))}
      <MissingPolicies />
      <AddressCard
        identifier={identify('newAddressInfo')}
        title="Yeni adres girişi yapmak istiyorum"
        onPress={() => navigation.navigate('AddressInfo')}
      />
      <UavtCard beginChoice={beginChoice} />
    </ScrollPageContainer>
  );
}

/**
 * The text is optional, as the card for a new address has a title alone.
 */
interface AddressCardProps {
  identifier: Identifier;
  title: string;
  text?: string;
  onPress: () => unknown;
}

function AddressCard({ identifier, title, text, onPress }: AddressCardProps) {
  const { primary } = useColors();
  return (
    <PressableOpacity {...identifier} onPress={onPress} style={styles.card}>
      <View style={styles.texts}>
        <Text typography="h3" color="darkGreyBlue">
          {title}
        </Text>
        {text && <Text color="blueGrey">{text}</Text>}
      </View>
      <Icon name="Arrow-1-Right" size={20} color={primary} strokeWidth={12} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingTop: 8 },
  card: { ...CommonStyles.card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 8 },
});
