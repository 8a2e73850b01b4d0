import { LoadingController } from '../controllers/overlayControllers';
import { deviceId } from '../platform/device';
import {
  type ICampaignMatchItem,
  type ILoyaltyStatus,
  type IPointEvent,
  type IPointMovement,
  type PointStatus,
  useContact,
  useUserBadgeStore,
} from '../stores';
import { DEFAULT_AGENCY, DEFAULT_SALES_CHANNEL } from './agencyAndChannel';
import { get, innerData, innerDataWith, path, post, record } from './client';
import { sameSession } from './client/lateAnswers';

/** What the customer's last transaction earned. */
export async function getUserBadgeStatus(externalContactNumber: string): Promise<IPointEvent> {
  const isSameSession = sameSession();
  const event = await post(
    path`/userpoint/getCampaignEventResponseDto/${externalContactNumber}`,
    undefined,
    // Most transactions earn none.
    (body) => innerData<IPointEvent>(body) ?? null,
    { isQuiet: true },
  );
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

export interface ILoyaltyPointDetail {
  pointTypeName: PointType;
  loyaltyPoints: number;
  contactSegmentDescription: string;
  contactSegmentId: number;
  pointsDetails?: IPointMovement[] | null;
}

export interface ILoyaltyDetailAnswer {
  loyaltyPointDetails?: ILoyaltyPointDetail[] | null;
}

/** Loads the customer's points, and ends the loading veil for whoever showed it. */
export async function getCustomerLoyaltyDetailPoints(): Promise<ILoyaltyStatus> {
  const isSameSession = sameSession();
  const request: ILoyaltyDetailRequest = {
    pointStatus: ['ACTIVE', 'PENDING', 'USED', 'CANCELLED', 'EXPIRED', 'POLICY_CANCELLED', 'ZERO'],
    contactNumber: useContact.getState().externalContactNumber,
    processId: deviceId,
    pointTypes: ['vsPoint', 'tarvoCascoPoint'],
  };
  try {
    const status = await post(
      path`/userpoint/getCustomerLoyaltyDetailPoints/`,
      request,
      loyaltyStatus,
      { isQuiet: true },
    );
    if (isSameSession()) useUserBadgeStore.getState().setStatus(status);
    return status;
  } finally {
    new LoadingController().dismiss();
  }
}

/** The customer's own points, completed by those that he earned and spent with his driving. */
function loyaltyStatus(body: unknown): ILoyaltyStatus | undefined {
  const answer = innerData<ILoyaltyDetailAnswer>(body);
  const lastOf = (type: PointType) =>
    answer?.loyaltyPointDetails?.findLast(({ pointTypeName }) => pointTypeName === type);
  const own = lastOf('vsPoint');
  const usage = lastOf('tarvoCascoPoint');
  if (own?.loyaltyPoints == null) return undefined;

  const usagePoints = usage?.loyaltyPoints ?? 0;
  const usageMovements = (usage?.pointsDetails ?? [])
    .filter(({ status }) => ['USED', 'ZERO', 'ACTIVE'].includes(status))
    .map((movement) => ({ ...movement, pointEventName: 'tarvo_casco' }));
  return {
    ...own,
    tarvoCascoLoyaltyPoints: usagePoints,
    totalPoints: own.loyaltyPoints + usagePoints,
    pointsDetails: [...(own.pointsDetails ?? []), ...usageMovements],
  };
}

export interface ICampaignMatchRequest {
  parameters: { channel: number };
}

/** The tasks with which the customer can earn points. */
export async function getCampaignMatchItems() {
  const isSameSession = sameSession();
  const request: ICampaignMatchRequest = { parameters: { channel: Number(DEFAULT_SALES_CHANNEL) } };
  const answer = await post(
    path`/userpoint/campaignMatch/`,
    request,
    innerData<{ items?: ICampaignMatchItem[] | null }>,
    { isQuiet: true },
  );
  if (isSameSession()) {
    useUserBadgeStore.getState().setCampaignMatchItems({ items: answer.items ?? [] });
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
  transactionId: string;
}

/** The points that the customer can pay with when he buys a product. */
export async function getCustomerLoyaltyPoints(
  policyType: string | number,
): Promise<IUsablePoints> {
  const { externalContactNumber, gender, vlmProfession } = useContact.getState();
  if (!gender || !vlmProfession) return Promise.reject();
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
    innerDataWith<IUsablePoints>('loyaltyPointsToBeUsed'),
  );
}

/** A gift code that the customer got for his points. */
export interface IContactGift {
  giftSubType: string;
  giftCode: string | null;
  point: number;
  expireDate: string;
}

export const getContactGifts = (externalContactNumber: string) =>
  get(
    path`/userpoint/getContactGifts?contactNumber=${externalContactNumber}`,
    record<{ data?: { items?: IContactGift[] | null } | null }>,
  );
