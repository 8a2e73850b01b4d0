/*
 * Asks the back-end for the customer's points, campaigns and gifts, and keeps part of the answers
 * in the badge store. Schemas check the answers, filling some gaps with defaults and failing on
 * others. The three loads that write to the store note the session before their request and write
 * only if it still holds; their callers get the answer either way. The points usable for a
 * purchase and the gifts go to the caller alone, though the former may first need a load of the
 * loyalty status.
 */
import { deviceId } from '../platform/device';
import {
  buyer,
  type ICampaignMatchItem,
  type ILoyaltyStatus,
  type InsurerKey,
  type IPointEvent,
  type IPointMovement,
  type PointStatus,
  useContact,
  useUserBadgeStore,
} from '../stores';
import type { Area } from '../stores/areas';
import { DEFAULT_AGENCY, DEFAULT_SALES_CHANNEL } from './agencyAndChannel';
import { get, path, post } from './client';
import { sameSession } from './client/lateAnswers';
import {
  blankOr,
  data,
  key,
  list,
  maybe,
  member,
  moment,
  number,
  oneOf,
  record,
  text,
} from './client/schemas';

/** What the customer's last transaction earned. */
export async function getUserBadgeStatus(externalContactNumber: string): Promise<IPointEvent> {
  // Must be taken before the first await: afterwards it would describe whoever is signed in by
  // then.
  const isSameSession = sameSession();
  const event = await post(
    path`/userpoint/getCampaignEventResponseDto/${externalContactNumber}`,
    undefined,
    // Most transactions earn none.
    data(
      blankOr(
        record<IPointEvent>({
          campaignDefinition: maybe(text, ''),
          pointStatus: maybe(text, ''),
          pointsEarned: maybe(number, 0),
          processId: maybe(text, ''),
        }),
      ),
    ),
    { isQuiet: true },
  );
  // The reason is a bare string, not an Error, so handlers must compare it directly and find no
  // `message` on it.
  if (!event) return Promise.reject('no value');
  if (isSameSession()) useUserBadgeStore.getState().setPointEvent(event);
  return event;
}

/** The insurer's own points, or those of the usage-based casco. */
export type PointType = 'vsPoint' | 'tarvoCascoPoint';

export interface ILoyaltyDetailRequest {
  pointStatus: PointStatus[];
  contactNumber: string;
  processId: string;
  pointTypes: PointType[];
}

/**
 * One entry per point type is expected, but a type may repeat; then the last entry counts.
 */
export interface ILoyaltyPointDetail {
  pointTypeName: PointType;
  loyaltyPoints: number;
  contactSegmentDescription: string;
  contactSegmentId: number;
  pointsDetails: IPointMovement[];
}

/**
 * Type and balance have no default, so one entry without a balance fails the whole answer. Gaps in
 * the history only become empty values.
 */
const loyaltyPointDetail = record<ILoyaltyPointDetail>({
  pointTypeName: oneOf('vsPoint', 'tarvoCascoPoint'),
  loyaltyPoints: number,
  contactSegmentDescription: maybe(text, ''),
  contactSegmentId: maybe(number, 0),
  pointsDetails: maybe(
    list(
      record<IPointMovement>({
        date: maybe(moment, ''),
        status: maybe(text, ''),
        pointEventName: maybe(text, null),
        campaignDefinition: maybe(text),
        earnedPoints: maybe(number),
        points: maybe(number),
        policyTypeName: maybe(text),
      }),
    ),
    [],
  ),
});

/**
 * Stands in for the own entry when the list is empty, and for the casco entry when there is none.
 * It is shared, so it must not be changed in place.
 */
const newcomer: ILoyaltyPointDetail = {
  pointTypeName: 'vsPoint',
  loyaltyPoints: 0,
  contactSegmentDescription: '',
  contactSegmentId: 0,
  pointsDetails: [],
};

/** Loads the customer's points. */
export async function getCustomerLoyaltyDetailPoints(): Promise<ILoyaltyStatus> {
  const isSameSession = sameSession();
  const request: ILoyaltyDetailRequest = {
    pointStatus: ['ACTIVE', 'PENDING', 'USED', 'CANCELLED', 'EXPIRED', 'POLICY_CANCELLED', 'ZERO'],
    contactNumber: useContact.getState().externalContactNumber,
    processId: deviceId,
    pointTypes: ['vsPoint', 'tarvoCascoPoint'],
  };
  const { loyaltyPointDetails } = await post(
    path`/userpoint/getCustomerLoyaltyDetailPoints/`,
    request,
    data(record({ loyaltyPointDetails: list(loyaltyPointDetail) })),
    { isQuiet: true },
  );
  const status = loyaltyStatus(loyaltyPointDetails);
  // Rejecting before the store is touched keeps the last known status.
  if (!status) return Promise.reject(new Error('The own points have not come'));
  if (isSameSession()) useUserBadgeStore.getState().setStatus(status);
  return status;
}

