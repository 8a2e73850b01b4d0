import { deviceId } from '../platform/device';
import { useContact } from '../stores';
import { path, post } from './client';
import { data, flag, list, maybe, number, oneOf, record, text } from './client/schemas';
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

const gift = record<IGift>({
  giftId: number,
  giftName: text,
  pointTypeName: oneOf('vsPoint', 'tarvoCascoPoint'),
  isAvailable: flag,
  isFreeFormat: flag,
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
export function buyGift(point: number, giftId: IGift['giftId']) {
  const { externalContactNumber, phoneNumber } = useContact.getState();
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
