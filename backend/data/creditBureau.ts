import { randomUUID } from 'node:crypto';
import type { InsurerKey } from '../../src/stores/offer.ts';
import { refuse } from '../refusal.ts';
import type { Customer } from './customers.ts';

const smsCode = '123456';

/** The last time that each customer let the insurer ask for his credit score. */
const queries = new Map<Customer, { requestId: string; isConfirmed: boolean }>();

/** Sends a code, and names the query that it is for. Nobody gets one whose phone is not verified. */
export function askForScore(customer: Customer): string | undefined {
  queries.delete(customer);
  if (!customer.verified) return undefined;
  const requestId = randomUUID();
  queries.set(customer, { requestId, isConfirmed: false });
  return requestId;
}

export function confirmQuery(customer: Customer, requestId?: InsurerKey, code?: string) {
  const query = queries.get(customer);
  if (!query || query.requestId !== requestId || code !== smsCode) {
    refuse('Doğrulama kodu hatalı.', { exceptionCode: 'GD61349038' });
  }
  query.isConfirmed = true;
}

export const declineQuery = (customer: Customer) => queries.delete(customer);

export const hasKnownScore = (customer: Customer) => queries.get(customer)?.isConfirmed ?? false;
