/*
 * Draws the inputs for one relative on top of a form that the parent owns and submits. A valid
 * identity number starts a lookup, whose answer reaches this component again through the form as
 * isKnown. The answer false unfolds phone number and birth date; true and undefined both keep them
 * hidden.
 */
import { View } from 'react-native';
import { Text } from '../../../Components/Text';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import type { Form } from '../../../Components/useForm';
import { useIdentifier } from '../../../Components/useIdentifier';
import { anotherPerson, lookUp, type Relative, relations, validator } from './relative';

/** Who the relative is. Of somebody whom the insurer does not know yet it needs a little more. */
export function RelativeFields({ form }: { form: Form<Relative> }) {
  const identify = useIdentifier();
  const { relation, isKnown } = form.values;

  // Replaces the plain change handler of the field, which is why it is passed after the spread of
  // form.field('tckn').
  const changeTckn = (tckn: string) => {
    // Has to come before the lookup, which reads the number back from the form. It also drops
    // isKnown, phone number and birth date, so correcting a single digit closes the extra fields.
    form.set(anotherPerson(tckn));
    // Not awaited, since the result arrives through the form. A number that the validator rejects,
    // such as one still being typed, causes no request.
    if (validator.tcknValidator(tckn)) lookUp(form);
  };

  return (
    <View>
      <Text typography="h2" color="darkGreyBlue" role="heading">
        Yeni Kişi Bilgileri
      </Text>
      <TextInputHoveringLabel
        {...identify('relation')}
        inputType="searchable"
        label="Tulvar Bankası Yakın Bağlantısı"
        searchableInputPlaceHolder="Seçiniz"
        data={relations}
        value={relation?.value ?? ''}
        error={form.fault('relation')}
        onChangeText={() => undefined}
        onChangeData={(chosen) => form.set({ relation: chosen })}
      />
      <TextInputHoveringLabel
        {...identify('tckn')}
        label="TC Kimlik Numarası"
        placeholder="Seçiniz"
        {...form.field('tckn')}
        onChangeText={changeTckn}
        inputType="digits"
        maxLength={11}
      />
      {isKnown === false && (
        <>
          <TextInputHoveringLabel
            {...identify('phoneNumber')}
            label="Telefon Numarası"
            {...form.field('phoneNumber')}
            inputType="phone"
          />
          <TextInputHoveringLabel
            {...identify('birthDate')}
            inputType="dateTimePicker"
            isBirthDate
            label="Doğum Tarihi"
            {...form.field('birthDate')}
            maxDateValue={new Date()}
          />
        </>
      )}
    </View>
  );
}
