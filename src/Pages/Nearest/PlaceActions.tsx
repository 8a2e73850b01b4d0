import { Linking, StyleSheet, View } from 'react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import { dial } from '../../platform/dialler';
import { withoutFailing } from '../../platform/withoutFailing';
import { useColors } from '../../theme';
import { directionsTo, type Place } from './places';

interface PlaceActionsProps {
  place: Place;
  /** Where the way to it begins. */
  start: string;
}

/** What the customer can do about the place that he has selected. */
export function PlaceActions({ place, start }: PlaceActionsProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const open = () => withoutFailing(() => Linking.openURL(directionsTo(place, start)));
  return (
    <View style={styles.row}>
      {place.phone !== '' && (
        <RadiusButton
          {...identify('call')}
          innerText="Ara"
          disabled
          width={110}
          height={36}
          backGroundColor="white"
          borderColor={primary}
          color={primary}
          onPress={() => withoutFailing(() => dial(`+90${place.phone}`))}
        />
      )}
      <RadiusButton
        {...identify('directions')}
        innerText="Yol Tarifi Al"
        disabled
        width={130}
        height={36}
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
});
