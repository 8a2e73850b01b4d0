import { ScrollView, StyleSheet } from 'react-native';
import { PageContainer } from '../Components/PageContainer';
import { Picture } from '../Components/Picture';
import { PressableOpacity } from '../Components/PressableOpacity';
import { RadiusButton } from '../Components/RadiusButton';
import { Text } from '../Components/Text';
import { useIdentifier } from '../Components/useIdentifier';
import { go, goBackOnce } from '../navigation';
import { products } from '../products';
import { useInsurance } from '../stores';

const serdo = {
  name: 'SERDO',
  extCode: products.flightDelay.extCode,
  value: 'Serdo',
  description:
    'Kalkış veya varış noktası Türkiye olan tüm uçuşlarda, 120 dakikayı aşan uçuş gecikmesi ya da iptali durumunda 1000 TL tazminat ödemesi anında hesabınızda. ',
  routeTo: '',
};

/** Offers the flight-delay insurance to whoever has just insured a journey. */
export default function FlightInfoOffer() {
  const identify = useIdentifier();
  const { setProduct } = useInsurance();

  const buy = () => {
    setProduct(serdo);
    go('HomeInsuranceDetailsNavigator', { screen: 'TravelStack', params: { screen: 'Serdo' } });
  };

  return (
    <PageContainer>
      <ScrollView contentContainerStyle={styles.offer} showsVerticalScrollIndicator={false}>
        <Picture group="insurancePolicy" name="serdo" style={styles.picture} />
        <Text typography="h1Small" color="darkGreyBlue" center role="heading" style={styles.title}>
          Sizin için bir teklifimiz var!
        </Text>
        <Text typography="h2" color="primary" center style={styles.product}>
          Serdo Sigortası{' '}
        </Text>
        <Text typography="text16" color="darkGreyBlue" center style={styles.promise}>
          ile uçuşunuzun gecikmesi veya iptaline karşı kendinizi hemen garantiye alabilirsiniz.
        </Text>
        <RadiusButton
          {...identify('buy')}
          innerText="Satın Al"
          disabled
          onPress={buy}
          style={styles.buy}
        />
        <PressableOpacity {...identify('backToHome')} onPress={goBackOnce} style={styles.back}>
          <Text typography="h3" color="primary">
            Ana Sayfaya Dön
          </Text>
        </PressableOpacity>
      </ScrollView>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  offer: { alignItems: 'center', paddingTop: 100, paddingBottom: 24 },
  picture: { width: 229, height: 124 },
  title: { marginTop: 50 },
  product: { marginTop: 20 },
  promise: { marginTop: 10 },
  buy: { marginTop: 30 },
  back: { marginTop: 15, padding: 8 },
});
