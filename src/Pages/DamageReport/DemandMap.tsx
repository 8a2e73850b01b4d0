/*
 * Looks for the customer's position and its address, shows both, and hands them on to AddFile with
 * the request it was given. A search starts when the page is mounted and can be repeated after a
 * miss. It runs against a time limit, and the status text follows from two things: whether an
 * address is there, and whether a search is still running.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  CustomMapView,
  type IMapCenter,
  type MapHandle,
  type MapPoint,
} from '../../Components/CustomMapView';
import { FootButton } from '../../Components/FootButton';
import { Icon } from '../../Components/Icon';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { Text } from '../../Components/Text';
import { useOwnPlace } from '../../Components/useOwnPlace';
import type { DamageReportRoutes } from '../../navigation/routes/damageReport';
import { askForExactLocation } from '../../platform/location';
import { pause } from '../../platform/pause';
import { systemAlert } from '../../platform/systemAlert';
import { useColors } from '../../theme';

/** In milliseconds, for the position and its address. */
const LONGEST_WAIT = 30_000;

/**
 * Shown until a place is found. The deltas are degrees of the visible span, here about 41 by 29,
 * so the map shows a wide region and not a city.
 */
const istanbul: IMapCenter = {
  latitude: 41.038,
  longitude: 28.978,
  latitudeDelta: 41.038,
  longitudeDelta: 28.978,
};

/** Finds out where the customer and his vehicle are, for a service that comes to them. */
export function DemandMap({
  route: { params },
  navigation,
}: StackScreenProps<DamageReportRoutes, 'DemandMap'>) {
  const { primary } = useColors();
  const map = useRef<MapHandle>(null);
  // Starts as true, so that the first render, which comes before the effect, does not say that
  // nothing was found.
  const [isLooking, setIsLooking] = useState(true);
  const { position, address, look } = useOwnPlace({
    mayLook: askForExactLocation,
    // The customer may have left the page by the time the search fails. The alert would then
    // appear over another page.
    onMissed: () => {
      if (navigation.isFocused()) systemAlert('Uyarı', 'Lütfen konum izinlerinizi kontrol edin.');
    },
  });
  // A position alone is not enough: a place without an address counts as not found.
  const isFound = address !== '';

  const search = async () => {
    setIsLooking(true);
    // Whichever settles first ends the wait. When pause wins there is no place, so the map stays
    // where it is and the search counts as over.
    const place = await Promise.race([look(), pause(LONGEST_WAIT)]);
    if (place) map.current?.animateToRegion(streetsAround(place.position));
    setIsLooking(false);
  };
  // Lets the effect call the search without naming it as a dependency, so it runs on mounting and
  // not after every render.
  const begin = useEffectEvent(search);
  useEffect(() => {
    begin();
  }, []);

  // Adds the place to the request. A position of 38.4192345 and 27.1 becomes the text '38.4192345,
  // 27.1'. The request is spread first, so the address and coordinates found here win over any it
  // already had.
  const handleContinue = () => {
    if (!position) return;
    const { latitude, longitude } = position;
    navigation.navigate('AddFile', {
      ...params,
      address,
      coordinates: `${latitude}, ${longitude}`,
    });
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.place}>
        <Icon name="OptionalMarkerOne" size={24} color={primary} strokeWidth={10} />
        <Text color="darkGreyBlue" style={styles.text} role="status">
          {address || (isLooking ? 'Konumunuz aranıyor…' : 'Konumunuz bulunamadı.')}
        </Text>
        {!isLooking && !isFound && (
          <PressableOpacity onPress={search} hitSlop={12}>
            <Text typography="h3" color="primary">
              Tekrar Dene
            </Text>
          </PressableOpacity>
        )}
      </View>
      <CustomMapView
        customRef={map}
        center={position && isFound ? streetsAround(position) : istanbul}
        style={styles.map}
      />
      <FootButton
        isFixed
        innerText="Devam"
        disabled={isFound}
        isWaiting={isLooking}
        onPress={handleContinue}
      />
    </SafeAreaView>
  );
}

/**
 * A span of 0.005 degrees of latitude is a little more than 500 metres, close enough to tell
 * streets apart.
 */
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
});
