/*
 * Shows an offer page with two ways out: buying opens the home area at the Serdo screen with the
 * product already chosen, and leaving goes back.
 */
import { StyleSheet } from 'react-native';
import { OfferPage } from '../Components/OfferPage';
import { Picture } from '../Components/Picture';
import { Text } from '../Components/Text';
import { goBackOnce } from '../navigation';
import { openArea } from '../navigation/areas';
import { products } from '../products';
import { useInsurance } from '../stores';

/**
 * The product as the insurance store expects it, with the code taken from the shared product list.
 */
const serdo = {
  name: 'SERDO',
  extCode: products.flightDelay.extCode,
  value: 'Serdo',
  description:
    'Kalkış veya varış noktası Türkiye olan tüm uçuşlarda, 120 dakikayı aşan uçuş gecikmesi ya da iptali durumunda 1000 TL tazminat ödemesi anında hesabınızda. ',
};

/** Offers the flight-delay insurance to whoever has just insured a journey. */
export default function FlightInfoOffer() {
  // The product is set in the store of the area being opened, which the callback receives, and not
  // in a store that belongs to this page.
  const buy = () =>
    openArea(
      'HomeInsuranceDetailsNavigator',
      { screen: 'TravelStack', params: { screen: 'Serdo' } },
      (area) => useInsurance.in(area).setProduct(serdo),
    );

  return (
    <OfferPage
      picture={<Picture group="insurancePolicy" name="serdo" style={styles.picture} />}
      product="Serdo Sigortası "
      onBuy={buy}
      onLeave={goBackOnce}
    >
      <Text typography="text16" color="darkGreyBlue" center>
        ile uçuşunuzun gecikmesi veya iptaline karşı kendinizi hemen garantiye alabilirsiniz.
      </Text>
    </OfferPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 229, height: 124 } });
