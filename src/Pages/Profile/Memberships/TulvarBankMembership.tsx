/*
 * Shows the customer's own tie to the bank and those of the relatives added here, and takes in new
 * ones. The form opens with a button, RelativeFields fills it, and the foot button hands it to
 * connect, which looks up, registers and saves as needed. Only after connect reports success does
 * the page add a card, close the form and open AddedModal.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FootButton } from '../../../Components/FootButton';
import { FormScrollView } from '../../../Components/FormScrollView';
import { PageContainer } from '../../../Components/PageContainer';
import { RadiusButton } from '../../../Components/RadiusButton';
import { Text } from '../../../Components/Text';
import { useForm } from '../../../Components/useForm';
import { useIdentifier } from '../../../Components/useIdentifier';
import { useContact } from '../../../stores';
import { CommonStyles } from '../../../theme';
import { AddedModal } from './AddedModal';
import { RelativeFields } from './RelativeFields';
import { connect, newRelative, relativeRules } from './relative';
import { TulvarBankModal } from './TulvarBankModal';

interface Connection {
  name: string;
  position: string;
}

/** Where an employee of the partner bank names the relatives who get its discounts, too. */
export function TulvarBankMembership() {
  const identify = useIdentifier();
  const { tckn, name, lastName } = useContact();
  // Lives in the page and not in RelativeFields, so the input survives a failed attempt, and the
  // foot button can reach it.
  const form = useForm(relativeRules, newRelative);
  // Relatives added since the page was mounted. It starts empty and grows by successful saves
  // alone.
  const [added, setAdded] = useState<Connection[]>([]);
  const [isFormOpen, setIsFormOpen] = useState(false);
  const [isAdded, setIsAdded] = useState(false);
  const [isJoined, setIsJoined] = useState(false);

  const addConnection = async () => {
    // Taken before the wait, so the card shows the person that was sent even if the inputs change
    // in the meantime.
    const relative = form.now();
    const { relation } = relative;
    if (!relation) return;
    // False does not always mean an error: if the lookup has only just found that the person is
    // unknown, connect stops so that phone number and birth date can be entered. In each such case
    // the form stays open with its contents.
    if (!(await connect(form, relation, tckn))) return;
    // The same number replaces its earlier card, which also keeps the card keys distinct. If
    // 11111111110 is added as spouse and later as sibling, one card remains, at the end, with the
    // later relation.
    const others = added.filter(({ name }) => name !== relative.tckn);
    setAdded([...others, { name: relative.tckn, position: relation.value }]);
    setIsFormOpen(false);
    setIsAdded(true);
    // Empties relation, number and finding, so that the next opening does not begin with the
    // previous relative.
    form.set(newRelative());
  };

  return (
    <PageContainer edges={['bottom']}>
      <FormScrollView isInset contentContainerStyle={styles.page}>
        <Text typography="h1Small" color="darkGreyBlue" role="heading">
          Kurum Bağlantısı Bilgileri
        </Text>
        {[{ name: `${name} ${lastName}`, position: 'Çalışan' }, ...added].map((connection) => (
          <ConnectionCard key={connection.name} {...connection} />
        ))}
        {isFormOpen && <RelativeFields form={form} />}
        <Text color="blueGrey">
          *Olası hasar durumunda kurum ile bağlantınızı kanıtlamanız gerekmektedir. Poliçe süresi
          içerisinde herhangi bir noktada haksız indirim verildiğinin tespiti halinde ek prim talep
          edilecektir.
        </Text>
        {!isFormOpen && (
          <RadiusButton
            {...identify('addRelative')}
            innerText="Yakın Bağlantısı Ekle"
            disabled
            onPress={() => setIsFormOpen(true)}
          />
        )}
      </FormScrollView>
      {isFormOpen && (
        <FootButton
          {...identify('updateButton')}
          isFixed
          innerText="Güncelle"
          disabled={form.isValid}
          onPress={addConnection}
        />
      )}
      <AddedModal visible={isAdded} setIsVisible={setIsAdded} />
      <TulvarBankModal visible={isJoined} setIsVisible={setIsJoined} />
    </PageContainer>
  );
}

/**
 * The customer's card carries his full name; a relative's carries the identity number, because the
 * form asks for no name.
 */
const ConnectionCard = ({ name, position }: Connection) => (
  <View style={styles.card}>
    <Text typography="h5" color="primary">
      Bağlantı - Tulvar Bankası
    </Text>
    <Text typography="h2" color="darkGreyBlue">
      {name}
    </Text>
    <Text color="blueGrey">{position}</Text>
  </View>
);

/**
 * In card the shared style is spread last, so it wins wherever it sets gap or padding itself.
 */
const styles = StyleSheet.create({
  page: { gap: 16, paddingVertical: 8 },
  card: { gap: 4, padding: 16, ...CommonStyles.card },
});
