/*
 * Shows which hospitals a network covers, around the customer or in a town that he names. The
 * chosen network and the search area together determine one reading, whose result feeds both the
 * map and the sheet. Where location is allowed, the page shows the map and a dialog for the town;
 * otherwise the town fields stand on the page itself. What is typed and what is searched for are
 * separate states, so an unfinished town does not disturb the results.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { MapPoint } from '../../../Components/CustomMapView';
import { FootButton } from '../../../Components/FootButton';
import { Picture } from '../../../Components/Picture';
import { PlaceBand } from '../../../Components/PlaceBand';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { useOwnPlace } from '../../../Components/useOwnPlace';
import { useReading } from '../../../Components/useReading';
import { handleLocationFlow } from '../../../controllers/location';
import { logInPurchase } from '../../../controllers/purchaseLog';
import type { HealthRoutes } from '../../../navigation/routes/health';
import { askForAgentRules } from '../../../Purchase/agentRules';
import { usePurchaseStep } from '../../../Purchase/usePurchaseStep';
import { Entrance } from '../../../platform/entrance';
import { DIGITAL_AGENCY } from '../../../services/agency';
import { useAgency, useHealth } from '../../../stores';
import { useArea } from '../../../stores/areas';
import { AddressSelectionModal, type HospitalSearch } from './AddressSelectionModal';
import { InstitutionsMap, type InstitutionsMapMotion } from './InstitutionsMap';
import { InstitutionsSheet } from './InstitutionsSheet';
import { type InstitutionTown, InstitutionTownFields } from './InstitutionTownFields';
import { findInstitutions, networks, type SearchArea } from './institutions';
import { Segment } from './Segment';

/** Which hospitals the policy opens. The customer can look where they are, but chooses none of them. */
export function ContractedInstitutions({
  navigation,
}: StackScreenProps<HealthRoutes, 'ContractedInstitutions'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // Holds the very entry of networks and not a copy, because indexOf finds the chosen segment by
  // identity.
  const [network, setNetwork] = useState<(typeof networks)[number]>(networks[0]);
  // What the customer has entered so far. It becomes a searchArea only once it names a full town
  // or the circle is searched.
  const [search, setSearch] = useState<HospitalSearch>({ city: '', district: '', radius: 10 });
  // The last search of either kind. While it is undefined, findInstitutions answers with an empty
  // list and sends no request.
  const [searchArea, setSearchArea] = useState<SearchArea>();
  const [isFiltering, setIsFiltering] = useState(false);
  // Created once and kept, since the sheet and the map must hold the same value for the map to
  // fade as the sheet rises.
  const [rise] = useState(() => new Animated.Value(0));
  const map = useRef<InstitutionsMapMotion>(null);

  // Searches the circle and moves the map to it. While no map is mounted the ref is null, and only
  // the search area changes.
  const lookAround = (around: MapPoint) => {
    setSearchArea({ around, distance: search.radius });
    map.current?.showAround(around);
  };
  const { look, ...place } = useOwnPlace({ mayLook: handleLocationFlow, onFound: lookAround });
  const { isAllowed, position } = place;
  // Gives the focus callback the look of the latest render, although its dependency list is empty.
  const lookAgain = useEffectEvent(look);
  useFocusEffect(
    useCallback(() => {
      // The braces keep the result of the call from being returned, as useFocusEffect would take
      // it for a cleanup function.
      lookAgain();
    }, []),
  );
  // Serialized, two equal searches give the same key even though setSearchArea gets a new object
  // each time. Another town, position, radius or network gives a different one.
  const institutions = useReading(
    () => findInstitutions(searchArea, network.code),
    JSON.stringify([searchArea, network.code]),
  );

  usePurchaseStep('Anlaşmalı Kurumlar');

  // Where the position is known, a change of network also returns to the circle around the
  // customer and gives up a town searched before. Without location the town stays and is searched
  // in the new network.
  const changeNetwork = (index: number) => {
    // An index outside the list falls back to the first network.
    setNetwork(networks[index] ?? networks[0]);
    if (isAllowed && position) lookAround(position);
  };

  // Searches as soon as both city and county are there. With the city alone the former results
  // stay. The parameter is used and not the state of the same name, which is updated only with the
  // next render.
  const changeSearch = (search: HospitalSearch) => {
    setSearch(search);
    const town = townIn(search);
    if (town) setSearchArea(town);
  };

  // A full town goes before the position. With neither of them nothing is searched and the dialog
  // stays open.
  const findHospitals = () => {
    const town = townIn(search);
    if (town) setSearchArea(town);
    else if (position) lookAround(position);
    else return;
    setIsFiltering(false);
  };

  const handleNavigation = async () => {
    logInPurchase(area, 'network_selection', { network: network.analytics });
    // The network code is stored before the agent rules are asked for, so it is kept even if the
    // customer goes no further. The spread preserves what the request already holds.
    const { healthRequest, setHealthRequest } = useHealth.in(area);
    setHealthRequest({ ...healthRequest, networkCode: network.code });
    const agentRules = await askForAgentRules(area, { proposalType: 'NEW' });
    if (!agentRules) return;
    if (agentRules.showAgentScreen) {
      return navigation.navigate('ChooseHealthAgencyNew', { agentRules });
    }
    // No agency is chosen on a screen in this case, so the digital one is set before the offers
    // open.
    useAgency.in(area).setSelectedAgency(DIGITAL_AGENCY);
    navigation.navigate('HealthPacketOffers');
  };

  // One element for both layouts: it lies over the map, or above the town fields where there is no
  // map.
  const segment = (
    <Segment
      {...identify('networkSegments')}
      segments={networks.map(({ label }) => label)}
      index={networks.indexOf(network)}
      onIndexChange={changeNetwork}
    />
  );

  // The town fields know nothing of the radius, so their town is spread over the present search to
  // keep it. Choosing an institution goes through the map ref and has no effect on a page without
  // a map.
  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <View style={styles.room}>
        {isAllowed ? (
          <>
            <PlaceBand
              place={place}
              town={search.district}
              onFilter={() => setIsFiltering(true)}
              identifier={identify('openAddressSelectionModal')}
            />
            <View style={styles.room}>
              <InstitutionsMap
                ref={map}
                institutions={institutions.answer}
                position={position}
                radius={search.radius}
                rise={rise}
              />
              <View style={styles.onMap}>{segment}</View>
            </View>
          </>
        ) : (
          // Not before it is known that the map will not take its place.
          <Entrance from={{}} delay={300} style={styles.withoutMap}>
            {segment}
            <InstitutionTownFields
              town={search}
              onChange={(town) => changeSearch({ ...search, ...town })}
              controls={{ city: 'city', district: 'district' }}
            />
            <Picture group="TheNearest" name="anlasmaliKurumlar" style={styles.picture} />
          </Entrance>
        )}
        <InstitutionsSheet
          institutions={institutions}
          area={searchArea}
          networkName={network.label}
          position={position}
          onChoose={(institution) => map.current?.show(institution)}
          rise={rise}
        />
      </View>
      <View style={styles.bar}>
        <FootButton
          {...identify('continueButton')}
          isFixed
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

/**
 * Both parts are needed: a city with an empty district gives undefined. The key cityName is also
 * what marks the result as a town and not a circle.
 */
const townIn = ({ city, district }: InstitutionTown): SearchArea | undefined =>
  city && district ? { cityName: city, countyName: district } : undefined;

/**
 * The onMap layer spans the whole width, and box-none lets touches beside the segment through to
 * the map.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  room: { flex: 1 },
  onMap: { position: 'absolute', top: 12, left: 0, right: 0, pointerEvents: 'box-none' },
  withoutMap: { paddingTop: 12, paddingHorizontal: 24 },
  picture: { alignSelf: 'center', marginTop: 32 },
  bar: { backgroundColor: 'white' },
});
