/*
 * Draws the form for the customer's e-mail address, mobile number and home address. `useForm`
 * holds the chosen address and the number, starting from the `useContact` store; the home address
 * is read from there and only shown. Nothing is sent from here: adding, deleting and updating go
 * up through the three callbacks, and the parent sees to requests and dialogs. When the record
 * changes, the parent gives this component another key, so it is built anew with fresh start
 * values.
 */
import { StyleSheet, View } from 'react-native';
import { FootButton } from '../../../Components/FootButton';
import { Icon } from '../../../Components/Icon';
import { KnownField } from '../../../Components/KnownField';
import { PressableOpacity } from '../../../Components/PressableOpacity';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { TextInputHoveringLabel } from '../../../Components/TextInputHoveringLabel';
import { type Rules, useForm } from '../../../Components/useForm';
import { useIdentifier } from '../../../Components/useIdentifier';
import { ValidatorProvider } from '../../../Components/ValidatorProvider';
import { useContact } from '../../../stores';
import { CommonStyles, useColors } from '../../../theme';
import { homeAddress } from './homeAddress';

interface Fields {
  /** One of the addresses on the customer's record. */
  email: string;
  /**
   * Compared as text with the number on record when updating, so the same number written another
   * way counts as a change.
   */
  phoneNumber: string;
}

const validator = new ValidatorProvider();

/**
 * A rule returns false for a good value and the message to show for a bad one.
 */
const rules: Rules<Fields> = {
  email: ({ email }) => !validator.emailValidator(email) && 'Lütfen mail bilginizi giriniz.',
  phoneNumber: ({ phoneNumber }) =>
    !validator.tlfnValidator(phoneNumber) && 'Hatalı Telefon Numarası',
};

interface ContactFieldsProps {
  onAdd: () => void;
  /**
   * Gets the address chosen in the field, which need not be the main one.
   */
  onDelete: (email: string) => void;
  /**
   * Gets both values even if he has changed just one; whether the number must be saved is sorted
   * out by the update itself.
   */
  onUpdate: (email: string, phoneNumber: string) => unknown;
}

/** Begins with what is on the customer's record. */
export function ContactFields({ onAdd, onDelete, onUpdate }: ContactFieldsProps) {
  const identify = useIdentifier();
  const { primary } = useColors();
  const contact = useContact();
  // What the record lacks starts as an empty string. An empty e-mail hides the trash button, as
  // there is nothing to delete, and brings up the fault below the row.
  const form = useForm(rules, () => ({
    email: contact.email?.email ?? '',
    phoneNumber: contact.phoneNumber?.phoneNumber ?? '',
  }));
  const { email, phoneNumber } = form.values;
  // Entries without an address are dropped before counting. With a list such as [{ email: '' }]
  // there is nothing to choose from, and a touch on the field opens the dialog for adding one.
  const emails = contact.emailList.filter((listed) => listed.email);

  // The order of the props counts: `onTouch` for the address and `inputType` for the phone come
  // after the spread of `form.field`, so they win over a prop of the same name in it.
  return (
    <>
      <View style={styles.emailRow}>
        <View style={styles.email}>
          <TextInputHoveringLabel
            {...identify('email')}
            inputType="searchable"
            label="E-Posta Adresi"
            data={emails.map((listed) => ({ ...listed, value: listed.email }))}
            {...form.field('email')}
            // There is none to choose from.
            onTouch={emails.length === 0 ? onAdd : undefined}
          />
        </View>
        {email !== '' && (
          <PressableOpacity
            {...identify('deleteEmail')}
            onPress={() => onDelete(email)}
            style={[CommonStyles.shadow, styles.trash]}
          >
            <Icon
              name="Trash"
              size={24}
              color={primary}
              strokeWidth={10}
              label="E-posta adresini sil"
            />
          </PressableOpacity>
        )}
      </View>
      {email === '' && (
        <Text color="coral" style={styles.missing}>
          {form.fault('email')}
        </Text>
      )}
      <RadiusButton
        {...identify('addEmail')}
        innerText="E-Posta ekle"
        disabled
        isOutlined
        onPress={onAdd}
        style={styles.add}
      />
      <TextInputHoveringLabel
        {...identify('phoneNumber')}
        label="Cep Telefonu"
        {...form.field('phoneNumber')}
        inputType="phone"
      />
      <Text typography="light11" color="darkGreyBlue" style={styles.note}>
        Tüm uygulamalarımıza güncelleyeceğiniz telefon bilgisi ile giriş yapabilirsiniz.
      </Text>
      <KnownField
        {...identify('address')}
        inputType="textarea"
        label="Adres Bilgileri"
        value={homeAddress(contact)?.freeFormatAddress}
      />
      <FootButton
        {...identify('updateButton')}
        innerText="Güncelle"
        disabled={form.isValid}
        onPress={() => onUpdate(email, phoneNumber)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  emailRow: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  email: { flex: 1 },
  trash: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: 'white',
  },
  missing: { marginTop: 5, marginLeft: 10 },
  add: { marginTop: 16 },
  note: { marginTop: 8, marginHorizontal: 10 },
});
