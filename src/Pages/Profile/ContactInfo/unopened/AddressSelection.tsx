/*
 * Lets the customer enter a city, a district and an address line, starting from the home address
 * on his record. The values stay in `useForm` until he continues; then they go to the `useUser`
 * store of the current area, and the `useContact` record is left as it was. The fields don't
 * depend on each other: choosing a city changes neither the district nor its choices.
 */
import { StyleSheet, View } from 'react-native';
import { StepPage } from '../../../../Components/StepPage';
import { Text } from '../../../../Components/Text';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { useForm } from '../../../../Components/useForm';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { useContact } from '../../../../stores';
import { useArea } from '../../../../stores/areas';
import { useUser } from '../../../../stores/placeholders/useUser';
import { homeAddress } from '../homeAddress';

/**
 * The searchable fields are given their choices as objects with a `value`, not as plain strings.
 */
const choices = (values: string[]) => values.map((value) => ({ value }));

const cities = choices(['Istanbul', 'Ankara', 'Izmir', 'Bursa', 'Adana', 'Erzurum', 'Van']);
const districts = choices(['Kadıköy', 'Taksim', 'Ataşehir', 'Levent']);

/** The customer's home address, with sample places. The insurer is not told what he enters. */
export function AddressSelection() {
  const area = useArea();
  const identify = useIdentifier();
  // No rules are given, so an empty field is no fault.
  const form = useForm({}, () => {
    // `getState` reads without subscribing, so a record that changes later does not render this
    // page again. Without a home address the fields start empty.
    const home = homeAddress(useContact.getState());
    return {
      city: home?.city?.value ?? '',
      district: home?.county?.value ?? '',
      detailedAddress: home?.freeFormatAddress ?? '',
    };
  });
  const { city, district, detailedAddress } = form.values;

  return (
    <StepPage
      {...identify('continueButton')}
      onContinue={() => useUser.in(area).setAddressInformation(city, district, detailedAddress)}
    >
      <Text typography="h1Small" color="darkGreyBlue" role="heading">
        Adres Bilgileri
      </Text>
      <View style={styles.places}>
        <View style={styles.place}>
          <TextInputHoveringLabel
            {...identify('city')}
            inputType="searchable"
            label="İl"
            data={cities}
            {...form.field('city')}
          />
        </View>
        <View style={styles.place}>
          <TextInputHoveringLabel
            {...identify('district')}
            inputType="searchable"
            label="İlçe"
            data={districts}
            {...form.field('district')}
          />
        </View>
      </View>
      <TextInputHoveringLabel
        {...identify('address')}
        label="Adres"
        {...form.field('detailedAddress')}
      />
    </StepPage>
  );
}

/**
 * Two places of 45% leave a gap of 10% between them.
 */
const styles = StyleSheet.create({
  places: { flexDirection: 'row', justifyContent: 'space-between' },
  place: { width: '45%' },
});
