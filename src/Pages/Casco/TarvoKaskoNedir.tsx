/*
 * Shows a banner with a picture, a question and a button, and holds the step that carries the
 * chosen product and insurance over to another area. Insurance state is kept by area, so the
 * values are read from the area that the banner stands in and written into the one that is opened.
 */
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { fireBaseController } from '../../controllers/fireBaseController';
import { openArea } from '../../navigation/areas';
import { useInsurance } from '../../stores';
import { useArea } from '../../stores/areas';

/** Leads from the purchase of the usage-based casco to what it is. */
export function TarvoKaskoNedir() {
  const area = useArea();
  const identify = useProductIdentifier();
  const explain = () => {
    fireBaseController().logEvents('policy_detail_click', { policy_name: 'Tarvo Sigorta' });
    // Taken from the area of this banner. The callback below is given the other area and copies
    // both values there.
    const { product, insurance } = useInsurance.in(area);
    openArea('TarvoCascoInsuranceStack', { screen: 'TarvoCascoCarousal' }, (opened) =>
      useInsurance.setIn(opened, { product, insurance }),
    );
  };
  return (
    <View style={styles.banner}>
      <Picture group="tarvoCasco" name="product" style={styles.picture} />
      <Text typography="h5" color="darkGreyBlue" style={styles.question}>
        Tarvo Kasko Nedir?
      </Text>
      <RadiusButton
        {...identify('tarvoCascoDetails')}
        innerText="Detaylı Bilgi"
        disabled
        width={115}
        height={26}
        onPress={explain}
      />
    </View>
  );
}

/**
 * The picture has a fixed size and the question takes the width that is left, which pushes the
 * button to the far edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 46,
    marginBottom: 16,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: '#1099ff',
    borderRadius: 12,
    backgroundImage: 'linear-gradient(90deg, #cee7fb, #ffffff)',
  },
  picture: { width: 40, height: 35 },
  question: { flex: 1 },
});
