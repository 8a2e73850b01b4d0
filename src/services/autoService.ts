/*
 * Narrows down the insurer's contracted garages step by step. The service type comes first, and
 * the lists of brands, cities and counties each depend on the choices made before them. Both
 * garage searches end in one shared request, which differs in how the place is named and whether a
 * speciality goes along. A speciality is upper-cased by Turkish rules, so "i" becomes "İ".
 */
import { get, path, post } from './client';
import { choices, list, maybe, number, record, text } from './client/schemas';

/** One of several to choose from: the code goes back, the value is shown. */
export interface ICodeValue {
  code: string;
  value: string;
}

const codeValue = record<ICodeValue>({ code: text, value: text });

/** A garage that works for the insurer. */
export interface IContractedService {
  title: string;
  address: string;
  phone: string;
  /** Its latitude. */
  coordinateX?: number;
  /** Its longitude. */
  coordinateY?: number;
}

/**
 * Here coordinateX is the latitude, whereas agency.ts uses that name for the longitude, so the two
 * kinds of result cannot share map code unchanged.
 */
const contractedService = record<IContractedService>({
  title: text,
  address: maybe(text, ''),
  phone: maybe(text, ''),
  coordinateX: maybe(number),
  coordinateY: maybe(number),
});

interface IServiceBrand {
  serviceType: string;
  brand: string;
}

export const getAutoServiceTypes = () => get(path`/auto-service/service-types`, choices(codeValue));

export const getAutoBrands = ({ serviceType }: { serviceType: string }) =>
  post(path`/auto-service/brands`, { serviceType }, list(codeValue));

export const getAutoCities = ({ serviceType, brand }: IServiceBrand) =>
  post(path`/auto-service/cities`, { serviceType, brand }, choices(codeValue));

export const getAutoCounties = ({ serviceType, brand, city }: IServiceBrand & { city: string }) =>
  post(path`/auto-service/counties`, { serviceType, brand, city }, choices(codeValue));

interface IContractedServicesRequest extends Partial<IServiceBrand> {
  city: string;
  county: string;
}

export const getAutoContractedServices = ({
  city,
  county,
  brand,
  serviceType,
}: IContractedServicesRequest) => findServices({ city, county, brand, serviceType });

/** Where a speciality is wanted, the insurer calls the place otherwise. */
export const getAutoServices = (
  cityCode: string,
  countyCode: string,
  brand?: string,
  serviceType?: string,
  speciality?: string,
) =>
  speciality
    ? findServices({
        cityCode,
        countyCode,
        brand,
        serviceType,
        specialityType: speciality.toLocaleUpperCase('tr'),
      })
    : getAutoContractedServices({ city: cityCode, county: countyCode, brand, serviceType });

/**
 * Accepts a plain object because its callers name the place differently. Being a const, it must
 * not be called while the module is still loading above this line.
 */
const findServices = (request: object) =>
  post(path`/auto-service/contracted-services`, request, list(contractedService));
