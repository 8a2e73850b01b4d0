import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  CustomMapView,
  type MapHandle,
  MapMarker,
  type MapPoint,
  turkey,
} from '../../Components/CustomMapView';
import { PlaceBand } from '../../Components/PlaceBand';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useIdentifier } from '../../Components/useIdentifier';
import { useOwnPlace } from '../../Components/useOwnPlace';
import { useReading } from '../../Components/useReading';
import { LoadingController } from '../../controllers/overlayControllers';
import { askForLocation } from '../../platform/location';
import { Sheet, SheetList, type SheetListMotion, type SheetMotion } from '../../platform/sheet';
import { getAgenciesByCoordinates } from '../../services/agency';
import { CommonStyles, useColors } from '../../theme';
import { AgencyCard, CARD_STEP } from './AgencyCard';
import { CityAndCountyModal, noTown } from './CityAndCountyModal';
import { NotFoundModal } from './NotFoundModal';
import { CLOSE, distanceBetween, type Place, placeOfAgency, regionAround } from './places';

const loading = new LoadingController();

const HIGH = 1;

/** What stays in sight above the selected card. */
const ABOVE_CARD = 100;

/** The agencies around the customer or, if he prefers, those of a county. */
export function Agency() {
  const identify = useIdentifier();
  const { primary, brownGrey } = useColors();
  const map = useRef<MapHandle>(null);
  const sheet = useRef<SheetMotion>(null);
  const list = useRef<SheetListMotion>(null);
  const [isFiltering, setIsFiltering] = useState(false);
  const [isNothingFound, setIsNothingFound] = useState(false);
  const [town, setTown] = useState(noTown);
  const [selected, setSelected] = useState('');

  const { position, address, look } = useOwnPlace({
    mayLook,
    onMissed: () => setIsFiltering(true),
  });
  const begin = useEffectEvent(look);
  useEffect(() => {
    begin();
  }, []);

  const nearby = useReading(
    async () => (position ? findAgencies(position) : []),
    JSON.stringify(position),
  );
  /** They take the place of those around him, however late these are found. */
  const [ofCounty, setOfCounty] = useState<Place[]>();
  const agencies = ofCounty ?? nearby.answer ?? [];

  const onFilterPress = async () => {
    setIsFiltering(false);
    const { x: longitude, y: latitude } = town.coordinates;
    try {
      const found = await loading.during(() => findAgencies({ latitude, longitude }));
      const [first] = found;
      if (!first) {
        setIsNothingFound(true);
        return;
      }
      setOfCounty(found);
      list.current?.scrollToOffset({ offset: 0, animated: false });
      if (first.position) map.current?.animateCamera({ center: first.position, zoom: CLOSE });
    } catch {
      // The customer has been told, and sees what he saw before.
    }
  };

  const select = (id: string, index: number) => {
    setSelected(id);
    sheet.current?.snapTo(HIGH);
    const offset = Math.max(0, index * CARD_STEP - ABOVE_CARD);
    list.current?.scrollToOffset({ offset, animated: true });
  };

  return (
    <SafeAreaView edges={['bottom']} style={styles.page}>
      <PlaceBand
        address={address}
        onFilter={() => setIsFiltering(true)}
        identifier={identify('filter')}
      />
      <View style={styles.map}>
        <CustomMapView
          {...identify('map')}
          customRef={map}
          center={position ? regionAround(position) : turkey}
          style={styles.map}
        >
          {agencies.map(
            ({ id, title, position }, index) =>
              position && (
                <MapMarker
                  key={id}
                  {...identify(`marker/${index}`)}
                  coordinate={position}
                  title={title}
                  pinColor={id === selected ? primary : brownGrey}
                  onPress={() => select(id, index)}
                />
              ),
          )}
        </CustomMapView>
        {(agencies.length > 0 || position) && (
          <Sheet ref={sheet} snapPoints={['30%', '50%']} handle={null} style={styles.sheet}>
            {agencies.length > 0 ? (
              <SheetList
                ref={list}
                {...identify('agencies')}
                data={agencies}
                keyExtractor={({ id }) => id}
                renderItem={({ item: agency, index }) => (
                  <AgencyCard
                    {...identify(`agency/${index}`)}
                    agency={agency}
                    distance={
                      position && agency.position && distanceBetween(position, agency.position)
                    }
                    isSelected={agency.id === selected}
                    onPress={() => select(agency.id, index)}
                    start={address || [town.city, town.county].filter(Boolean).join(', ')}
                  />
                )}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={styles.cards}
              />
            ) : (
              <View style={styles.notice}>
                <ReadingNotice of={nearby} nothing="Yakınınızda acente bulunmamaktadır." isLow />
              </View>
            )}
          </Sheet>
        )}
      </View>
      <CityAndCountyModal
        visible={isFiltering}
        setVisible={setIsFiltering}
        town={town}
        setTown={setTown}
        onFilterPress={onFilterPress}
        buttonDisabled
      />
      <NotFoundModal
        visible={isNothingFound}
        setVisible={setIsNothingFound}
        onPress={() => {
          setIsNothingFound(false);
          setIsFiltering(true);
        }}
        agency
      />
    </SafeAreaView>
  );
}

/** A rough position will do: whatever he has allowed, the phone tells what it may. */
const mayLook = async () => {
  await askForLocation();
  return true;
};

const findAgencies = async ({ longitude, latitude }: MapPoint) =>
  (await getAgenciesByCoordinates(longitude, latitude)).map(placeOfAgency);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  map: { flex: 1 },
  sheet: { backgroundColor: 'transparent', shadowOpacity: 0, elevation: 0 },
  cards: { paddingHorizontal: 24, paddingBottom: 12 },
  notice: {
    marginHorizontal: 24,
    padding: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    ...CommonStyles.shadow,
  },
});
