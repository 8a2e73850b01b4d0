/*
 * Accepting this offer copies the address code and floor area from the route's `requestData` into
 * the housing store of the current area, together with the buyer's contact number, and chooses the
 * housing product there. Then it replaces the history of the parent navigator with the housing
 * form, so the store is filled before that screen opens. Leaving goes home and writes nothing to
 * the stores here.
 */
import { CommonActions } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { OfferPage } from '../../../Components/OfferPage';
import { Picture } from '../../../Components/Picture';
import { Text } from '../../../Components/Text';
import { chooseProduct } from '../../../journeys/purchases';
import { goHome } from '../../../navigation';
import type { DaskRoutes } from '../../../navigation/routes/dask';
import { products } from '../../../products';
import { buyer, useHousingStore } from '../../../stores';
import { useArea } from '../../../stores/areas';

type Props = StackScreenProps<DaskRoutes, 'OfferAfterPayment'>;

/** A housing insurance for the home that has just got its earthquake insurance. */
export function OfferAfterPayment({ navigation, route }: Props) {
  const area = useArea();
  // `grossPremium` is put into the text as it comes, so it has to arrive ready for display.
  const { requestData, grossPremium } = route.params;

  const insureHome = () => {
    const { uavtCode, storeyArea } = requestData.information;
    const home = useHousingStore.in(area);
    home.setUavtCodeForHousing(uavtCode);
    home.setExternalContactNumber(buyer(area).externalContactNumber);
    home.setStoreyArea(storeyArea);
    chooseProduct(area, products.housing.extCode);
    // The parent gets the reset because `HousingNavigator` is a route outside this stack. With
    // `index: 0` and one route, going back can't lead to this offer again.
    navigation.getParent()?.dispatch(
      CommonActions.reset({
        index: 0,
        routes: [{ name: 'HousingNavigator', params: { screen: 'GeneralInformation' } }],
      }),
    );
  };

  return (
    <OfferPage
      picture={
        <Picture group="DaskAndHouse" name="homeIllustrationAlternative" style={styles.picture} />
      }
      product="Yeni Nesil Konut Sigortası"
      onBuy={insureHome}
      onLeave={goHome}
    >
      <Text typography="h3" color="darkGreyBlue" center>
        SİZE ÖZEL{' '}
        <Text typography="h3" color="primary">
          {grossPremium} TL'DEN
        </Text>{' '}
        BAŞLAYAN FİYATIYLA
      </Text>
    </OfferPage>
  );
}

const styles = StyleSheet.create({ picture: { width: 229, height: 124 } });
