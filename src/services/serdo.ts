import type { ISerdoPremiumRequest, SerdoPremium } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { get, path, post } from './client';
import { blankOr, choices, extCodeRef, flag, key, maybe, number, record } from './client/schemas';

/** The airports between which a flight can be insured. */
export const getAirlines = () => get(path`/serdo/getAirlines`, choices(extCodeRef));

interface ICalculatePremium extends Seller {
  _calculatePremiumRequest: ISerdoPremiumRequest;
}

/** What the insurance of a flight against delay costs, after the points that are spent on it. */
export const calculatePremium = ({ _calculatePremiumRequest, agencyCode }: ICalculatePremium) =>
  post(
    path`/serdo/calculatePremium`,
    _calculatePremiumRequest,
    record<SerdoPremium>({
      grossPremiumTl: number,
      grossPremium: maybe(number),
      paymentCacheId: key,
    }),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export interface IContactIban {
  tckn: string;
  /** Without blanks. */
  iban: string;
}

/** Where a compensation is paid to. False, or an empty answer, when the IBAN is not the customer's. */
export const saveContactIban = (request: IContactIban) =>
  post(path`/serdo/saveIban`, request, blankOr(flag, false));
