/*
 * Asks for a city and a district, keeps them in the damage store of the current area and leads on
 * to CargoNo. The form holds the entries until then; the button works only while they are valid,
 * so the store does not get half an answer.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { AddressFieldSchema, AddressFields, noAddress } from '../../Components/AddressFields';
import { Picture } from '../../Components/Picture';
import { Prompt } from '../../Components/Prompt';
import { StepPage } from '../../Components/StepPage';
import { useForm } from '../../Components/useForm';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { useDamagePhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';

/**
 * Only these two rules are taken, matching onlyCityAndCounty below. A rule for a field that is not
 * shown could keep the form invalid for good.
 */
const { city, district } = AddressFieldSchema;
export const userSchema = { city, district };

/** Where the customer hands a parcel with his phone in. */
export function CityAndCounty({
  navigation,
}: StackScreenProps<PhoneDamageRoutes, 'CityAndCounty'>) {
  const area = useArea();
  const form = useForm(userSchema, noAddress);
  const goOn = () => {
    // These are the entered values; inside this function they hide the rules of the same names
    // above.
    const { city, district } = form.values;
    // The form's district is called county in the store.
    useDamagePhoneStore.setIn(area, { city, county: district });
    navigation.navigate('CargoNo');
  };
  return (
    <StepPage canContinue={form.isValid} onContinue={goOn}>
      <Prompt>Lütfen teslimatı nereden yapacağınızı belirtiniz.</Prompt>
      <AddressFields form={form} onlyCityAndCounty />
      <Picture group="PhoneDamageStack" name="cloudyMap" style={styles.picture} />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 200, height: 200, marginTop: 24 },
});
