/*
 * Takes the data of a card and the consent to store it, has the card enciphered, and sends the
 * result to be saved. `useEncryptedCard` watches the form and delivers `encrypted` once the card
 * is ready; `save` adds the identity from the contact store. After a success the page closes and
 * the contact is reloaded in the background, while a failure keeps it open and has the card
 * enciphered anew.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEncryptedCard } from '../../../Components/AddCreditCard/useEncryptedCard';
import {
  CardStorageConsent,
  cardFields,
  cardRecord,
  PaymentFieldSchema,
  PaymentFields,
} from '../../../Components/CardForm';
import { FootButton } from '../../../Components/FootButton';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { useForm } from '../../../Components/useForm';
import { useProductIdentifier } from '../../../Components/useIdentifier';
import { done } from '../../../navigation/heard';
import type { HomeRoutes } from '../../../navigation/routes';
import { DEFAULT_AGENCY } from '../../../services/agencyAndChannel';
import { saveNewCard } from '../../../services/payment';
import { reloadContact } from '../../../services/profile';
import { useContact } from '../../../stores';
import { CommonStyles } from '../../../theme';

/** Stores a card for later payments. */
export default function AddCreditCard({
  navigation,
  route,
}: StackScreenProps<HomeRoutes, 'AddCreditCard'>) {
  const { agencyCode = DEFAULT_AGENCY, policyTypeExtCode } = route.params;
  const identify = useProductIdentifier();
  const form = useForm(PaymentFieldSchema, cardFields);
  // Starts as not given each time the page opens, and is kept apart from the form and its schema.
  const [mayBeStored, setMayBeStored] = useState(false);
  // Works only while the form is valid. The hook also returns `page`, which has to be rendered
  // below.
  const { encrypted, page, encryptAgain } = useEncryptedCard({
    card: form.values,
    isWanted: form.isValid,
  });

  const save = async () => {
    // Until the card has been enciphered there is nothing to send, so a press does nothing.
    if (!encrypted) return;
    // Read at the press rather than at rendering, so the card is saved for the customer who is in
    // the store at that moment.
    const { tckn, externalContactNumber } = useContact.getState();
    const isStored = await done(
      async () => {
        // `encrypted` is spread after the record of the card, so its value wins where both have a
        // field of the same name.
        await saveNewCard({
          ...cardRecord(form.values),
          ...encrypted,
          tckn,
          externalContactNumber,
          agencyCode,
          policyTypeExtCode,
        });
        // The cards are part of his record. This one shows after the next sign-in, if not now.
        reloadContact(tckn, [agencyCode]);
      },
      // What was enciphered is used up.
      { onFailure: encryptAgain },
    );
    // The page closes only after a success; otherwise the customer keeps what he has typed.
    if (isStored) navigation.goBack();
  };

  return (
    <ScrollPageContainer style={styles.page}>
      <View style={styles.card}>
        <PaymentFields form={form} cardType="credit" />
      </View>
      <CardStorageConsent isRequired value={mayBeStored} onChange={setMayBeStored} />
      {page}
      <FootButton
        {...identify('save')}
        innerText="Kaydet"
        disabled={form.isValid && encrypted !== undefined && mayBeStored}
        onPress={save}
      />
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingBottom: 0 },
  card: { ...CommonStyles.card, padding: 16, paddingBottom: 24 },
});
