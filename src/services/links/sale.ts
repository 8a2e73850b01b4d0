/*
 * Reads the sales channel and the product from a link's query. The channel is set first, even
 * where `sale` names no known product and so no purchase opens.
 */
import { useContact, useSalesChannel } from '../../stores';
import { DEFAULT_SALES_CHANNEL } from '../agencyAndChannel';
import { isHeaderCode, queryOf } from './linkText';
import { buy, buyCasco, purchases } from './purchases';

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
      return buy(purchases.dask);
    case 'kasko':
      // The whole link goes along, because the plate is read from it.
      return buyCasco(link);
    case 'konut':
      return buy(purchases.housing);
  }
}
