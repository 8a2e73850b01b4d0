/*
 * Prices insurance for a pet, turns the chosen plan into a proposal and sells gift plans without a
 * charge to holders of the pet card. A client sends the same pet data first for the prices and
 * then, with the index of a plan, for the proposal. Plans that are gifts are remembered in
 * `gifts`, and `/giftPayment` sells nothing that is not in there. Plans that are no gift are not
 * sold here.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type {
  ICardHolder,
  ICardHolderCheck,
  IGiftPaymentRequest,
  IPetPremiumRequest,
} from '../src/services/pet.ts';
import { buyerWithNumber } from './data/customers.ts';
import { assertUnsold, expectSame, refuseOrder } from './data/payables.ts';
import { breedsOf, isPetCard, nameOf, petPlans } from './data/pets.ts';
import { offer, offered, type Proposal, proposalWithNumber, sell } from './data/proposals.ts';
import { wayToPay } from './data/waysToPay.ts';
import { refuse } from './refusal.ts';
import {
  agencyAndChannel,
  day,
  filledText,
  flag,
  json,
  number,
  returned,
  text,
} from './request.ts';

const pet = json<IPetPremiumRequest>({
  breed: filledText,
  chipNo: text,
  colour: filledText,
  dateOfBirth: day,
  externalContactNumber: filledText,
  petGenderVORef: filledText,
  petName: filledText,
  petTypeVORef: filledText,
  petCardExists: flag,
  plan: number,
  paymentTermVoRefCode: returned.optional(),
  renewal: flag.optional(),
});

/** Proposals that cost holders of the pet card nothing. */
const gifts = new Set<Proposal>();

/** Insurance for cats and dogs. */
export const paw = new Hono()
  .get('/petTypes/:petTypeCode', (c) =>
    c.json(breedsOf(c.req.param('petTypeCode')).map((title) => ({ title }))),
  )

  .post('/calculateLumvoPremiums', agencyAndChannel, pet, (c) =>
    c.json(petPlans(c.req.valid('json'))),
  )

  .post('/createLumvoProposal', agencyAndChannel, pet, (c) => {
    const request = c.req.valid('json');
    const owner = buyerWithNumber(request.externalContactNumber);
    // `plan` is a position in the freshly calculated list, so 0 takes the first plan. An index
    // outside the list yields undefined and ends in the refusal. The plans are calculated again
    // here, so the premium comes from the server and not from the request.
    const plan = petPlans(request)[request.plan] ?? refuse('Lütfen bir plan seçiniz.');
    // Cover codes follow the position in the plan: the first becomes 5000101, the second 5000102.
    // Reordering the covers of a plan therefore changes their codes.
    const proposal = offer(owner, {
      product: '255',
      premium: plan.grossPremiumTl,
      covers: plan.covers.map(({ value, extCode }, index) => [
        String(5_000_101 + index),
        value,
        Number(extCode),
      ]),
      pet: nameOf(request),
    });
    // The set compares by identity, so `proposalWithNumber` must hand back this very object later.
    // It lives in memory and is empty again after a restart.
    if (plan.gift) gifts.add(proposal);

    return c.json(offered(proposal.record));
  })

  .post('/isSorvaCard', agencyAndChannel, json({ binNo: number.nullable() }), (c) =>
    c.json(isPetCard(String(c.req.valid('json').binNo))),
  )

  .post(
    '/validateLumvoCreditCardHolderName',
    json<ICardHolderCheck>({
      name: text,
      surname: text,
      creditCardHolderName: text,
      creditCardHolderSurname: text,
    }),
    (c) => {
      const check = c.req.valid('json');
      const customer = capitals(`${check.name} ${check.surname}`);
      const creditCardHolder = capitals(
        `${check.creditCardHolderName} ${check.creditCardHolderSurname}`,
      );
      // The match is exact once both names are in capitals: "Ali İnce" equals "ALİ İNCE", but a
      // doubled space inside a name makes them differ.
      const answer: ICardHolder = {
        creditCardHolderInfoIsMatched: creditCardHolder === customer,
        creditCardHolder,
      };
      return c.json(answer);
    },
  )

  .post(
    '/giftPayment',
    agencyAndChannel,
    json<IGiftPaymentRequest>({
      creditCardDto: z.object({
        cardNumber: filledText,
        cardType: filledText,
        creditCardHolderFirstName: filledText,
        creditCardHolderLastName: filledText,
        creditCardHolderName: filledText,
        expMonth: filledText,
        expYear: filledText,
      }),
      externalContactNumber: filledText,
      proposalNumber: returned,
      revisionNumber: returned,
    }),
    (c) => {
      const request = c.req.valid('json');
      const proposal = proposalWithNumber(request.proposalNumber);
      const { externalContactNumber, email } = proposal.owner.record;
      expectSame('externalContactNumber', request.externalContactNumber, externalContactNumber);
      assertUnsold(proposal);
      if (!gifts.has(proposal)) refuseOrder('this plan is no gift');
      // A card that is not a pet card gets an empty answer, not an error. Nothing has been sold by
      // then, so the proposal can still be tried with another card.
      if (!isPetCard(request.creditCardDto.cardNumber)) return c.body(null);

      const { policyNumber } = sell(proposal, wayToPay(1, 0)).record;
      return c.json({ policyNumber, email: email?.email ?? '' });
    },
  );

/**
 * Turkish rules turn i into İ and ı into I. Without the locale both could become I, and different
 * names would match.
 */
const capitals = (name: string) => name.trim().toLocaleUpperCase('tr');
