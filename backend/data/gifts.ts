/*
 * Holds the gift catalogue and, in memory, the gifts that customers took. keepGift puts each in
 * front, and giftsOf finds them by comparing the owner object itself, so a copy of a customer has
 * none.
 */
import type { IGift } from '../../src/services/gifts.ts';
import type { IContactGift } from '../../src/services/userpoint.ts';
import type { Customer } from './customers.ts';

/** Shops and platforms that give a code for points. The fuel stations send theirs by SMS. */
export const giftCatalogue: IGift[] = [
  gift(11, 'Çarşıpark'),
  gift(12, 'Yolyakıt'),
  gift(13, 'Petrolen'),
  gift(14, 'Kitapçım'),
  { ...gift(15, 'Yolyakıt Tarvo'), pointTypeName: 'tarvoCascoPoint' },
  { ...gift(16, 'Sinemaks'), isAvailable: false },
];

const sentBySms = [12, 13, 15];

/** The newest first. */
const gifts: { owner: Customer; gift: IContactGift }[] = [];

export const giftsOf = (owner: Customer) =>
  gifts.filter((kept) => kept.owner === owner).map(({ gift }) => gift);

export const keepGift = (owner: Customer, gift: IContactGift) => gifts.unshift({ owner, gift });

/**
 * Gifts 12, 13 and 15 give null; gift 11 gives VLM-11- and the time in base 36.
 */
export const codeFor = ({ giftId }: IGift) =>
  sentBySms.includes(Number(giftId))
    ? null
    : `VLM-${giftId}-${Date.now().toString(36).toUpperCase()}`;

/**
 * Has to stay a hoisted function, since giftCatalogue above calls it while the module loads.
 */
function gift(giftId: number, giftName: string): IGift {
  return { giftId, giftName, pointTypeName: 'vsPoint', isAvailable: true, isFreeFormat: true };
}
