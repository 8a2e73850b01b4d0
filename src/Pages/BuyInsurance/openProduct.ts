/*
 * Records the press on a product, makes that product the current one of the given area and leads
 * to the start of its purchase. The stores are written before any navigation, so the page that
 * opens finds the new product and a reset proposal. For the two casco products a customer who is
 * already known goes through a check for an existing proposal; in all other cases the way leads
 * straight to the purchase.
 */
import { fireBaseController } from '../../controllers/fireBaseController';
import { eventkeys, SDKController } from '../../controllers/SDKController';
import { checkHasCascoProposal, checkHasTarvoCascoProposal } from '../../journeys/existingProposal';
import { goTo } from '../../navigation';
import { type ProductRecord, products, purchaseOf } from '../../products';
import {
  isKnown,
  useContact,
  useHousingAndDaskStore,
  useInsurance,
  useProposal,
} from '../../stores';
import type { Area } from '../../stores/areas';

const sdk = new SDKController();

/** Begins the purchase of a product from the list. */
export function openProduct(area: Area, product: ProductRecord) {
  const { name, extCode, attribution, insuranceType } = product;
  // Lower case follows Turkish rules: "TRAFİK" is logged as "trafik", and a plain "I" becomes "ı".
  fireBaseController().logEvents('policy_card_click', {
    product_name: name.toLocaleLowerCase('tr'),
    product_code: extCode,
  });
  useInsurance.in(area).setProduct(product);
  useProposal.in(area).resetProposal();

  if (attribution) sdk.trackEvent(eventkeys[attribution]);
  if (insuranceType) useHousingAndDaskStore.in(area).setInsuranceType(insuranceType);

  // Others are asked about their open proposals later, when it is known who they are.
  const customer = useContact.getState();
  if (isKnown(customer)) {
    const { tckn } = customer;
    if (product === products.casco) return checkHasCascoProposal(area, tckn, 'CascoInsurance');
    if (product === products.tarvoCasco) {
      return checkHasTarvoCascoProposal(area, tckn, 'TarvoCascoCarousal');
    }
  }
  return goTo(purchaseOf(product));
}
