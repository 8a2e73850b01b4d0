/*
 * Shows the account for the payment and leads on to 'NoReceiptDamageInfo'. A single `mode` decides
 * what is drawn and what the page button does: in 'own' and 'added' it leaves the page, in
 * 'adding' it only confirms the form and turns the mode to 'added'. The form lives in the page
 * component and not in the fields, so its values outlast the fields and can be shown as a second
 * account afterwards.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBoxWithExplanation } from '../../../../Components/CheckBoxWithExplanation';
import { IBAN_COUNTRY, IBAN_LENGTH, IbanField, inGroups } from '../../../../Components/IbanField';
import { RadiusButton } from '../../../../Components/RadiusButton';
import { StepPage } from '../../../../Components/StepPage';
import { Text } from '../../../../Components/Text';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { type Form, MISSING, useForm } from '../../../../Components/useForm';
import { useContact } from '../../../../stores';
import { CommonStyles } from '../../../../theme';
import { useWay } from './useDamage';

/**
 * All three are kept as typed text. The names are trimmed only for the check, so spaces around
 * them stay in the value.
 */
interface AccountValues {
  firstName: string;
  lastName: string;
  iban: string;
}

/** The account that the damage is paid to: the customer's own, or one that he adds. */
export function BankAccountInfo() {
  const leadTo = useWay();
  const { name, lastName } = useContact();
  // 'own' shows the registered account alone, 'adding' puts the form in its place, and 'added'
  // shows the registered account with the new one below it.
  const [mode, setMode] = useState<'own' | 'adding' | 'added'>('own');
  // A rule gives MISSING for a bad value and false for a good one. A name of blanks counts as
  // empty.
  const form = useForm<AccountValues>(
    {
      firstName: ({ firstName }) => !firstName.trim() && MISSING,
      lastName: ({ lastName }) => !lastName.trim() && MISSING,
      // The field starts out with IBAN_COUNTRY already in it, so the length compared here is that
      // of the whole number, country included. An untouched field therefore does not pass as long
      // as the prefix is shorter than IBAN_LENGTH.
      iban: ({ iban }) => iban.length !== IBAN_LENGTH && MISSING,
    },
    () => ({ firstName: '', lastName: '', iban: IBAN_COUNTRY }),
  );
  // Read on every render but shown only in 'added', which is reached from 'adding' with the form's
  // values still in place.
  const added = form.values;

  return (
    <StepPage
      button="Onayla"
      canContinue={mode !== 'adding' || form.isValid}
      onContinue={() => (mode === 'adding' ? setMode('added') : leadTo('NoReceiptDamageInfo'))}
    >
      <View style={styles.card}>
        <Text color="blueGrey">
          Tulvar Bankası hesap numarası girmeniz halinde ödemeniz daha kısa sürede tamamlanabilir.
        </Text>
      </View>
      {mode !== 'added' && (
        <Text typography="h3" color="darkGreyBlue" style={styles.intro}>
          {mode === 'own'
            ? 'Fatura tutarınız onaylanmıştır. İlgili tutar hemen aşağıdaki hesabınıza yatırılacaktır.'
            : 'Lütfen hesap bilgilerini giriniz.'}
        </Text>
      )}
      {mode === 'adding' ? (
        <AccountFields form={form} />
      ) : (
        <Account
          title="Kayıtlı Hesap Bilgilerim"
          holder={`${name} ${lastName}`}
          iban="TR12 3456 7890 1011 1213 1415 16"
        />
      )}
      {mode === 'added' && (
        <Account
          title="Yeni Hesap Bilgilerim"
          holder={`${added.firstName} ${added.lastName}`}
          bank="Tulvar Bankası"
          iban={inGroups(added.iban)}
        />
      )}
      {mode === 'own' && (
        <RadiusButton
          innerText="Yeni Hesap Ekle"
          disabled
          isOutlined
          onPress={() => setMode('adding')}
          style={styles.add}
        />
      )}
    </StepPage>
  );
}

interface AccountProps {
  title: string;
  holder: string;
  /**
   * Left out for the registered account, in which case the bank line is not drawn.
   */
  bank?: string;
  iban: string;
}

const Account = ({ title, holder, bank, iban }: AccountProps) => (
  <View style={[styles.card, styles.account]}>
    <Text typography="h3" color="primary">
      {title}
    </Text>
    <View style={CommonStyles.hr} />
    <Text typography="h3" color="darkGreyBlue">
      {holder}
    </Text>
    {bank && <Text color="blueGrey">{`Banka Bilgileri: ${bank}`}</Text>}
    <Text color="blueGrey">{`IBAN: ${iban}`}</Text>
  </View>
);

/**
 * Draws the inputs on the form that the page owns. The names are bound through `form.field`, while
 * the IBAN field reports its bare value and so goes through `form.set`.
 */
function AccountFields({ form }: { form: Form<AccountValues> }) {
  const [isKept, setIsKept] = useState(false);
  return (
    <>
      <View style={styles.names}>
        <View style={styles.half}>
          <TextInputHoveringLabel label="İsim" {...form.field('firstName')} />
        </View>
        <View style={styles.half}>
          <TextInputHoveringLabel label="Soyisim" {...form.field('lastName')} />
        </View>
      </View>
      <IbanField value={form.values.iban} onChange={(iban) => form.set({ iban })} />
      <CheckBoxWithExplanation
        value={isKept}
        handleValue={() => setIsKept(!isKept)}
        explanation="Kayıtlı hesabım olarak kullan."
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, padding: 16 },
  intro: { marginTop: 20 },
  account: { gap: 8, marginTop: 20 },
  add: { marginTop: 24 },
  names: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
