/*
 * Shows the known phone number and asks for a second one and an e-mail address. `userSchema`
 * decides when the form is valid and the customer may continue. The two answers reach the damage
 * store by different ways: the number at each change, the address only on continuing to
 * `InfoSummary`.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { KnownField } from '../../Components/KnownField';
import { Prompt } from '../../Components/Prompt';
import { StepPage } from '../../Components/StepPage';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import type { PhoneDamageRoutes } from '../../navigation/routes/phoneDamage';
import { useContact, useDamagePhoneStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { userSchema } from './contactRules';

/** How else the customer can be reached. */
export function ExtraInfo({ navigation }: StackScreenProps<PhoneDamageRoutes, 'ExtraInfo'>) {
  const area = useArea();
  const { phoneNumber } = useContact();
  // The names `tlfn` and `email` are those that `userSchema` has rules for; `InfoSummary` uses the
  // same schema and so the same names.
  const form = useForm(userSchema, () => ({ tlfn: '', email: '' }));
  const { tlfn, email } = form.values;
  const { setSecondPhoneNumber } = useDamagePhoneStore();
  // The effect runs on mount, too, and then writes the empty number over a stored one, just as the
  // form itself starts empty.
  useEffect(() => setSecondPhoneNumber(tlfn), [tlfn, setSecondPhoneNumber]);
  // The button calls this only for a valid form, so the stored e-mail address has passed the
  // schema. It is written before the move because `InfoSummary` fills its own form from the store.
  const goOn = () => {
    useDamagePhoneStore.setIn(area, { email });
    navigation.navigate('InfoSummary');
  };
  return (
    <StepPage canContinue={form.isValid} onContinue={goOn}>
      <Prompt>Lütfen eksik bilgileri giriniz.</Prompt>
      <KnownField label="Telefon Numarası" value={phoneNumber?.phoneNumber} />
      <TextInputHoveringLabel
        label="İkinci Telefon Numarası"
        {...form.field('tlfn')}
        inputType="phone"
      />
      <Text color="blueGrey" style={styles.note}>
        *Kayıtlı telefonunuzdan size ulaşamamız halinde kullanabilmemiz için ikinci bir numara
        ekleyiniz.
      </Text>
      <TextInputHoveringLabel
        label="E-Posta"
        {...form.field('email')}
        keyboardType="email-address"
        autoCapitalize="none"
      />
      <Text color="blueGrey" style={styles.note}>
        *Mail yoluyla ulaşabilmemiz için mail adresinizin doğru olduğundan emin olunuz.
      </Text>
    </StepPage>
  );
}

const styles = StyleSheet.create({ note: { marginTop: 8, fontSize: 12 } });
