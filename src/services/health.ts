import type { IHealthProposal, IHealthRequest } from '../stores';
import { getHeadersForAgencyAndSalesChannel, headersOfChosenAgency } from './agencyAndChannel';
import { anything, list, path, post } from './client';
import { offer, offersOrNone } from './offer';

export interface IHealthPremiumRequest
  extends Pick<IHealthRequest, 'height' | 'weight' | 'tckn' | 'extContactNumber'> {}

/** Fails for a customer whom the insurer does not insure with such a height and weight. */
export const calculateHealthPremium = (request: IHealthPremiumRequest) =>
  post(path`/health/calculatePremium`, request, anything, getHeadersForAgencyAndSalesChannel());

/** A hospital or practice that the insurance pays for. */
export interface IHealthInstitution {
  organizationId: string;
  organizationName: string;
  address: string;
  /** Its latitude and its longitude, as numbers or texts. */
  parallel: number | string;
  meridian: number | string;
}

export interface INearbyInstitutionsRequest {
  /** In kilometres. */
  distance: number;
  latitude: number;
  longitude: number;
  networkCode: string;
}

export const getCorporationByDistance = (request: INearbyInstitutionsRequest) =>
  post(path`/health/getCorporationByDistance`, request, list<IHealthInstitution>);

export interface ITownInstitutionsRequest {
  cityName: string;
  countyName: string;
  networkCode: string;
}

export const getCorporationByCityCodeAndCountyCode = (request: ITownInstitutionsRequest) =>
  post(path`/health/getCorporationByCityCodeAndCountyCode`, request, list<IHealthInstitution>);

/** Prices all packages. */
export const createPropasals = (request: IHealthRequest) =>
  post(
    path`/health/createProposals`,
    request,
    offersOrNone<IHealthProposal>,
    headersOfChosenAgency(),
  );

/** Prices the chosen package, with the covers that the customer adds to it. */
export const createPropasal = (request: IHealthRequest) =>
  post(path`/health/createProposal`, request, offer<IHealthProposal>, headersOfChosenAgency());
