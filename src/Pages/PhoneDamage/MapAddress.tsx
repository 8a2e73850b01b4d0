/*
 * Finds the customer's place, shows it on a map and fills an address form from it. The lookup
 * starts once on opening and may end without a result; the bookmark opens `AddressWindow` on the
 * same form, so that he can write the address himself. Whichever way the form was filled, `save`
 * stores its values and picks the next page by the way of delivery chosen before.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CustomMapView, MapMarker, turkey } from '../../Components/CustomMapView';
import { FootButton } from '../../Components/FootButton';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useForm } from '../../Components/useForm';
import { useOwnPlace } from '../../Components/useOwnPlace';
import { handleLocationFlow } from '../../controllers/location';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { askForExactLocation } from '../../platform/location';
import { systemAlert } from '../../platform/systemAlert';
import { useDamagePhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { useColors } from '../../theme';
import { AddressWindow, TITLE } from './AddressWindow';
import type { ReturnAddress } from './ReturnAddressFields';

const NOT_FOUND = 'Konumunuz bulunamadı. Adresinizi kendiniz girebilirsiniz.';

/** A new address for the repaired phone: where the customer is, or what he writes. */
export function MapAddress({ navigation }: StackScreenProps<DamageOperationsRoutes, 'MapAddress'>) {
  const area = useArea();
  const { primary, navyBlue } = useColors();
  const [isEditing, setIsEditing] = useState(false);
  // There are no rules here, so the form by itself never calls an address incomplete;
  // `InfoSummary` checks for missing parts later.
  const home = useForm<ReturnAddress>({}, () => ({ city: '', county: '', address: '' }));
  // A lookup takes time, and the customer may have gone on meanwhile. The focus check keeps a late
  // failure from raising an alert over another page.
  const tellMissed = () => {
    if (navigation.isFocused()) systemAlert('Hata', NOT_FOUND);
  };
  // `mayLook` asks in two steps: first for the location at all, then for the exact one. A refusal
  // of the second is told here, because a rough place gives no usable address. `onMissed` speaks
  // only if looking was allowed; otherwise the customer has already been told and would get a
  // second alert.
  const {
    position,
    address: nearest,
    look,
  } = useOwnPlace({
    mayLook: async () => {
      // Of a refusal, `handleLocationFlow` tells the customer by itself.
      if (!(await handleLocationFlow())) return false;
      const isExact = await askForExactLocation();
      if (!isExact) tellMissed();
      return isExact;
    },
    request: { timeout: 20_000, maximumAge: 1000 },
    onMissed: (isAllowed) => {
      if (isAllowed) tellMissed();
    },
  });
  // An effect event sees the values of the latest render without being a dependency, so the effect
  // below can keep its empty list and look only once.
  const begin = useEffectEvent(async () => {
    const place = await look();
    // Without a province the form stays as it is, even if other parts of the place are known.
    if (!place?.adminArea) return;
    // The province becomes the city and the locality the county, as the form and the store name
    // them.
    const { adminArea: city, locality: county, formattedAddress: address } = place;
    home.set({ city, county, address });
  });
  useEffect(() => {
    begin();
  }, []);

  // The way of delivery is read from the store at the moment of the press. For a parcel,
  // `outOfIstanbul` is true and `ExtraInfo` comes next, skipping the date; for the courier it is
  // `DeliveryDate`.
  const save = () => {
    const { outOfIstanbul } = useDamagePhoneStore.in(area);
    useDamagePhoneStore.setIn(area, home.values);
    navigation.navigate('PhoneDamageStack', {
      screen: outOfIstanbul ? 'ExtraInfo' : 'DeliveryDate',
    });
  };

  // The band prefers the form's address, then the nearest one found, then the bare title. `||` is
  // needed because an untouched form holds an empty string, which `??` would let through. Until
  // there is a position, the map shows the whole country without a marker.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.band}>
        <Icon name="Location" size={30} color={primary} strokeWidth={10} />
        <Text color="darkGreyBlue" style={styles.address}>
          {home.values.address || nearest || TITLE}
        </Text>
        <PressableOpacity aria-label={TITLE} hitSlop={12} onPress={() => setIsEditing(true)}>
          <Icon name="Bookmark" size={30} color={navyBlue} strokeWidth={10} />
        </PressableOpacity>
      </View>
      <CustomMapView
        center={position ? { ...position, latitudeDelta: 0.0922, longitudeDelta: 0.0421 } : turkey}
        style={styles.map}
      >
        {position && (
          <MapMarker coordinate={position}>
            <Icon name="Location" size={30} color={primary} strokeWidth={10} />
          </MapMarker>
        )}
      </CustomMapView>
      <FootButton isFixed innerText="Adresi Kaydet" disabled onPress={save} />
      <AddressWindow isOpen={isEditing} form={home} onClose={() => setIsEditing(false)} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingVertical: 12,
    paddingHorizontal: 24,
    backgroundColor: 'rgb(244, 251, 255)',
  },
  address: { flex: 1 },
  map: { flex: 1 },
});
