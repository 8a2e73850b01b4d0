import type { InsurerKey } from '../stores';
import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { get, path, post } from './client';
import { key, list, maybe, number, partOfExtCodeRef, record, text } from './client/schemas';
import { offer } from './offer';

/** The agency that serves a customer. Nothing depends on it: without one the app sells by itself. */
export const getDorvanAgency = (externalContactNumber: string) =>
  get(path`/phone/getAgencyForContact/${externalContactNumber}`, partOfExtCodeRef, {
    isQuiet: true,
  });

export interface IDeviceListRequest {
  deviceModelId: '';
  /** Of the maker whose models are asked for; empty for the makers. */
  manufacId?: InsurerKey;
}

export interface IListedDevice {
  /** Of a maker. */
  id?: InsurerKey;
  /** A maker's name, or his code of a model. */
  value: string;
  /** How customers call the model. */
  extCode: string;
}

const listedDevice = record<IListedDevice>({
  id: maybe(key),
  value: text,
  extCode: maybe(text, ''),
});

/** A phone that it cannot name is insured all the same. */
export const getMobileDeviceInfo = (request: IDeviceListRequest) =>
  post(path`/phone/get-phone-devices`, request, list(listedDevice), { isQuiet: true });

export interface IInsuredDevice {
  /** "128 GB" */
  deviceCapacity: string;
  /** Empty while only the price is asked for. */
  deviceImei: string;
  deviceManufacture: string;
  deviceModel: string;
  deviceUID: string;
  externalContactNumber: string;
  numberOfInstallment: number;
}

/** The whole price, in lira. */
export interface IDevicePremium {
  oneInstallmentPremium: number;
  twelveInstallmentPremium: number;
}

export const calculatePremium = ({
  _ICalculatePremiumRequest,
  agencyCode,
}: { _ICalculatePremiumRequest: IInsuredDevice } & Seller) =>
  post(
    path`/phone/calculateMobileDeviceInsurancePremium`,
    _ICalculatePremiumRequest,
    record<IDevicePremium>({ oneInstallmentPremium: number, twelveInstallmentPremium: number }),
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export const createProposal = ({
  _ICreateProposalRequest,
  agencyCode,
}: { _ICreateProposalRequest: IInsuredDevice } & Seller) =>
  post(
    path`/phone/createMobileDeviceInsuranceProposal`,
    _ICreateProposalRequest,
    offer,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );
