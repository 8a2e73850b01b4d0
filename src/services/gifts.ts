import { deviceId } from '../platform/device';
import { useContact } from '../stores';
import { innerData, path, post } from './client';
import type { PointType } from './userpoint';

/** A gift code of a shop or platform, for which the customer can give points. */
export interface IGift {
  giftId: number;
  giftName: string;
  pointTypeName: PointType;
  isAvailable: boolean;
  /** The customer says how many points the code is to be worth. */
  isFreeFormat: boolean;
}

export const getGiftList = () =>
  post(
    path`/vehicle/casco/getGiftList`,
    {
      contactNumber: useContact.getState().externalContactNumber,
    },
    innerData<{ giftList?: IGift[] | null }>,
  );

export interface IGiftPurchase {
  contactNumber: string;
  contactPhone: string;
  processId: string;
  point: number;
  giftId: IGift['giftId'];
}

export async function buyGift(
  point: number,
  giftId: IGift['giftId'],
): Promise<{ giftCode?: string | null }> {
  const { externalContactNumber, phoneNumber } = useContact.getState();
  if (!phoneNumber) return Promise.reject();
  const purchase: IGiftPurchase = {
    contactNumber: externalContactNumber,
    contactPhone: phoneNumber.phoneNumber,
    processId: deviceId,
    point,
    giftId,
  };
  return post(path`/vehicle/casco/buyGift`, purchase, innerData<{ giftCode?: string | null }>);
}
