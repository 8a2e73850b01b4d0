/*
 * Fills the shared offer page with a picture, a product name and fixed texts. Nothing is fetched
 * or worked out: the price is written into the text, so another price means a change here. Leaving
 * the page goes through goBackOnce.
 */
import { StyleSheet } from 'react-native';
import { OfferPage } from '../../../Components/OfferPage';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { goBackOnce } from '../../../navigation';

/** A housing insurance at a fixed price. */
export const OfferAfterPayment = () => (
  <OfferPage
    picture={
      <Picture group="DaskAndHouse" name="homeIllustrationAlternative" style={styles.picture} />
    }
    product="Yeni Nesil Konut Sigortası"
    onLeave={goBackOnce}
  >
    <Text typography="text16" color="darkGreyBlue" center>
      Siz seyahatteyken eviniz de güvende olsun.
    </Text>
    <Text typography="h3" color="darkGreyBlue" center style={styles.price}>
      ÜSTELİK SİZE ÖZEL FİYATIYLA SADECE :
    </Text>
    <Text typography="h1Small" color="primary" center>
      65 TL
    </Text>
  </OfferPage>
);

/**
 * The margin belongs to the line that announces the price, and sets it apart from the sentence
 * above and the amount below.
 */
const styles = StyleSheet.create({
  picture: { width: 229, height: 124 },
  price: { marginVertical: 16 },
});
