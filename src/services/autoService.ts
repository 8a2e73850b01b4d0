import { choices, get, listWith, path, post } from './client';

/** One of several to choose from: the code goes back, the value is shown. */
export interface ICodeValue {
  code: string;
  value: string;
}

/** A garage that works for the insurer. */
export interface IContractedService {
  title: string;
  address: string;
  phone: string;
  /** Its latitude. */
  coordinateX: number | string;
  /** Its longitude. */
  coordinateY: number | string;
}

interface IServiceBrand {
  serviceType: string;
  brand: string;
}

export const getAutoServiceTypes = () =>
  get(path`/auto-service/service-types`, choices<ICodeValue>);

export const getAutoBrands = ({ serviceType }: { serviceType: string }) =>
  post(path`/auto-service/brands`, { serviceType }, listWith<ICodeValue>('code', 'value'));

export const getAutoCities = ({ serviceType, brand }: IServiceBrand) =>
  post(path`/auto-service/cities`, { serviceType, brand }, choices<ICodeValue>);

export const getAutoCounties = ({ serviceType, brand, city }: IServiceBrand & { city: string }) =>
  post(path`/auto-service/counties`, { serviceType, brand, city }, choices<ICodeValue>);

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

const findServices = (request: object) =>
  post(path`/auto-service/contracted-services`, request, listWith<IContractedService>('title'));
