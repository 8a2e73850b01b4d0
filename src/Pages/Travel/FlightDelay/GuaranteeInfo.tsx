/*
 * Shows what is paid for a delay together with the premium, and leads on to the bank account. It
 * asks the network for nothing: the premium is read from the store, where it was put when
 * FlightInfo had the flight priced. This screen therefore has to be reached through FlightInfo,
 * which opens it after the price is there.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../../Components/Amount';
import { Text } from '../../../Components/Text';
import type { TravelRoutes } from '../../../navigation/routes/travel';
import { DigitalSaleNote } from '../../../Purchase/DigitalSaleNote';
import { PurchaseStep } from '../../../Purchase/PurchaseStep';
import { useTempSerdoStore } from '../../../stores';
import { CommonStyles } from '../../../theme';

/**
 * Shown in this order. The title also serves as the React key, so two entries must not share one.
 */
const guarantees = [
  {
    title: 'Geçerli Durumlar',
    text: 'Uçuş mesafesi ve uçuş süresinden bağımsız olarak, uçağınız 2 saatten fazla mı gecikti? Endişelenmeyin, sizin hiçbir şey yapmanıza gerek yok. Direkt olarak yolcu başı 1000 ₺ tazminattan faydalanabilirsiniz.',
  },
  {
    title: 'Uçuş Bölgesi Kapsamı',
    text: 'Poliçeniz sadece yurtiçi uçuşları için geçerlidir.',
  },
  {
    title: 'Gecikme Sonrası Uçuştan Yararlanma',
    text: 'Uçağınız 2 saat gecikmeden sonra geldiği takdirde, tazminatınızı alıp gelen uçağa da binebilirsiniz.',
  },
  {
    title: 'Tazminat Ödenme Süresi',
    text: 'Sizi temin ederiz; tazminatınız IBAN hesabınıza 1 iş günü içerisinde yatıralacaktır.',
  },
];

/** What the customer gets for a delay, and what he pays for that. */
export function GuaranteeInfo({ navigation }: StackScreenProps<TravelRoutes, 'GuaranteeInfo'>) {
  // Printed as it is, without rounding or grouping: 189.9 appears as "189.9₺". A new price in the
  // store redraws it.
  const { grossPremiumTl } = useTempSerdoStore().premiumInfo;
  return (
    <PurchaseStep
      step="Teminat Bilgileri"
      control="continue"
      onContinue={() => navigation.navigate('IbanInfo')}
    >
      <View style={styles.card}>
        {guarantees.map(({ title, text }) => (
          <View key={title} style={styles.guarantee}>
            <Text typography="h3" color="darkGreyBlue">
              {title}
            </Text>
            <Text color="blueGrey">{text}</Text>
          </View>
        ))}
        <View style={styles.price}>
          <Text typography="h3" color="navyBlue">
            Ödenecek Tutar
          </Text>
          <Amount typography="h2" color="primary" text={`${grossPremiumTl}₺`} />
        </View>
      </View>
      <DigitalSaleNote />
    </PurchaseStep>
  );
}

/**
 * The shared card style is spread first, so the gap and padding given here win over any that it
 * brings.
 */
const styles = StyleSheet.create({
  card: { ...CommonStyles.card, gap: 16, padding: 16 },
  guarantee: { gap: 4 },
  price: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: '#eef1f6',
  },
});
