/*
 * Shows the payment controls on one scrolling page with made-up data: two payment summaries, a
 * list of saved cards and the form for a new card. The form's values flow into useEncryptedCard,
 * and its result is printed as JSON under the testID "encrypted".
 */
import { useState } from 'react';
import { useEncryptedCard } from '../../src/Components/AddCreditCard/useEncryptedCard';
import { cardFields, PaymentFieldSchema, PaymentFields } from '../../src/Components/CardForm';
import { ScrollPageContainer } from '../../src/Components/PageContainer';
import { Text } from '../../src/Components/Text';
import { useForm } from '../../src/Components/useForm';
import { CreditCards } from '../../src/Pages/Payment/CreditCards';
import { PaymentCard } from '../../src/Pages/Payment/PaymentCard';
import type { IContactBankAccount } from '../../src/stores';

const stored = {
  bankAccountId: '1',
  cardToken: '',
  cardType: 'VISA',
  bankName: 'Tulvar Bankası',
  creditCardHolderName: 'Ayşe Yılmaz',
  cardNumber: '411111******1111',
};
/**
 * The same card with long names, to show how the list lays them out. Its id has to differ from
 * "1", or the two cards could not be told apart by it.
 */
const longNamed = {
  ...stored,
  bankAccountId: '2',
  cardType: 'MASTERCARD',
  bankName: 'Velmira Kalkınma ve Yatırım Bankası',
  creditCardHolderName: 'Gülşen Nazlıcan Karaosmanoğlu Demirtaş',
};

export function Cards() {
  const form = useForm(PaymentFieldSchema, cardFields);
  // Encryption is asked for while the form is valid. The element in `page` belongs to the hook and
  // is rendered below the fields.
  const { encrypted, page } = useEncryptedCard({ card: form.values, isWanted: form.isValid });
  const [selected, setSelected] = useState<IContactBankAccount>();
  return (
    <ScrollPageContainer style={{ gap: 16 }}>
      <PaymentCard
        summary={{
          title: 'Genişletilmiş Kasko',
          number: '84213377',
          price: '14250.5',
          type: 'buy',
        }}
        priceBefore="15000"
        packageLine="Standart Paket"
      />
      <PaymentCard
        summary={{ title: 'Tamamlayıcı Sağlık Sigortası', price: '114250.5', type: 'debt' }}
        packageLine="Tamamlayıcı Sağlık (Yatışlı + Yatışsız)"
      />
      <CreditCards
        title="Kartlar"
        cards={[stored, longNamed]}
        selected={selected}
        onSelect={setSelected}
      />
      <PaymentFields form={form} cardType="credit" />
      {page}
      <Text testID="encrypted">{JSON.stringify(encrypted)}</Text>
    </ScrollPageContainer>
  );
}
