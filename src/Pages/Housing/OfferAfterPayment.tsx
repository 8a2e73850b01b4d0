/*
 * Offers housing insurance at a starting price once an earthquake insurance has been bought.
 * Accepting copies the home's data from the route params into the housing store, marks the
 * purchase as housing and then opens the first housing page in place of the navigation history.
 * The stores are filled before that move, so the new pages start with the data. The other button
 * goes home and leaves the stores as they are.
 */
import { CommonActions } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../../Components/Picture';
import { PressableOpacity } from '../../Components/PressableOpacity';
import { RadiusButton } from '../../Components/RadiusButton';
import { Text } from '../../Components/Text';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { goHome } from '../../navigation';
import type { DaskRoutes } from '../../navigation/routes/dask';
import { products } from '../../products';
import {
  findProduct,
  useContact,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
} from '../../stores';

type Props = StackScreenProps<DaskRoutes, 'OfferAfterPayment'>;

/** A housing insurance for the home that has just got its earthquake insurance. */
export function OfferAfterPayment({ navigation, route }: Props) {
  const identify = useProductIdentifier();
  // Both params are required. The premium is printed as it arrives, with no formatting here.
  const { requestData, grossPremium } = route.params;

  // Works through getState because it runs on a press and not during a render. The contact number
  // is thus the one held at that moment, and the page does not redraw when these stores change.
  const insureHome = () => {
    const { uavtCode, storeyArea } = requestData.information;
    const home = useHousingStore.getState();
    home.setUavtCodeForHousing(uavtCode);
    home.setExternalContactNumber(useContact.getState().externalContactNumber);
    home.setStoreyArea(storeyArea);
    useHousingAndDaskStore.getState().setInsuranceType('Housing');
    // The product may not be found. The insurance store then keeps the product it had and the move
    // goes on; GeneralInformation chooses the housing product itself when it gets the focus.
    const product = findProduct(products.housing.extCode)?.product;
    if (product) useInsurance.getState().setProduct(product);
    // HousingNavigator is a route of the parent, so the action goes there and not to this stack. A
    // reset to a single route at index 0 leaves no way back into the finished purchase. Without a
    // parent nothing is dispatched.
    navigation.getParent()?.dispatch(
      CommonActions.reset({
        index: 0,
        routes: [{ name: 'HousingNavigator', params: { screen: 'GeneralInformation' } }],
      }),
    );
  };

  // The explicit {' '} pieces are needed because JSX drops white space that contains a line break;
  // without them the price would stick to the words around it.
  return (
    <View style={styles.page}>
      <Picture group="DaskAndHouse" name="homeIllustrationAlternative" style={styles.picture} />
      <Text role="heading" typography="h1Small" color="darkGreyBlue" center>
        Sizin için bir teklifimiz var!
      </Text>
      <Text typography="h2" color="primary" center>
        Yeni Nesil Konut Sigortası
      </Text>
      <Text typography="h3" color="darkGreyBlue" center>
        SİZE ÖZEL{' '}
        <Text typography="h3" color="primary">
          {grossPremium} TL'DEN
        </Text>{' '}
        BAŞLAYAN FİYATIYLA
      </Text>
      <RadiusButton
        {...identify('buy')}
        innerText="Satın Al"
        disabled
        onPress={insureHome}
        style={styles.button}
      />
      <PressableOpacity {...identify('home')} onPress={goHome}>
        <Text typography="h3" color="primary">
          Ana Sayfaya Dön
        </Text>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 16, padding: 24, backgroundColor: 'white' },
  picture: { width: 229, height: 124, marginTop: 76 },
  button: { marginTop: 24 },
});
