/*
 * Draws the buttons for one place, which both end in `openAddress`: one with a `tel:` address, the
 * other with the page that `directionsTo` makes. The call is left out when `phone` is exactly
 * empty, so a phone of blanks has to be trimmed before it gets here, as `places.ts` does.
 * `disabled` does not stop the buttons, since `RadiusButton` takes it as the condition for being
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import { RadiusButton } from '../../Components/RadiusButton';
import { useIdentifier } from '../../Components/useIdentifier';
import { openAddress } from '../../controllers/openAddress';
import { directionsTo, type Place } from './places';

interface PlaceActionsProps {
  place: Place;
  /** Where the way to it begins. */
  start: string;
}

/** What the customer can do about the place that he has selected. */
export function PlaceActions({ place, start }: PlaceActionsProps) {
  const identify = useIdentifier();
  return (
    <View style={styles.row}>
      {place.phone !== '' && (
        <RadiusButton
          {...identify('call')}
          innerText="Ara"
          disabled
          width={110}
          height={36}
          isOutlined
          onPress={() => openAddress(`tel:+90${place.phone}`)}
        />
      )}
      <RadiusButton
        {...identify('directions')}
        innerText="Yol Tarifi Al"
        disabled
        width={130}
        height={36}
        onPress={() => openAddress(directionsTo(place, start))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
});
