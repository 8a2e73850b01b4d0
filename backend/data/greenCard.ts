/*
 * Prices a green card by the week, stores it through offer as a proposal of the owner and returns
 * what offered makes of the record.
 */
import type { IOffer } from '../../src/stores/offer.ts';
import type { Customer } from './customers.ts';
import { read } from './dates.ts';
import { offer, offered, unlimited } from './proposals.ts';

const PER_WEEK = 585;
const ROAD_ASSISTANCE = 240;

interface GreenCardRequest {
  licencePlateInfo: { plateCityCode: string; plateNumber: string };
  make: string;
  policyStartDate: string;
  policyEndDate: string;
  velmiraAssistance: boolean;
}

/** The price grows with each week abroad. */
export function offerGreenCard(owner: Customer, request: GreenCardRequest): IOffer {
  // What remains in vehicle, the plate and the make, goes into the proposal unchanged.
  const { policyStartDate, policyEndDate, velmiraAssistance, ...vehicle } = request;
  // A started week counts in full: 15 days are 2.14 weeks, so 3, which cost 1,755, or 1,995 with
  // assistance.
  const weeks = Math.ceil(read(policyEndDate).diff(read(policyStartDate), 'day') / 7);
  const { record } = offer(owner, {
    product: '416',
    premium: weeks * PER_WEEK + (velmiraAssistance ? ROAD_ASSISTANCE : 0),
    covers: [
      ['1000101', 'Maddi Hasar', unlimited],
      ['1000103', 'Bedeni Hasar', unlimited],
    ],
    policyStartDate,
    ...vehicle,
  });
  return offered(record);
}
