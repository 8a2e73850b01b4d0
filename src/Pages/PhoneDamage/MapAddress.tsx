import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CustomMapView, MapMarker, type MapPoint } from '../../Components/CustomMapView';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { handleLocationFlow } from '../../controllers/location';
import type { DamageOperationsRoutes } from '../../navigation/routes/damageOperations';
import { currentPosition } from '../../platform/location';
import { systemAlert } from '../../platform/systemAlert';
import { getAddressDetailsFromLocation } from '../../services/places';
import { useDamagePhoneStore } from '../../stores';
import { useColors } from '../../theme';
import { type Address, AddressWindow } from './AddressWindow';

const NOT_FOUND = 'Konumunuz bulunamadı. Adresinizi kendiniz girebilirsiniz.';

/** A new address for the repaired phone: where the customer is, or what he writes. */
export function MapAddress({ navigation }: StackScreenProps<DamageOperationsRoutes, 'MapAddress'>) {
  const { primary, navyBlue } = useColors();
  const [isEditing, setIsEditing] = useState(false);
  const [address, setAddress] = useState<Address>({ city: '', county: '', address: '' });
  const { position, nearest } = useOwnAddress(setAddress);

  const save = () => {
    const { outOfIstanbul } = useDamagePhoneStore.getState();
    useDamagePhoneStore.setState(address);
    navigation.navigate('PhoneDamageStack', {
      screen: outOfIstanbul ? 'ExtraInfo' : 'DeliveryDate',
    });
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.band}>
        <Icon name="Location" size={30} color={primary} strokeWidth={10} />
        <Text color="darkGreyBlue" style={styles.address}>
          {nearest}
        </Text>
        <PressableOpacity
          aria-label="Adres Bilgileri"
          hitSlop={12}
          onPress={() => setIsEditing(true)}
        >
          <Icon name="Bookmark" size={30} color={navyBlue} strokeWidth={10} />
        </PressableOpacity>
      </View>
      <View style={styles.map}>
        {position && (
          <CustomMapView
            center={{ ...position, latitudeDelta: 0.0922, longitudeDelta: 0.0421 }}
            style={styles.map}
          >
            <MapMarker coordinate={position}>
              <Icon name="Location" size={30} color={primary} strokeWidth={10} />
            </MapMarker>
          </CustomMapView>
        )}
      </View>
      <RadiusButton innerText="Adresi Kaydet" disabled onPress={save} style={styles.save} />
      <AddressWindow
        isOpen={isEditing}
        address={address}
        onChange={setAddress}
        onClose={() => setIsEditing(false)}
      />
    </SafeAreaView>
  );
}

/** Asks once where the customer is, and for the address of that place. */
function useOwnAddress(tell: (address: Address) => void) {
  const [position, setPosition] = useState<MapPoint>();
  const [nearest, setNearest] = useState('');
  const fill = useEffectEvent(tell);

  useEffect(() => {
    let isHere = true;
    const find = async () => {
      if (!(await handleLocationFlow())) return;
      const place = await currentPosition({ timeout: 20_000, maximumAge: 1000 });
      setPosition(place);
      const [first] = await getAddressDetailsFromLocation({
        lat: place.latitude,
        lng: place.longitude,
      }).catch(() => []);
      if (!first || !isHere) return;
      setNearest(first.formattedAddress);
      const { adminArea: city, locality: county, formattedAddress: address } = first;
      if (city) fill({ city, county, address });
    };
    find().catch(() => isHere && systemAlert('Hata', NOT_FOUND));
    return () => {
      isHere = false;
    };
  }, []);

  return { position, nearest };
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
  save: { marginVertical: 16 },
});
