/*
 * Takes cards and orders and leads the customer to the bank and back. A new card needs a wallet
 * first: `/getSessionToken` opens one and `/saveNewCard` uses it up. `/createOrder` places an
 * order whose form id leads through `/redirectTo3ds` to the bank, and whose order id serves to ask
 * `/isPaymentCompleted` for the outcome. `/createFreePolicy` places an order without card fields
 * and answers at once.
 */
import { isDeepStrictEqual } from 'node:util';
import { Hono } from 'hono';
import { z } from 'zod';
import type { INewCardRequest, IPaymentOrderResult } from '../src/services/payment.ts';
import { wayToBank } from './data/bankPage.ts';
import { decipherCard } from './data/cardCipher.ts';
import { keepCard, openWallet, paysInInstallments, refuseCard, useUpWallet } from './data/cards.ts';
import { buyerWithNumber } from './data/customers.ts';
import {
  nextAnswer,
  type PaidOrder,
  placedOrder,
  placeFreeOrder,
  placeOrder,
} from './data/orders.ts';
import type { Order } from './data/payables.ts';
import { BANK_PORT } from './ports.ts';
import {
  agencyAndChannel,
  filledText,
  flag,
  id,
  json,
  number,
  points,
  returned,
  tckn,
  text,
} from './request.ts';

/**
 * Shared by orders with and without a card. The ids are optional because an order may name a
 * proposal, or a policy with its debt instalments, or just a `paymentCacheId`. A list of debt
 * instalments may be left out but not be empty.
 */
const order = {
  installment: filledText,
  installmentType: filledText,
  paymentCacheId: returned.optional(),
  proposalNumber: returned.optional(),
  revisionNumber: returned.optional(),
  externalContactNumber: text.optional(),
  tckn: text.optional(),
  grossPremiumTL: number.optional(),
  moneyPointAmount: points,
  moneyPointTransactionId: id.nullish(),
  earthQuakeModelDto: z.looseObject({}).optional(),
  serdoCacheDto: z.looseObject({}).optional(),
  debtInstallmentNumberList: z.array(id).min(1).optional(),
  policyNumber: text.optional(),
  renewalNumber: text.optional(),
};

/** Visitors buy, too: nothing here needs a sign-in. */
export const payment = new Hono()
  .get('/card-is-contracted-or-not/:bin', (c) => c.json(paysInInstallments(c.req.param('bin'))))

  .get('/getSessionToken/:externalContactNumber', (c) => {
    const customer = buyerWithNumber(c.req.param('externalContactNumber'));
    return c.json(openWallet(customer));
  })

  .post(
    '/saveNewCard',
    agencyAndChannel,
    json<INewCardRequest>({
      cardNumber: filledText,
      creditCardHolderFirstName: filledText,
      creditCardHolderLastName: filledText,
      encryptedCardData: z.unknown(),
      sessionToken: filledText,
      expMonth: filledText,
      expYear: filledText,
      externalContactNumber: filledText,
      tckn,
      agencyCode: filledText,
      policyTypeExtCode: text,
      saved: flag.optional(),
    }),
    (c) => {
      const request = c.req.valid('json');
      // The token is used up before the checks that follow, so an attempt refused below still
      // costs it and the client has to fetch another.
      const { owner, walletToken, nonce } = useUpWallet(request.sessionToken);
      const { externalContactNumber } = owner.record;
      if (request.externalContactNumber !== externalContactNumber) {
        refuseCard('the wallet token was given to another customer');
      }
      const card =
        decipherCard(request.encryptedCardData, walletToken, nonce) ??
        refuseCard('the enciphered card cannot be read with this wallet token');
      const { cardNumber, creditCardHolderFirstName: name, creditCardHolderLastName } = request;
      // Must have the same keys and form as the deciphered card, because the comparison is deep
      // and strict. The names are joined without a space, as in "MehmetDemir"; an additional field
      // on either side would refuse the card.
      const typed = {
        number: cardNumber,
        holder: name + creditCardHolderLastName,
        month: request.expMonth,
        year: request.expYear,
      };
      if (!isDeepStrictEqual(card, typed)) {
        refuseCard('the enciphered card is not the one beside it');
      }
      const holder = `${name} ${creditCardHolderLastName}`;
      // The holder is kept with a space between the names. A request without `saved` lists the
      // card; only an explicit false keeps it off the list.
      return c.json(keepCard(owner, { cardNumber, holder, isListed: request.saved ?? true }));
    },
  )

  .post(
    '/createOrder',
    json<PaidOrder>({
      ...order,
      bankAccountId: returned,
      cardToken: returned,
      numberOfInstalment: filledText,
      cvv: text,
    }),
    (c) => {
      const { orderId, formId } = placeOrder(c.req.valid('json'));
      const answer: IPaymentOrderResult = { orderId, formId };
      return c.json(answer);
    },
  )

  .post('/createFreePolicy', json<Order>(order), (c) => c.json(placeFreeOrder(c.req.valid('json'))))

  .get('/redirectTo3ds/:formId', (c) => {
    // Keeps the scheme and host by which the client reached this server and changes the port, so a
    // phone that came by a network address is not sent to its own localhost.
    const bank = new URL('/', c.req.url);
    bank.port = String(BANK_PORT);
    return c.html(wayToBank(placedOrder({ formId: c.req.param('formId') }), bank.href));
  })

  .get('/isPaymentCompleted/:orderId', (c) =>
    c.json(nextAnswer(placedOrder({ orderId: c.req.param('orderId') }))),
  );
