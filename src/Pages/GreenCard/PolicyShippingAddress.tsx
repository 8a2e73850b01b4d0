/*
 * Shows the priced offer, takes the address for the printed policy, saves it with the insurer and
 * leads on to the payment. The offer comes from the store, where createProposal has put it before
 * opening this screen. The address lives only in the form here: the rules decide whether it is
 * complete, and goOn sends it and moves on once it is saved.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Note } from '../../Components/Note';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { done } from '../../navigation/heard';
import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import { DigitalSaleNote } from '../../Purchase/DigitalSaleNote';
import { handOver } from '../../Purchase/handOver';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { noTown, type Town, TownFields } from '../../Purchase/TownFields';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { saveGreenCardAddress } from '../../services/greenCard';
import { buyer, useTempGreenCardStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { CommonStyles } from '../../theme';

/**
 * Adds the street address to the city and county, which are places with a code and a name.
 */
interface Address extends Town {
  address: string;
}

/** Without all three the printed policy would not arrive. */
const rules: Rules<Address> = {
  // The code tells whether a place has been chosen; the name is what gets sent.
  city: ({ city }) => !city.code && MISSING,
  county: ({ county }) => !county.code && MISSING,
  // An address of nothing but spaces counts as missing. The trimming is for this check alone, and
  // the text is sent as typed.
  address: ({ address }) => !address.trim() && MISSING,
};

/** The offer for a green card, and where the printed policy is sent. */
export function PolicyShippingAddress({
  navigation,
}: StackScreenProps<GreenCardRoutes, 'PolicyShippingAddress'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // Number and price on the card come from this offer, and the same offer is handed to the
  // payment.
  const { proposalInfo } = useTempGreenCardStore();
  // Starts without a town, so the rules for city and county fail until both have been chosen.
  const form = useForm(rules, () => ({ ...noTown, address: '' }));
  // For drawing the fields only; goOn reads the form again when it is pressed.
  const { city, county } = form.values;

  const goOn = async () => {
    // These hide the city and county of the render above, so the request is built from one reading
    // of the form.
    const { city, county, address } = form.now();
    const { externalContactNumber } = buyer(area);
    // The insurer gets the names and not the codes: 'Ankara' and 'Çankaya', where the rules have
    // looked at '06' and the code of the county.
    const isSaved = await done(() =>
      saveGreenCardAddress({
        address,
        city: city.name,
        county: county.name,
        externalContactNumber,
      }),
    );
    // When saving fails the customer stays here with his entries and can press again. The payment
    // must not open before the address is stored.
    if (isSaved)
      navigation.navigate('Payment', handOver(area, 'Yeşil Kart Sigortası', proposalInfo));
  };

  return (
    <PurchaseStep
      step="Poliçe İşlemleri"
      control="continue"
      canContinue={form.isValid}
      onContinue={goOn}
      picture={<BlueCar />}
    >
      <View style={styles.card}>
        <View style={styles.grow}>
          <Text typography="h2" color="darkGreyBlue">
            Yeşil Kart Sigortası
          </Text>
          <Text color="blueGrey">
            Teklif No: {proposalInfo.proposalNumber} <Text style={styles.dash}>-</Text>
          </Text>
        </View>
        <Amount typography="h1Small" color="primary" text={`${proposalInfo.grossPremiumTl}₺`} />
      </View>
      <Text role="heading" typography="h2" color="darkGreyBlue" style={styles.heading}>
        Poliçe Gönderim Adresi
      </Text>
      <TownFields
        city={city}
        county={county}
        controls={{ city: 'shippingCity', county: 'shippingCounty' }}
        onChange={form.set}
      />
      <TextInputHoveringLabel
        {...identify('shippingAddress')}
        label="Adres"
        {...form.field('address')}
      />
      <Note style={styles.note}>
        Poliçenizin çıktısını seyahatinizde yanınızda bulundurmanızgerekmektedir.İlettiğiniz adrese
        2-5 iş günü içinde basılı olarak gönderilecektir
      </Note>
      <DigitalSaleNote />
    </PurchaseStep>
  );
}

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  grow: { flex: 1 },
  dash: { color: '#ced0dd' },
  heading: { marginTop: 24 },
  note: { marginTop: 20, padding: 12, borderRadius: 12, backgroundColor: '#e5f4ff' },
});
