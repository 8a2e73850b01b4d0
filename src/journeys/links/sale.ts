import { products } from '../../products';
import { DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { useInsurance, useSalesChannel } from '../../stores';
import { buy, buyCasco } from '../purchases';
import { isHeaderCode, queryOf } from './linkText';

/** Begins a purchase that is booked on the sales channel which sent the link. */
export function saleRedirectToProduct(link: string) {
  const query = queryOf(link);
  const sale = query.get('sale');
  if (sale === 'dask') {
    buy(products.dask);
    useInsurance.inFront().setIsFromLink(true);
  }
  if (sale === 'kasko') buyCasco(link);
  if (sale === 'konut') buy(products.housing);

  const channel = query.get('channel') ?? DEFAULT_SALES_CHANNEL;
  const { setActiveChannel } = useSalesChannel.getState();
  setActiveChannel(isHeaderCode(channel) ? channel : DEFAULT_SALES_CHANNEL);
}

/** Whether the path of the link names the same purchase, which would then lie there twice. */
export const isBegunBySale = (link: string, segment: string) =>
  ['dask', 'kasko', 'konut'].some(
    (word) => segment.startsWith(word) && queryOf(link).get('sale') === word,
  );
