import { getHeadersForAgencyAndSalesChannel, type Seller } from './agencyAndChannel';
import { path, post } from './client';
import { anything } from './client/schemas';
import { offer } from './offer';
import { type IInsuredVehicle, knownVehicle } from './vehicle';

/** When and how a vehicle is insured abroad. Days are "DD-MM-YYYY". */
export interface IGreenCardCover {
  /** Road assistance abroad. */
  velmiraAssistance: boolean;
  policyStartDate: string;
  policyEndDate: string;
  policyType: '410';
  productType: '1000031';
}

export interface IGreenCardVehicleRequest extends IGreenCardCover {
  externalContactNumber: string;
  plateCityCode: string;
  plateNumber: string;
}

/** Looks the vehicle up by its plate. */
export const getPolicyAssetDetails = ({
  _getPolicyAssetDetailsRequest,
  agencyCode,
}: { _getPolicyAssetDetailsRequest: IGreenCardVehicleRequest } & Seller) =>
  post(
    path`/vehicle/greenCard/getPolicyAssetDetails`,
    _getPolicyAssetDetailsRequest,
    knownVehicle,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export interface ICreateGreenCardRequest extends IInsuredVehicle, IGreenCardCover {
  /** Like `ownershipDocumentDate`: the day of registration. */
  registrationDate: string;
  transportationFlag: 'true' | 'false';
  packageType: 0;
}

export const createGreenCardProposal = ({
  _ICreateProposalsRequest,
  agencyCode,
}: { _ICreateProposalsRequest: ICreateGreenCardRequest } & Seller) =>
  post(
    path`/vehicle/greenCard/createProposal`,
    _ICreateProposalsRequest,
    offer,
    getHeadersForAgencyAndSalesChannel(agencyCode),
  );

export interface IGreenCardAddressRequest {
  address: string;
  /** Its name, like that of the county. */
  city: string;
  county: string;
  externalContactNumber: string;
}

/** Where the printed policy is sent. The border asks for it. */
export const saveGreenCardAddress = (address: IGreenCardAddressRequest) =>
  post(path`/vehicle/greenCard/saveGreenCardAddress`, address, anything);
