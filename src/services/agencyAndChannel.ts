import { useAgency, useContact, useSalesChannel } from '../stores';
import type { Area } from '../stores/areas';

/** The app's own digital agency. */
export const DEFAULT_AGENCY = '10040';
/** The app's own sales channel. */
export const DEFAULT_SALES_CHANNEL = '2000010';
/** The channel of customers who come from the partner bank's app. */
export const KORMO_SALES_CHANNEL = '2000021';
/** A sale by a branch of the partner bank. */
export const KORMO_BRANCH_SALES_CHANNEL = 'KORMOSS';

/** Whom a request is booked on, if not on the app itself. */
export interface Seller {
  agencyCode?: string;
}

/** The partner-bank branch that a customer came from; nothing for everybody else. */
export function branchCode(): string | undefined {
  return useContact.getState().kormoBranchInfo.branchCode || undefined;
}

/** A branch of the partner bank sells to its customers, whoever has made them an offer. */
export const sellingAgency = (agencyCode?: string) => branchCode() || agencyCode || DEFAULT_AGENCY;

/** Books a request on an agency and a channel. A branch customer always buys under his branch. */
export function getHeadersForAgencyAndSalesChannel(
  agencyCode = DEFAULT_AGENCY,
  salesChannel = DEFAULT_SALES_CHANNEL,
) {
  const branch = branchCode();
  if (!branch) {
    const { activeChannel } = useSalesChannel.getState();
    return { headers: { 'agency-code': agencyCode, 'sales-channel': activeChannel } };
  }
  const channel =
    salesChannel === KORMO_BRANCH_SALES_CHANNEL ? KORMO_BRANCH_SALES_CHANNEL : KORMO_SALES_CHANNEL;
  return { headers: { 'agency-code': branch, 'sales-channel': channel } };
}

/** Books a request on the agency that the customer has chosen. */
export const headersOfChosenAgency = (area: Area) =>
  getHeadersForAgencyAndSalesChannel(useAgency.in(area).selectedAgency.agencyNumber);
