import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  CustomMapView,
  type IMapCenter,
  type MapHandle,
  type MapPoint,
} from '../../Components/CustomMapView';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import type { DamageReportRoutes } from '../../navigation/routes/damageReport';
import { askForLocation, currentPosition } from '../../platform/location';
import { pause } from '../../platform/pause';
import { systemAlert } from '../../platform/systemAlert';
import { getAddressDetailsFromLocation } from '../../services/places';
import { useColors } from '../../theme';

/** In milliseconds, for the position and then for its address. */
const LONGEST_WAIT = 15_000;

const istanbul: IMapCenter = {
  latitude: 41.038,
  longitude: 28.978,
  latitudeDelta: 41.038,
  longitudeDelta: 28.978,
};

interface VehiclePlace {
  position: MapPoint;
  address: string;
}

/** Finds out where the customer and his vehicle are, for a service that comes to them. */
export function DemandMap({
  route: { params },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'DemandMap'>) {
  const { primary } = useColors();
  const map = useRef<MapHandle>(null);
  const [isLooking, setIsLooking] = useState(true);
  const [place, setPlace] = useState<VehiclePlace>();

  const look = async () => {
    setIsLooking(true);
    const position = await ownPosition();
    if (!position && navigation.isFocused()) {
      systemAlert('Uyarı', 'Lütfen konum izinlerinizi kontrol edin.');
    }
    const address = position && (await addressOf(position));
    if (position && address) {
      setPlace({ position, address });
      map.current?.animateToRegion(streetsAround(position));
    }
    setIsLooking(false);
  };
  const begin = useEffectEvent(look);
  useEffect(() => {
    begin();
  }, []);

  const handleContinue = () => {
    if (!place) return;
    const { latitude, longitude } = place.position;
    navigation.navigate('AddFile', {
      ...params,
      address: place.address,
      coordinates: `${latitude}, ${longitude}`,
    });
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.place}>
        <Icon name="OptionalMarkerOne" size={24} color={primary} strokeWidth={10} />
        <Text color="darkGreyBlue" style={styles.text} role="status">
          {place?.address ?? (isLooking ? 'Konumunuz aranıyor…' : 'Konumunuz bulunamadı.')}
        </Text>
        {isLooking && <ActivityIndicator />}
        {!isLooking && !place && (
          <PressableOpacity onPress={look} hitSlop={12}>
            <Text typography="h3" color="primary">
              Tekrar Dene
            </Text>
          </PressableOpacity>
        )}
      </View>
      <CustomMapView
        customRef={map}
        center={place ? streetsAround(place.position) : istanbul}
        style={styles.map}
      />
      <RadiusButton
        innerText="Devam"
        disabled={place !== undefined}
        buttonActivity={isLooking}
        onPress={handleContinue}
        style={styles.continue}
      />
    </SafeAreaView>
  );
}

/** The exact one: a rough position would send the tow truck to the wrong street. */
async function ownPosition(): Promise<MapPoint | undefined> {
  try {
    if ((await askForLocation()) !== 'granted') return undefined;
    return await currentPosition({ timeout: LONGEST_WAIT });
  } catch {
    return undefined;
  }
}

async function addressOf({ latitude: lat, longitude: lng }: MapPoint): Promise<string | undefined> {
  const lookUp = getAddressDetailsFromLocation({ lat, lng }).catch(() => undefined);
  const found = await Promise.race([lookUp, pause(LONGEST_WAIT)]);
  return found?.[0]?.formattedAddress;
}

const streetsAround = (position: MapPoint): IMapCenter => ({
  ...position,
  latitudeDelta: 0.005,
  longitudeDelta: 0.005,
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 24,
  },
  text: { flex: 1 },
  map: { flex: 1 },
  continue: { marginVertical: 16 },
});
