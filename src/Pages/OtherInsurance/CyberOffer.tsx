/*
 * Lists the covers and services of a cyber premium with the amount to pay, and leads on to the
 * payment. The figures come from res in the route's parameters, while one of the services has a
 * fixed text. The premium on the page is also the one handed over, since both use grossPremium.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Amount } from '../../Components/Amount';
import { Text } from '../../Components/Text';
import type { OtherInsuranceRoutes } from '../../navigation/routes/accident';
import { handOver } from '../../Purchase/handOver';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import type { ICyberPremium } from '../../services/cyberRisk';
import { useArea } from '../../stores/areas';
import { CommonStyles } from '../../theme';

export const CYBER_INSURANCE = 'Siber Güvenlik Sigortası';

/** What a cyber insurance covers, and its price. */
export function CyberOffer({
  navigation,
  route,
}: StackScreenProps<OtherInsuranceRoutes, 'CyberOffer'>) {
  const area = useArea();
  const { res } = route.params;
  const { grossPremium } = res;
  // A clause with neither name nor values would leave an empty block with a border. One without a
  // name but with values stays and is drawn without a heading.
  const covers = res.productCover.filter(
    ({ clauseName, clauseValueDto }) => clauseName !== '' || clauseValueDto.length > 0,
  );

  const pay = () => {
    // All cyber insurances have the same number, which says nothing to the customer.
    const proposal = { ...res, proposalNumber: '00', grossPremiumTl: grossPremium };
    // The fields after the spread win over those of res, so handOver gets '00' as the number and
    // the gross premium as grossPremiumTl. res itself stays as it was.
    const payment = handOver(area, CYBER_INSURANCE, proposal);
    // The summary is copied with an empty number, so the '00' does not appear in it; the rest of
    // what handOver returned goes on unchanged.
    navigation.navigate('InsurancePayment', {
      screen: 'Payment',
      params: { ...payment, summary: { ...payment.summary, number: '' } },
    });
  };

  return (
    <PurchaseStep step="Teminat Bilgileri" onContinue={pay}>
      <View style={styles.card}>
        {covers.map(({ clauseName, clauseValueDto }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the insurer may not have named them
          <View key={position} style={styles.group}>
            {clauseName !== '' && <Heading>{clauseName}</Heading>}
            {clauseValueDto.map(({ clauseValueTitle, clauseValue }, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the insurer may not have named them
              <View key={row} style={styles.row}>
                <Text color="blueGrey" style={styles.name}>
                  {clauseValueTitle}
                </Text>
                <Amount typography="h5" color="darkGreyBlue" text={clauseValue} />
              </View>
            ))}
          </View>
        ))}
        {servicesOf(res).map(({ name, explanation }) => (
          <View key={name} style={styles.group}>
            <Heading>{name}</Heading>
            <Text color="blueGrey">{explanation}</Text>
          </View>
        ))}
        <View style={styles.total}>
          <Text typography="h3" color="navyBlue" style={styles.name}>
            Ödenecek Tutar
          </Text>
          <Amount typography="h1Small" color="primary" text={`${grossPremium} TL`} />
        </View>
      </View>
    </PurchaseStep>
  );
}

/**
 * The role tells screen readers that this is a heading, which the type size alone does not.
 */
const Heading = ({ children }: { children: string }) => (
  <Text typography="h3" color="navyBlue" role="heading">
    {children}
  </Text>
);

/**
 * The insurer's services drop out where their name is empty or missing; the last one has a fixed
 * name and stays. Names serve as keys in the list, so two services must not share one.
 */
const servicesOf = (premium: ICyberPremium) =>
  [
    {
      name: premium.clauseNameLegalConsultationKey,
      explanation: premium.clauseNameLegalConsultationValue,
    },
    {
      name: premium.clauseNamePersonalPasswordStealingKey,
      explanation: premium.clauseNamePersonalPasswordStealingValue,
    },
    {
      name: 'Bilgisayar Asistans Hizmeti',
      explanation:
        'Kişisel Billgisayarlarında (Masaüstü bilgisayar, Laptop) yaşayacakları her türlü teknik sorunun çözümü için telefon üzerinden teknik destek verilecektir.',
    },
  ].filter(({ name }) => name);

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, paddingHorizontal: 16 },
  group: { gap: 8, paddingVertical: 14, borderBottomWidth: 1, borderColor: '#eef1f6' },
  row: { flexDirection: 'row', gap: 12 },
  name: { flex: 1 },
  total: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 16 },
});
