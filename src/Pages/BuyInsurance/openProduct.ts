import { fireBaseController } from '../../controllers/fireBaseController';
import { go } from '../../controllers/navigation';
import { eventkeys, SDKController } from '../../controllers/SDKController';
import {
  checkHasCascoProposal,
  checkHasTarvoCascoProposal,
} from '../../services/openCascoProposal';
import {
  type ChosenProduct,
  USAGE_BASED_CASCO,
  useAuth,
  useContact,
  useHousingAndDaskStore,
  useInsurance,
  useProposal,
} from '../../stores';

/** Begins the purchase of a product from the list. */
export function openProduct(product: ChosenProduct) {
  fireBaseController().logEvents('policy_card_click', {
    product_name: product.name.toLocaleLowerCase('tr'),
    product_code: product.extCode,
  });
  useInsurance.getState().setProduct(product);
  useProposal.getState().resetProposal();
  return (purchaseOf[product.extCode] ?? fillInForm)(product);
}

const sdk = new SDKController();

/** By product code. */
const purchaseOf: Record<number, (product: ChosenProduct) => unknown> = {
  701: buyCasco,
  718: buyCasco,
  [USAGE_BASED_CASCO]: buyUsageBasedCasco,
  800: () => {
    sdk.trackEvent(eventkeys.buyDask);
    useHousingAndDaskStore.getState().setInsuranceType('DASK');
    go('DaskNavigator');
  },
  732: () => {
    sdk.trackEvent(eventkeys.buyHousing);
    useHousingAndDaskStore.getState().setInsuranceType('Housing');
    go('HousingNavigator');
  },
  410: () => {
    sdk.trackEvent(eventkeys.buyTraffic);
    go('TrafficInsuranceStack', { screen: 'TrafficInsurance' });
  },
  710: () => {
    sdk.trackEvent(eventkeys.buyYds);
    go('TravelStack', { screen: 'TravelAbroad' });
  },
  486: () => go('TravelStack', { screen: 'Serdo' }),
  956: () => go('HealthStackNavigator'),
  416: () => go('GreenCardStack', { screen: 'GreenCardFlow' }),
  255: () => go('PetInsuranceNavigator', { screen: 'PetOwnerInformation' }),
};

const fillInForm = (product: ChosenProduct) => go('InsuranceDetails', { item: product });

/** A visitor is asked about his open proposals later, when it is known who he is. */
function buyCasco() {
  sdk.trackEvent(eventkeys.buyCasco);
  return useAuth.getState().isUserLoggedIn
    ? checkHasCascoProposal(useContact.getState().tckn, 'CascoInsurance')
    : go('CascoInsuranceStack', { screen: 'CascoInsurance' });
}

function buyUsageBasedCasco() {
  sdk.trackEvent(eventkeys.buyCasco);
  return useAuth.getState().isUserLoggedIn
    ? checkHasTarvoCascoProposal(useContact.getState().tckn, 'TarvoCascoCarousal')
    : go('TarvoCascoInsuranceStack', { screen: 'TarvoCascoCarousal' });
}
