import type { IHealthProposal, IHealthRequest } from '../stores';
import type { Area } from '../stores/areas';
import { getHeadersForAgencyAndSalesChannel, headersOfChosenAgency } from './agencyAndChannel';
import { path, post } from './client';
import { anything, list, maybe, number, record, text, wholeList } from './client/schemas';
import { namedCovers, offered } from './offer';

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
  /** Its latitude and its longitude. */
  parallel?: number;
  meridian?: number;
}

const institutions = list(
  record<IHealthInstitution>({
    organizationId: maybe(text, ''),
    organizationName: text,
    address: maybe(text, ''),
    parallel: maybe(number),
    meridian: maybe(number),
  }),
);

export interface INearbyInstitutionsRequest {
  /** In kilometres. */
  distance: number;
  latitude: number;
  longitude: number;
  networkCode: string;
}

export const getCorporationByDistance = (request: INearbyInstitutionsRequest) =>
  post(path`/health/getCorporationByDistance`, request, institutions);

export interface ITownInstitutionsRequest {
  cityName: string;
  countyName: string;
  networkCode: string;
}

export const getCorporationByCityCodeAndCountyCode = (request: ITownInstitutionsRequest) =>
  post(path`/health/getCorporationByCityCodeAndCountyCode`, request, institutions);

const proposal = record<Omit<IHealthProposal, 'addedCovers'>>({
  ...offered,
  packageName: maybe(text, ''),
  covers: namedCovers,
});

/** Prices all packages. They are known by their place, and there may be none for this customer. */
export const createPropasals = (area: Area, request: IHealthRequest) =>
  post(path`/health/createProposals`, request, wholeList(proposal), {
    ...headersOfChosenAgency(area),
    isQuiet: true,
  });

/** Prices the chosen package, with the covers that the customer adds to it. */
export const createPropasal = (area: Area, request: IHealthRequest) =>
  post(path`/health/createProposal`, request, proposal, headersOfChosenAgency(area));
