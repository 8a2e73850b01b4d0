import { fireBaseController } from '../../controllers/fireBaseController';
import { eventkeys, SDKController } from '../../controllers/SDKController';
import { checkHasCascoProposal, checkHasTarvoCascoProposal } from '../../journeys/existingProposal';
import { goTo } from '../../navigation';
import { type PurchasePage, productOf, products } from '../../products';
import {
  type ChosenProduct,
  useAuth,
  useContact,
  useHousingAndDaskStore,
  useInsurance,
  useProposal,
} from '../../stores';

const sdk = new SDKController();

/** Begins the purchase of a product from the list. */
export function openProduct(product: ChosenProduct) {
  fireBaseController().logEvents('policy_card_click', {
    product_name: product.name.toLocaleLowerCase('tr'),
    product_code: product.extCode,
  });
  useInsurance.getState().setProduct(product);
  useProposal.getState().resetProposal();

  const sold = productOf(product.extCode);
  if (sold?.attribution) sdk.trackEvent(eventkeys[sold.attribution]);
  if (sold?.insuranceType) useHousingAndDaskStore.getState().setInsuranceType(sold.insuranceType);

  // A visitor is asked about his open proposals later, when it is known who he is.
  const { tckn } = useContact.getState();
  if (useAuth.getState().isUserLoggedIn) {
    if (sold === products.casco) return checkHasCascoProposal(tckn, 'CascoInsurance');
    if (sold === products.tarvoCasco) return checkHasTarvoCascoProposal(tckn, 'TarvoCascoCarousal');
  }
  return goTo(sold?.purchase ?? formFor(product));
}

/** The products without a purchase of their own share a form, which is told what it is for. */
const formFor = (item: ChosenProduct): PurchasePage => ({
  screen: 'OtherInsuranceStack',
  params: { screen: 'InsuranceDetails', params: { item } },
});
