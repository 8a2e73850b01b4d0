import { products } from '../../products';
import { DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { useContact, useSalesChannel } from '../../stores';
import { isHeaderCode, queryOf } from './linkText';
import { buy, buyCasco } from './purchases';

/** Begins a purchase that is booked on the sales channel which sent the link. */
export function saleRedirectToProduct(link: string) {
  const query = queryOf(link);
  const channel = query.get('channel') ?? DEFAULT_SALES_CHANNEL;
  useSalesChannel
    .getState()
    .setActiveChannel(isHeaderCode(channel) ? channel : DEFAULT_SALES_CHANNEL);

  switch (query.get('sale')) {
    case 'dask':
      useContact.getState().setIsFromLink(true);
      return buy(products.dask);
    case 'kasko':
      return buyCasco(link);
    case 'konut':
      return buy(products.housing);
  }
}
