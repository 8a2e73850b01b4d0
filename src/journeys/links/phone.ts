import { getParameterByName } from '../../GlobalFunctions';
import type { ISellingAgencyParams } from '../../navigation/routes/phone';
import { products } from '../../products';
import { useUtilStore } from '../../stores';
import { buy } from '../purchases';
import { decode, isHeaderCode, queryOf, segmentOf } from './linkText';

export const PHONE_INSURANCE = 'phoneInsurance';

/** Begins a phone insurance that an agency sells through its own link. */
export function redirectToProduct(link: string) {
  if (queryOf(link).get('redirect') !== PHONE_INSURANCE) return;
  useUtilStore.getState().setFromLink(true);

  const segment = segmentOf(link);
  // A link that begins with that word opens the purchase as well: it would be there twice.
  if (!segment.startsWith(PHONE_INSURANCE) && sellerIn(segment)) buyPhoneInsurance(segment);
}

/** Begins a phone insurance, with the agency that the link names, if it does. */
export function buyPhoneInsurance(segment: string) {
  const seller = sellerIn(segment);
  buy(
    products.phone,
    seller && {
      screen: 'PhoneInsuranceStack',
      params: { screen: 'DravoFlow', params: seller },
    },
  );
}

function sellerIn(segment: string): ISellingAgencyParams | undefined {
  const ac = decode(getParameterByName('ac', segment) ?? '');
  const an = decode(getParameterByName('an', segment) ?? '');
  return ac && an && isHeaderCode(ac) ? { ac, an } : undefined;
}
