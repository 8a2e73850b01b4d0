/*
 * Keeps the customers' loyalty points as a ledger of movements. No balance is stored: it is summed
 * up from the entries whenever it is needed, separately for each type of points. Earning and
 * spending add entries, and earning also leaves a message that the app fetches once. Customers are
 * compared as objects, so callers must pass the same instance each time.
 */
import { randomUUID } from 'node:crypto';
import type { ILoyaltyPointDetail, PointType } from '../../src/services/userpoint.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';
import type { IPointEvent, IPointMovement } from '../../src/stores/useUserBadgeStore.ts';
import { refuse } from '../refusal.ts';
import type { Customer } from './customers.ts';
import { inCents } from './waysToPay.ts';

interface Entry {
  owner: Customer;
  type: PointType;
  movement: IPointMovement;
}

const ledger: Entry[] = [];
const news = new Map<Customer, IPointEvent>();

export const enter = (owner: Customer, type: PointType, movement: IPointMovement) =>
  ledger.push({ owner, type, movement });

/** A payment with points belongs to the transaction in which the customer was told how many he has. */
const transactions = new Map<string, Customer>();

export function beginTransaction(owner: Customer) {
  const transactionId = randomUUID();
  transactions.set(transactionId, owner);
  return transactionId;
}

export function assertTransaction(owner: Customer, transactionId?: InsurerKey | null) {
  // A missing id becomes the string "undefined", which no transaction has, so it is refused too.
  // The transaction is kept after the check, because an order is checked when it is placed and
  // again when it is completed.
  if (transactions.get(String(transactionId)) !== owner) {
    refuse('Puanlarınız kullanılamadı. Lütfen tekrar deneyiniz.', {
      mistake: `${owner.record.tckn} has no points transaction "${transactionId}"`,
    });
  }
}

export function spend(
  owner: Customer,
  type: PointType,
  points: number,
  use: Pick<IPointMovement, 'pointEventName' | 'policyTypeName'>,
) {
  // Must come before the entry, or the payment would already be taken off the balance it is
  // checked against.
  assertAffordable(owner, type, points);
  const date = new Date().toISOString();
  enter(owner, type, { date, status: 'USED', campaignDefinition: null, points, ...use });
}

export function assertAffordable(owner: Customer, type: PointType, points: number) {
  if (points > pointsOf(owner, type).loyaltyPoints) {
    refuse('Puanınız bu işlem için yeterli değildir.');
  }
}

/** Rewards a customer. The app hears of it with its next request. */
export function earn(owner: Customer, type: PointType, points: number, campaign: string) {
  enter(owner, type, {
    date: new Date().toISOString(),
    status: 'ACTIVE',
    pointEventName: 'campaign',
    campaignDefinition: campaign,
    earnedPoints: points,
  });
  // Replaces news that hasn't been fetched yet, so only the last reward is told.
  news.set(owner, {
    campaignDefinition: campaign,
    pointStatus: 'ACTIVE',
    pointsEarned: points,
    processId: '',
  });
}

/** What the customer's last transaction earned. Told once: the app cheers each time it hears it. */
export function latestNews(owner?: Customer): IPointEvent {
  const event = owner && news.get(owner);
  if (owner) news.delete(owner);
  return event ?? { campaignDefinition: '', pointStatus: 'ZERO', pointsEarned: 0, processId: '' };
}

export function pointsOf(owner: Customer, type: PointType): ILoyaltyPointDetail {
  const pointsDetails = ledger
    .filter((entry) => entry.owner === owner && entry.type === type)
    .map(({ movement }) => movement);
  const loyaltyPoints = inCents(
    pointsDetails.reduce((sum, movement) => sum + worthOf(movement), 0),
  );
  // The segment follows the present balance, so spending can lower it: 600 points earned and 150
  // used leave 450, which is segment 1 again.
  return { pointTypeName: type, loyaltyPoints, pointsDetails, ...segmentWith(loyaltyPoints) };
}

/**
 * Used points are stored as a positive number and subtracted here. Movements with any other status
 * are listed but count 0.
 */
function worthOf({ status, earnedPoints = 0, points = 0 }: IPointMovement) {
  if (status === 'ACTIVE') return earnedPoints;
  return status === 'USED' ? -points : 0;
}

/**
 * Goes from the highest threshold down, and each threshold belongs to its own segment: exactly 500
 * is already segment 2.
 */
function segmentWith(points: number) {
  if (points >= 1_500) return { contactSegmentId: 3, contactSegmentDescription: 'Müdavim' };
  if (points >= 500) return { contactSegmentId: 2, contactSegmentDescription: 'Sık Kullanan' };
  return { contactSegmentId: 1, contactSegmentDescription: 'Yeni Başlayan' };
}
