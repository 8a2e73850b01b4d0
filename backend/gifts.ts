/*
 * Lists the gifts that points can buy, and sells one of them to the signed-in customer. A purchase
 * goes from the catalogue to the customer's points and then to a new code, which is kept with the
 * gift and sent back.
 */
import { Hono } from 'hono';
import type { IGiftPurchase } from '../src/services/gifts.ts';
import { inMonths } from './data/dates.ts';
import { codeFor, giftCatalogue, keepGift } from './data/gifts.ts';
import { spend } from './data/points.ts';
import { refuse } from './refusal.ts';
import { filledText, id, json, number } from './request.ts';
import { signedIn } from './session.ts';

export const gifts = new Hono()
  .post('/getGiftList', signedIn, json({ contactNumber: filledText }), (c) =>
    c.json({ data: { giftList: giftCatalogue } }),
  )

  .post(
    '/buyGift',
    signedIn,
    json<IGiftPurchase>({
      contactNumber: filledText,
      contactPhone: filledText,
      processId: filledText,
      point: number.int().positive(),
      giftId: id,
    }),
    (c) => {
      const { customer } = c.var;
      const { giftId, point } = c.req.valid('json');
      // Ids are compared as strings, so 7 and "7" name the same gift. One that is in the catalogue
      // but not available is refused like an unknown one.
      const gift =
        giftCatalogue.find(
          (offered) => String(offered.giftId) === String(giftId) && offered.isAvailable,
        ) ?? refuse('Seçtiğiniz platform şu anda kullanılamamaktadır.');
      // Points go first: if spending throws, no code is made and no gift is kept.
      spend(customer, gift.pointTypeName, point, {
        pointEventName: 'gift',
        policyTypeName: gift.giftName,
      });

      const giftCode = codeFor(gift);
      keepGift(customer, {
        giftSubType: gift.giftName,
        giftCode,
        point,
        expireDate: inMonths(3).toISOString(),
      });
      return c.json({ data: { giftCode } });
    },
  );
