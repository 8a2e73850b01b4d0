import { deviceId } from '../platform/device';
import { type InsurerKey, type KnownPerson, useContact } from '../stores';
import { path, post } from './client';
import { data, flag, into, key, list, maybe, record, text } from './client/schemas';
import type { PointType } from './userpoint';

/** A gift code of a shop or platform, for which the customer can give points. */
export interface IGift {
  giftId: InsurerKey;
  giftName: string;
  pointTypeName: PointType;
  isAvailable: boolean;
  /** The customer says how many points the code is to be worth. */
  isFreeFormat: boolean;
}

const gift = record<IGift>({
  giftId: key,
  giftName: text,
  // Whatever is not paid by driving is paid with the insurer's own points.
  pointTypeName: into(maybe(text), (name) =>
    name === 'tarvoCascoPoint' ? 'tarvoCascoPoint' : 'vsPoint',
  ),
  isAvailable: maybe(flag, false),
  isFreeFormat: maybe(flag, false),
});

export const getGiftList = () =>
  post(
    path`/vehicle/casco/getGiftList`,
    {
      contactNumber: useContact.getState().externalContactNumber,
    },
    data(record({ giftList: list(gift) })),
  );

export interface IGiftPurchase {
  contactNumber: string;
  contactPhone: string;
  processId: string;
  point: number;
  giftId: IGift['giftId'];
}

/**
 * Gives points for a code. Some platforms send theirs themselves: then there is none here, as in an
 * answer that lacks it, for the points are spent by then. A failure is for the caller to tell.
 */
export function buyGift(
  { externalContactNumber, phoneNumber }: KnownPerson,
  point: number,
  giftId: IGift['giftId'],
) {
  if (!phoneNumber?.phoneNumber) return Promise.reject(nobodyToSendTo);
  const purchase: IGiftPurchase = {
    contactNumber: externalContactNumber,
    contactPhone: phoneNumber.phoneNumber,
    processId: deviceId,
    point,
    giftId,
  };
  return post(path`/vehicle/casco/buyGift`, purchase, boughtGift, { isQuiet: true });
}

/** Said as the insurer would. */
const nobodyToSendTo = {
  data: {
    exceptionMsg:
      'Kodun gönderileceği cep telefonu numaranız kayıtlarımızda bulunmamaktadır. Lütfen önce profilinizdeki “İletişim Bilgileri” sayfasından numaranızı ekleyiniz.',
  },
};

const boughtGift = maybe(data(record({ giftCode: maybe(text, null) })), { giftCode: null });
