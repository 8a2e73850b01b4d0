import { list, record } from './answers';
import { get } from './http';
import { path } from './path';

/** A city, or a town of it. */
export interface IPlace {
  code: string;
  name: string;
}

export const getTurkishCities = () =>
  get(path`/agency/getTurkishCities`).then(record<{ cities?: IPlace[] }>);

export const getCountyListByCity = (cityCode: string) =>
  get(path`/agency/getTownListByCode/${cityCode}`).then(record<{ towns?: IPlace[] }>);

export interface IAgencyOfTown {
  agencyCode: string;
  agencyName: string;
}

export const getAgencies = (cityCode: string, townCode: string) =>
  get(
    path`/agency/getAgencyByCityCodeAndCountyCode?cityCode=${cityCode}&countyCode=${townCode}`,
  ).then(list<IAgencyOfTown>);
