import { openArea } from '../../navigation/areas';
import { products } from '../../products';
import { DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { useInsurance, useSalesChannel } from '../../stores';
import { buy, buyCasco, chooseProductAndCategory, purchasePage } from '../purchases';
import { isHeaderCode, queryOf } from './linkText';

/** How the purchases begin that a link can name as its sale. */
const sales = new Map<string | null, (link: string) => unknown>([
  [
    'dask',
    () =>
      openArea('HomeInsuranceDetailsNavigator', purchasePage(products.dask), (area) => {
        chooseProductAndCategory(area, products.dask);
        useInsurance.in(area).setIsFromLink(true);
      }),
  ],
  ['kasko', buyCasco],
  ['konut', () => buy(products.housing)],
]);

/** Begins a purchase that is booked on the sales channel which sent the link. */
export function saleRedirectToProduct(link: string) {
  const query = queryOf(link);
  sales.get(query.get('sale'))?.(link);

  const channel = query.get('channel') ?? DEFAULT_SALES_CHANNEL;
  const { setActiveChannel } = useSalesChannel.getState();
  setActiveChannel(isHeaderCode(channel) ? channel : DEFAULT_SALES_CHANNEL);
}

/** Whether the path of the link names the same purchase, which would then lie there twice. */
export function isBegunBySale(link: string, segment: string) {
  const sale = queryOf(link).get('sale');
  return sale !== null && sales.has(sale) && segment.startsWith(sale);
}
