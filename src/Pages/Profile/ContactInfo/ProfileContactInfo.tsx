/*
 * Joins the contact form to the requests that change the record and to the dialogs that follow.
 * What he confirms in `ContactFields` or `AddEmailModal` goes through `save`, which runs one of
 * the functions from contactChanges and opens the matching message if it succeeds. The new record
 * arrives through the `useContact` store, from which the form's key is made, so the form is then
 * replaced.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollPageContainer } from '../../../Components/PageContainer';
import { Text } from '../../../Components/Text';
import { useOneAtATime } from '../../../Components/useOneAtATime';
import { done } from '../../../navigation/heard';
import { reloadOutdatedContact } from '../../../services/profile';
import { useContact } from '../../../stores';
import { SuccessDialog, SuccessModal } from '../SuccessModal';
import { AddEmailModal } from './AddEmailModal';
import { ContactFields } from './ContactFields';
import {
  deleteContactEmailAndFetch,
  updateButtonContactInfo,
  updateContactEmail,
} from './contactChanges';

/** The customer's e-mail addresses, his mobile number and his home address. */
export function ProfileContactInfo() {
  const run = useOneAtATime();
  // The key below is made of just these three: a change elsewhere in the record, such as in the
  // addresses, leaves what he has entered alone.
  const { email, emailList, phoneNumber } = useContact();
  // One value for all dialogs, so two are never open together; undefined means none.
  const [dialog, setDialog] = useState<'add' | 'added' | 'deleted' | 'updated'>();
  const close = () => {
    setDialog(undefined);
    // What he has just changed is to be seen below.
    reloadOutdatedContact();
  };

  // A change counts as done once it is stored, even if the record cannot be read after it. If the
  // change itself fails, no success message opens.
  const save = (change: () => Promise<void>, success: typeof dialog) =>
    run(async () => {
      if (await done(change)) setDialog(success);
    });

  return (
    <ScrollPageContainer style={styles.page}>
      <Text typography="h1Small" color="darkGreyBlue" role="heading">
        İletişim Bilgileri
      </Text>
      <ContactFields
        // What he has entered gives way to a record that has changed.
        key={JSON.stringify({ email, emailList, phoneNumber })}
        onAdd={() => setDialog('add')}
        onDelete={(address) => save(() => deleteContactEmailAndFetch(address), 'deleted')}
        onUpdate={(address, number) =>
          save(() => updateButtonContactInfo(address, number), 'updated')
        }
      />
      <AddEmailModal
        isOpen={dialog === 'add'}
        onClose={close}
        onAdd={(address) => save(() => updateContactEmail(address), 'added')}
      />
      <SuccessDialog
        isOpen={dialog === 'added'}
        title="E-posta adresiniz başarıyla eklenmiştir!"
        onClose={close}
      />
      <SuccessDialog
        control="emailModal"
        isOpen={dialog === 'deleted'}
        title="E-posta adresiniz başarıyla silinmiştir!"
        onClose={close}
      />
      <SuccessModal showSuccessModal={dialog === 'updated'} setShowSuccessModal={close} />
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 8, paddingBottom: 0 } });
