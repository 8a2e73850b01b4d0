import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  CustomMapView,
  type IMapCenter,
  type MapHandle,
  MapMarker,
  type MapPoint,
} from '../../../Components/CustomMapView';
import { Icon } from '../../../Components/Icon';
import { Picture } from '../../../Components/Picture';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { useReading } from '../../../Components/useReading';
import { logInPurchase, logPurchaseStep } from '../../../controllers/purchaseLog';
import type { HealthRoutes } from '../../../navigation/routes/health';
import { askForAgentRules } from '../../../Purchase/agentRules';
import { DIGITAL_AGENCY } from '../../../services/agency';
import type { IHealthInstitution } from '../../../services/health';
import { useAgency, useHealth } from '../../../stores';
import { useColors } from '../../../theme';
import { AddressSelectionModal, type HospitalSearch } from './AddressSelectionModal';
import { InstitutionsSheet } from './InstitutionsSheet';
import { type Area, findInstitutions, networks, placeOf } from './institutions';
import { Segment } from './Segment';
import { type Town, TownFields } from './TownFields';
import { useOwnPlace } from './useOwnPlace';

/** Which hospitals the policy opens. The customer can look where they are, but chooses none of them. */
export function ContractedInstitutions({
  navigation,
}: StackScreenProps<HealthRoutes, 'ContractedInstitutions'>) {
  const identify = useProductIdentifier();
  const { primary } = useColors();
  const [network, setNetwork] = useState<(typeof networks)[number]>(networks[0]);
  const [search, setSearch] = useState<HospitalSearch>({ city: '', district: '', radius: 10 });
  const [area, setArea] = useState<Area>();
  const [isFiltering, setIsFiltering] = useState(false);
  const [rise] = useState(() => new Animated.Value(0));
  const map = useRef<MapHandle>(null);

  const lookAround = (around: MapPoint) => {
    setArea({ around, distance: search.radius });
    // The customer may have moved it to another town.
    map.current?.animateToRegion(regionAround(around, search.radius));
  };
  const { isAllowed, position, address } = useOwnPlace(lookAround);
  const institutions = useReading(
    () => findInstitutions(area, network.code),
    JSON.stringify([area, network.code]),
  );

  useEffect(() => logPurchaseStep('Anlaşmalı Kurumlar'), []);

  const changeNetwork = (index: number) => {
    setNetwork(networks[index] ?? networks[0]);
    if (isAllowed && position) lookAround(position);
  };

  const changeSearch = (search: HospitalSearch) => {
    setSearch(search);
    const town = townIn(search);
    if (town) setArea(town);
  };

  const findHospitals = () => {
    const town = townIn(search);
    if (town) setArea(town);
    else if (position) lookAround(position);
    else return;
    setIsFiltering(false);
  };

  const showOnMap = (institution: IHealthInstitution) => {
    const center = placeOf(institution);
    if (center) map.current?.animateCamera({ center, zoom: CLOSE });
  };

  const handleNavigation = async () => {
    logInPurchase('network_selection', { network: network.analytics });
    const { healthRequest, setHealthRequest } = useHealth.getState();
    setHealthRequest({ ...healthRequest, networkCode: network.code });
    const agentRules = await askForAgentRules({ proposalType: 'NEW' });
    if (!navigation.isFocused()) return;
    if (agentRules) return navigation.navigate('ChooseHealthAgencyNew', { agentRules });
    useAgency.getState().setSelectedAgency(DIGITAL_AGENCY);
    navigation.navigate('HealthPacketOffers');
  };

  const segment = (
    <Segment
      {...identify('networkSegments')}
      segments={networks.map(({ label }) => label)}
      index={networks.indexOf(network)}
      onIndexChange={changeNetwork}
    />
  );

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.room}>
        {isAllowed ? (
          <>
            <View style={styles.address}>
              <Icon name="Location" size={24} color={primary} strokeWidth={10} />
              <Text color="darkGreyBlue" numberOfLines={2} style={styles.room}>
                {address || '-'}
              </Text>
              <PressableOpacity
                {...identify('openAddressSelectionModal')}
                hitSlop={12}
                onPress={() => setIsFiltering(true)}
              >
                <Icon name="Filters" size={24} color={primary} strokeWidth={10} />
              </PressableOpacity>
            </View>
            <View style={styles.room}>
              <Animated.View style={[styles.room, { opacity: opacityAt(rise) }]}>
                <CustomMapView
                  {...identify('hospitalMap')}
                  customRef={map}
                  center={regionAround(position, search.radius)}
                  radius={position && search.radius}
                  style={styles.room}
                >
                  {institutions.answer?.map((institution, index) => {
                    const coordinate = placeOf(institution);
                    return (
                      coordinate && (
                        <MapMarker
                          key={institution.organizationId}
                          {...identify('hospitalMarker', index)}
                          coordinate={coordinate}
                          title={institution.organizationName}
                          pinColor={primary}
                          onPress={() => showOnMap(institution)}
                        />
                      )
                    );
                  })}
                </CustomMapView>
              </Animated.View>
              <View style={styles.onMap}>{segment}</View>
            </View>
          </>
        ) : (
          <View style={styles.withoutMap}>
            {segment}
            <TownFields
              town={search}
              onChange={(town) => changeSearch({ ...search, ...town })}
              controls={{ city: 'city', district: 'district' }}
            />
            <Picture group="TheNearest" name="anlasmaliKurumlar" style={styles.picture} />
          </View>
        )}
        <InstitutionsSheet
          institutions={institutions}
          area={area}
          networkName={network.label}
          position={position}
          onChoose={showOnMap}
          rise={rise}
        />
      </View>
      <View style={styles.bar}>
        <RadiusButton
          {...identify('continueButton')}
          innerText="Devam"
          disabled
          onPress={handleNavigation}
        />
      </View>
      <AddressSelectionModal
        visible={isFiltering}
        closeModal={() => setIsFiltering(false)}
        searchHospital={search}
        setSearchHospital={changeSearch}
        findHospitals={findHospitals}
      />
    </SafeAreaView>
  );
}

const townIn = ({ city, district }: Town): Area | undefined =>
  city && district ? { cityName: city, countyName: district } : undefined;

/** Of the map, when it shows one institution. */
const CLOSE = 15;

const turkey: IMapCenter = { latitude: 39, longitude: 35, latitudeDelta: 8, longitudeDelta: 20 };

const KILOMETRES_PER_DEGREE = 111;

/** The circle in which institutions are looked for, with some room around it. */
function regionAround(position: MapPoint | undefined, radius: number): IMapCenter {
  if (!position) return turkey;
  const delta = (2.4 * radius) / KILOMETRES_PER_DEGREE;
  return { ...position, latitudeDelta: delta, longitudeDelta: delta };
}

/** Behind the raised list the map steps back. */
const opacityAt = (rise: Animated.Value) =>
  rise.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [0, 1, Platform.OS === 'android' ? 0.85 : 0.25],
    extrapolate: 'clamp',
  });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  room: { flex: 1 },
  address: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 24,
  },
  onMap: { position: 'absolute', top: 12, left: 0, right: 0, pointerEvents: 'box-none' },
  withoutMap: { paddingTop: 12, paddingHorizontal: 24 },
  picture: { alignSelf: 'center', marginTop: 32 },
  bar: { paddingVertical: 12, backgroundColor: 'white' },
});
