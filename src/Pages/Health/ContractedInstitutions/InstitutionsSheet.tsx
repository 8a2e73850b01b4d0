/*
 * Shows the found institutions in a sheet that shares the screen with the map, or a notice while
 * there is no list to show. The state of the reading decides which of the two is rendered. The
 * search area decides how an empty result is worded and whether the sheet moves by itself. A tap
 * on a row goes out through onChoose, and the sheet then lowers itself. The sheet and the map
 * share the rise value, from which the map takes its opacity.
 */
import { useEffect, useRef } from 'react';
import { type Animated, StyleSheet, View } from 'react-native';
import type { MapPoint } from '../../../Components/CustomMapView';
import { Gradients } from '../../../Components/Gradients';
import { Icon } from '../../../Components/Icon';
import { Pressable } from '../../../Components/Pressable';
import { ReadingNotice } from '../../../Components/ReadingNotice';
import { Text } from '../../../Components/Text';
import { type Identifier, useProductIdentifier } from '../../../Components/useIdentifier';
import type { Reading } from '../../../Components/useReading';
import { Sheet, SheetList, type SheetListMotion, type SheetMotion } from '../../../platform/sheet';
import type { IHealthInstitution } from '../../../services/health';
import { useColors } from '../../../theme';
import { distanceTo, manipulateDistance, type SearchArea } from './institutions';

interface InstitutionsSheetProps {
  /**
   * The whole reading and not just its answer, since its state steers both the sheet and the
   * notice.
   */
  institutions: Reading<IHealthInstitution[]>;
  /**
   * Undefined until something has been searched for. The notice then asks for a town instead of
   * saying that nothing was found.
   */
  area?: SearchArea;
  networkName: string;
  /** Where the customer is. */
  position?: MapPoint;
  onChoose: (institution: IHealthInstitution) => void;
  /** Follows the sheet on its way up. */
  rise: Animated.Value;
}

/**
 * Indexes into the snapPoints of the sheet: LOW is the 25% stop and HIGH the 70% one, so a change
 * in their order has to be made here too.
 */
const LOW = 0;
const HIGH = 1;

/** The institutions that have been found. It comes up for those of a town, which the map does not show. */
export function InstitutionsSheet({
  institutions,
  area,
  networkName,
  position,
  onChoose,
  rise,
}: InstitutionsSheetProps) {
  const identify = useProductIdentifier();
  const sheet = useRef<SheetMotion>(null);
  // Empty unless the reading is ready, because the notice takes the place of the list in the other
  // states.
  const list = useRef<SheetListMotion>(null);
  const { state, answer = [] } = institutions;

  // The keys tell the two kinds of area apart: a town has cityName, a circle has around and
  // distance. The test for undefined must come first, as "in" throws on undefined.
  const isInTown = area !== undefined && 'cityName' in area;
  // Moves the sheet for town searches only, and not while they are loading: a failure lowers it,
  // another outcome raises it. The effect depends on the state and not on the answer, so a second
  // town raises the sheet again only if the state has changed in between, for example through
  // loading.
  useEffect(() => {
    if (!isInTown || state === 'loading') return;
    sheet.current?.snapTo(state === 'failed' ? LOW : HIGH);
  }, [isInTown, state]);

  // The list jumps back to its top without animation, so that the lowered sheet shows the heading
  // with the count and not the middle of the list.
  const choose = (institution: IHealthInstitution) => {
    onChoose(institution);
    sheet.current?.snapTo(LOW);
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };

  // The index is part of each row key, so two records with the same organizationId still get
  // different keys.
  return (
    <Sheet ref={sheet} snapPoints={['25%', '70%']} position={rise}>
      {state === 'ready' ? (
        <SheetList
          ref={list}
          {...identify('bottomSheet')}
          data={answer}
          keyExtractor={({ organizationId }, index) => `${organizationId}${index}`}
          ListHeaderComponent={
            <View style={styles.heading}>
              <Text typography="h4" color="darkGreyBlue" numberOfLines={2} style={styles.grow}>
                {networkName} kapsamındaki hastaneleri inceleyebilirsiniz.
              </Text>
              <Text typography="h5" color="primary">
                {answer.length} Hastane
              </Text>
            </View>
          }
          renderItem={({ item, index }) => (
            <InstitutionRow
              {...identify('selectHospital', index)}
              institution={item}
              distance={position && distanceTo(item, position)}
              onPress={() => choose(item)}
            />
          )}
          contentContainerStyle={styles.rows}
        />
      ) : (
        <ReadingNotice
          of={institutions}
          nothing={
            area
              ? 'Aradığınız bilgilerle kurum bulunamamıştır.'
              : 'İl ve İlçe seçimi yaparak kurum araması yapabilirsiniz.'
          }
          isLow
        />
      )}
      <Gradients bottom height={40} />
    </Sheet>
  );
}

interface InstitutionRowProps extends Identifier {
  institution: IHealthInstitution;
  /**
   * In kilometres. Undefined when the place of the customer or of the institution is unknown. The
   * row tests for undefined and not for falsiness, so a distance of 0 is still shown, as "0.0 m".
   */
  distance?: number;
  onPress: () => void;
}

/**
 * What is left in press, the identifier and onPress, goes to the Pressable as it is.
 */
function InstitutionRow({
  institution: { organizationName, address },
  distance,
  ...press
}: InstitutionRowProps) {
  const { primary } = useColors();
  return (
    <Pressable role="button" {...press} style={styles.row}>
      <View style={styles.grow}>
        <Text typography="h4" color="darkGreyBlue">
          {organizationName}
        </Text>
        <Text color="blueGrey" numberOfLines={2}>
          {address}
        </Text>
      </View>
      {distance !== undefined && (
        <View style={styles.distance}>
          <Icon name="Distance" size={18} color={primary} strokeWidth={10} />
          <Text typography="h5" color="primary">
            {manipulateDistance(distance)}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 8 },
  rows: { paddingHorizontal: 24, paddingBottom: 40 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: '#eceef4',
  },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