/** The customer's own points, completed by those that he earned and spent with his driving. */
function loyaltyStatus(details: ILoyaltyPointDetail[]): ILoyaltyStatus | undefined {
  // The search runs from the end: of two own entries with 1 and 120 points, the one with 120 is
  // taken.
  const lastOf = (type: PointType) =>
    details.findLast(({ pointTypeName }) => pointTypeName === type);
  // An empty list means 0 points, but a list that holds only casco entries gives undefined, which
  // the caller turns into a failure rather than a balance of 0.
  const own = details.length > 0 ? lastOf('vsPoint') : newcomer;
  if (!own) return undefined;

  const usage = lastOf('tarvoCascoPoint') ?? newcomer;
  // Pending, cancelled and expired casco movements are dropped, while the own ones stay whatever
  // their status. The new event name marks where a movement came from once both lists are joined.
  const usageMovements = usage.pointsDetails
    .filter(({ status }) => ['USED', 'ZERO', 'ACTIVE'].includes(status))
    .map((movement) => ({ ...movement, pointEventName: 'tarvo_casco' }));
  // `loyaltyPoints` stays the own balance: with 120 own and 30 casco points it is 120, and
  // `totalPoints` is 150. The movements are joined, not sorted by date.
  return {
    ...own,
    tarvoCascoLoyaltyPoints: usage.loyaltyPoints,
    totalPoints: own.loyaltyPoints + usage.loyaltyPoints,
    pointsDetails: [...own.pointsDetails, ...usageMovements],
  };
}

export interface ICampaignMatchRequest {
  parameters: { channel: number };
}

const campaignMatchItem = record<ICampaignMatchItem>({
  campaignName: maybe(text, ''),
  campaignDescription: maybe(text, ''),
  rewardEarningList: maybe(
    list(record({ processOrderList: list(record({ point: maybe(number) })) })),
    [],
  ),
});

/** The tasks with which the customer can earn points. */
export async function getCampaignMatchItems() {
  const isSameSession = sameSession();
  const request: ICampaignMatchRequest = { parameters: { channel: Number(DEFAULT_SALES_CHANNEL) } };
  // A blank answer becomes an empty item list, so the store and the caller need not handle its
  // absence.
  const answer = await post(
    path`/userpoint/campaignMatch/`,
    request,
    data(blankOr(record({ items: list(campaignMatchItem) }), { items: [] })),
    { isQuiet: true },
  );
  if (isSameSession()) {
    useUserBadgeStore.getState().setCampaignMatchItems(answer);
  }
  return answer;
}

export interface IUsablePointsRequest {
  /** Now, as an ISO text. */
  processDate: string;
  contactNumber: string;
  processType: '1';
  processId: string;
  parameters: {
    channel: string;
    policyType: string;
    contactGender: string;
    contactJob: string;
    agentCode: string;
  };
}

export interface IUsablePoints {
  loyaltyPointsToBeUsed: number;
  transactionId: InsurerKey | null;
}

/** The insurer cannot be asked for points without this, which the customer's record lacks. */
interface UnknownPoints {
  missing: 'vlmProfession' | 'gender';
  /**
   * Declared as undefined so that callers can read the field from either result before checking
   * `missing`.
   */
  loyaltyPointsToBeUsed?: undefined;
}

/** The points that the customer can pay with when he buys a product. */
export async function getCustomerLoyaltyPoints(
  area: Area,
  policyType: string | number,
): Promise<(IUsablePoints & { missing?: undefined }) | UnknownPoints> {
  const { tckn, externalContactNumber, gender, vlmProfession } = buyer(area);
  if (!vlmProfession || !gender) {
    // The buyer may be someone else, while the loyalty load asks only about the signed-in contact.
    // Another buyer therefore gets 0 without a request.
    const isCustomer = tckn === useContact.getState().tckn;
    // Only the own balance counts here: 0 own and 30 casco points are treated as none. The load
    // also refreshes the store, and its failure is passed on to the caller.
    const hasPoints = isCustomer && (await getCustomerLoyaltyDetailPoints()).loyaltyPoints > 0;
    // Who has none misses nothing.
    if (!hasPoints) return { loyaltyPointsToBeUsed: 0, transactionId: null };
    // If both are missing, the profession is named first; the gender comes up on a later call,
    // once the profession is known.
    return { missing: vlmProfession ? 'gender' : 'vlmProfession' };
  }
  const request: IUsablePointsRequest = {
    processDate: new Date().toISOString(),
    contactNumber: externalContactNumber,
    processType: '1',
    processId: deviceId,
    parameters: {
      channel: DEFAULT_SALES_CHANNEL,
      policyType: String(policyType),
      contactGender: gender.extCode,
      contactJob: vlmProfession.extCode,
      agentCode: DEFAULT_AGENCY,
    },
  };
  return post(
    path`/userpoint/getCustomerLoyaltyPoints`,
    request,
    data(record<IUsablePoints>({ loyaltyPointsToBeUsed: number, transactionId: maybe(key, null) })),
  );
}

/** A gift code that the customer got for his points. */
export interface IContactGift {
  giftSubType: string;
  giftCode: string | null;
  point?: number;
  /** Empty for one that has expired. */
  expireDate: string;
}

/**
 * `contactGift` is declared further down, which works because it is read only when this function
 * is called. A blank answer gives an empty list.
 */
export const getContactGifts = (externalContactNumber: string) =>
  get(
    path`/userpoint/getContactGifts?contactNumber=${externalContactNumber}`,
    data(blankOr(member('items', list(contactGift)), [])),
  );

const contactGift = record<IContactGift>({
  giftSubType: maybe(text, ''),
  giftCode: maybe(text, null),
  point: maybe(number),
  expireDate: maybe(moment, ''),
});
