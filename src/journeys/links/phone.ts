import { getParameterByName } from '../../GlobalFunctions';
import { products } from '../../products';
import { useUtilStore } from '../../stores';
import { decode, isHeaderCode, queryOf, segmentOf } from './linkText';
import { buy } from './purchases';

/** Begins a phone insurance that an agency sells through its own link. */
export function redirectToProduct(link: string) {
  if (queryOf(link).get('redirect') !== 'phoneInsurance') return;
  useUtilStore.getState().setFromLink(true);

  const segment = segmentOf(link);
  const ac = decode(getParameterByName('ac', segment) ?? '');
  const an = decode(getParameterByName('an', segment) ?? '');
  if (!ac || !an || !isHeaderCode(ac)) return;
  buy(products.phone, {
    screen: 'PhoneInsuranceStack',
    params: { screen: 'DravoFlow', params: { ac, an } },
  });
}
