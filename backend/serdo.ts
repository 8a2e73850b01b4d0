import { Hono } from 'hono';
import { z } from 'zod';
import type { IContactIban } from '../src/services/serdo.ts';
import type { ISerdoPremiumRequest } from '../src/stores/usePayment.ts';
import type { SerdoPremium } from '../src/stores/useTempSerdoStore.ts';
import { airports } from './data/airports.ts';
import { buyerWithNumber } from './data/customers.ts';
import { read } from './data/dates.ts';
import { assertAffordable } from './data/points.ts';
import { quote } from './data/quotes.ts';
import { inCents, wayToPay } from './data/waysToPay.ts';
import { refuse } from './refusal.ts';
import { agencyAndChannel, day, filledText, json, points, tckn, text } from './request.ts';

type Flight = Omit<ISerdoPremiumRequest, 'moneyPointAmount'>;

const PREMIUM = 189.9;
const airport = z.enum(airports.map(({ extCode }) => extCode));

/** Insurance against the delay of a flight. */
export const serdo = new Hono()
  .get('/getAirlines', (c) => c.json(airports))

  .post(
    '/calculatePremium',
    agencyAndChannel,
    json<Flight & { moneyPointAmount?: number | null }>({
      externalContactNum: filledText,
      flightFromDestinationVORef: airport,
      flightToDestinationVORef: airport,
      flightTicketDate: day,
      flightTicketNumber: filledText,
      moneyPointAmount: points,
    }),
    (c) => {
      const flight = c.req.valid('json');
      const owner = buyerWithNumber(flight.externalContactNum);
      if (flight.flightFromDestinationVORef === flight.flightToDestinationVORef) {
        refuse('Kalkış ve iniş yeri aynı olamaz.');
      }
      const spent = flight.moneyPointAmount ?? 0;
      assertAffordable(owner, 'vsPoint', spent);

      const starts = read(flight.flightTicketDate);
      const ends = starts.add(1, 'day');
      const answer: SerdoPremium = {
        grossPremium: PREMIUM,
        grossPremiumTl: inCents(PREMIUM - spent),
        paymentCacheId: quote({
          owner,
          terms: { product: '486', starts, ends, premium: PREMIUM },
          waysToPay: (total) => [wayToPay(1, total)],
          detailsIn: 'serdoCacheDto',
        }),
      };
      return c.json(answer);
    },
  )

  .post('/saveIban', json<IContactIban>({ tckn, iban: text }), (c) =>
    c.json(isTurkishIban(c.req.valid('json').iban)),
  );

/** The check digits make the whole number, letters written as 10 to 35, leave 1 when divided by 97. */
function isTurkishIban(iban: string) {
  if (!/^TR\d{24}$/.test(iban)) return false;
  return BigInt(`${iban.slice(4)}2927${iban.slice(2, 4)}`) % 97n === 1n;
}
