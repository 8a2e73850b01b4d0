/*
 * Builds the stack that leads from the list of proposals through basket or declaration to payment
 * and documents. Screens are reached by name, and openProposal relies on 'Basket' and
 * 'HeightAndWeight'. Two titles are made from the group of the selected proposal, so the navigator
 * has to render again when the selection changes.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { appStack } from '../../Components/appStack';
import { HeaderWithBackTitle } from '../../Components/Headers/HeaderWithBackTitle';
import { lazyScreen } from '../../Components/lazyScreen';
import type { OffersRoutes } from '../../navigation/routes/offers';
import { useFreshStart } from '../../Purchase/useFreshStart';
import { categoryOfGroup } from '../../products/useConstant';
import { useProposal } from '../../stores';
import { YDSRoute } from '../../stores/placeholders/tables';
import Payment from '../Payment/Payment';
import PdfPage from '../PdfPage';
import { Basket } from './Basket';
import { HeightAndWeight } from './HeightAndWeight';
import { GeneralOffers } from './SalesByLink/GeneralOffers';
import { ProposalUserDetails } from './SalesByLink/ProposalUserDetails';
import { YDS } from './SalesByLink/unopened/YDS';
import { UserOffers } from './UserOffers';

const Stack = createStackNavigator<OffersRoutes>();

/**
 * Made once, outside the component: a screen created while rendering would be a new component type
 * each time and lose its state. The import sits inside a function, which leaves it to lazyScreen
 * when the housing pages are loaded.
 */
const DASK = lazyScreen(() => import('../Housing/DASK'));
const HousingNavigator = lazyScreen(() => import('../Housing/HousingNavigator'));

/** The proposals made for the customer, and the way from each of them to the policy. */
export default function OfferNavigator() {
  const { selectedProposal } = useProposal();
  // Without a known category the name is empty, and the titles are left with their fixed words,
  // such as 'Teklif Detayı'.
  const group = categoryOfGroup(selectedProposal.proposalGroup)?.name ?? '';
  useFreshStart({ beginnings: ['UserOffers'], personal: ['UserOffers'] });
  // ProposalUserDetails takes its title from its own parameters, so whoever opens it has to pass
  // headerTitle.
  return (
    <Stack.Navigator {...appStack}>
      <Stack.Screen
        name="UserOffers"
        component={UserOffers}
        options={HeaderWithBackTitle('Tekliflerim')}
      />
      <Stack.Screen
        name="Basket"
        component={Basket}
        options={HeaderWithBackTitle(`${group} Teklif Detayı`)}
      />
      <Stack.Screen
        name="ProposalUserDetails"
        component={ProposalUserDetails}
        options={({ route }) => HeaderWithBackTitle(route.params.headerTitle)}
      />
      <Stack.Screen name="YDS" component={YDS} initialParams={YDSRoute[0]} />
      <Stack.Screen
        name="HeightAndWeight"
        component={HeightAndWeight}
        options={HeaderWithBackTitle('Tamamlayıcı Sağlık Sigortası')}
      />
      <Stack.Screen
        name="GeneralOffers"
        component={GeneralOffers}
        options={HeaderWithBackTitle('Tekliflerim')}
      />
      <Stack.Screen
        name="PdfPage"
        component={PdfPage}
        options={HeaderWithBackTitle('Poliçe Dokümanı')}
      />
      <Stack.Screen name="DASK" component={DASK} options={HeaderWithBackTitle('Dask Satın Al')} />
      <Stack.Screen
        name="PaymentProcess"
        component={Payment}
        options={HeaderWithBackTitle(`${group} Sigortası Satın Al`)}
      />
      <Stack.Screen name="HousingNavigator" component={HousingNavigator} />
    </Stack.Navigator>
  );
}
