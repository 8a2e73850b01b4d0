/*
 * Turns the insurer's loyalty answer into what the screens show of a customer's points.
 * `setStatus` takes over the figures, sorts the history and derives the level from the segment's
 * description, all in one update that also marks the points as known. Campaign tasks arrive
 * separately and leave that mark untouched, so their presence does not mean that the points have
 * come.
 */
import { newestFirst } from '../dayjs';
import { createStore } from './createStore';

export type PointStatus =
  'ACTIVE' | 'PENDING' | 'USED' | 'CANCELLED' | 'EXPIRED' | 'POLICY_CANCELLED' | 'ZERO';

/** What the customer's last transaction earned. */
export interface IPointEvent {
  campaignDefinition: string;
  pointStatus: string;
  pointsEarned: number;
  processId: string;
}

/** One line of the customer's point history. */
export interface IPointMovement {
  date: string;
  status: string;
  pointEventName: string | null;
  campaignDefinition?: string | null;
  earnedPoints?: number;
  points?: number;
  policyTypeName?: string;
}

export interface ILoyaltyStatus {
  contactSegmentDescription: string;
  contactSegmentId: number;
  loyaltyPoints: number;
  tarvoCascoLoyaltyPoints: number;
  totalPoints: number;
  pointsDetails: IPointMovement[];
}

/** A task that earns points. */
export interface ICampaignMatchItem {
  campaignName: string;
  campaignDescription: string;
  rewardEarningList: { processOrderList: { point?: number }[] }[];
}

export interface IUserLevel {
  title: string;
  image: 'bronze' | 'silver' | 'gold';
}

interface Loyalty {
  /** The points have come. Until then this store says nothing about them. */
  isKnown: boolean;
  pointEvent: IPointEvent;
  /** Newest first. */
  pointsDetail: IPointMovement[];
  /** Points of the insurer's own programme. */
  loyaltyPoints: number;
  /** Points of the usage-based casco. */
  tarvoCascoLoyaltyPoints: number;
  /**
   * Taken from the answer as it is, not added up here from the two amounts above.
   */
  totalPoints: number;
  contactSegmentDescription: string;
  contactSegmentId: number;
  userLevel: IUserLevel;
  campaignMatchItems: ICampaignMatchItem[];
}

/**
 * Serves both as the level before any answer has come and as the fallback for a segment that
 * matches no higher level.
 */
const newcomer: IUserLevel = { title: 'Yeni Başlayan', image: 'bronze' };
/**
 * Titles are compared exactly with the segment's description, so they must be spelled as the
 * insurer sends them. A new level needs an entry here, or its customers are shown as newcomers.
 */
const higherLevels: IUserLevel[] = [
  { title: 'Sık Kullanan', image: 'silver' },
  { title: 'Müdavim', image: 'gold' },
];

/** The customer's points, their history, and the level that they have brought him. */
export const useUserBadgeStore = createStore(
  { name: 'useUserBadgeStore', belongsTo: 'customer' },
  (): Loyalty => ({
    isKnown: false,
    pointEvent: { campaignDefinition: '', pointStatus: 'ZERO', pointsEarned: 0, processId: '' },
    pointsDetail: [],
    loyaltyPoints: 0,
    tarvoCascoLoyaltyPoints: 0,
    totalPoints: 0,
    contactSegmentDescription: newcomer.title,
    contactSegmentId: 0,
    userLevel: newcomer,
    campaignMatchItems: [],
  }),
  ({ set }) => ({
    // The history is copied before sorting because `sort` works in place and would reorder the
    // caller's answer. The segment's id plays no part in the level: "Müdavim" gives gold whatever
    // the id. The last point event and the campaign tasks are not touched.
    setStatus: (status: ILoyaltyStatus) =>
      set({
        isKnown: true,
        contactSegmentDescription: status.contactSegmentDescription,
        contactSegmentId: status.contactSegmentId,
        loyaltyPoints: status.loyaltyPoints,
        tarvoCascoLoyaltyPoints: status.tarvoCascoLoyaltyPoints,
        totalPoints: status.totalPoints,
        pointsDetail: [...status.pointsDetails].sort((a, b) => newestFirst(a.date, b.date)),
        userLevel:
          higherLevels.find(({ title }) => title === status.contactSegmentDescription) ?? newcomer,
      }),
    // Takes the whole answer and keeps its `items`, which replace the earlier tasks; an empty list
    // therefore removes them.
    setCampaignMatchItems: ({ items }: { items: ICampaignMatchItem[] }) =>
      set({ campaignMatchItems: items }),
  }),
);
