import type { IUavtAddressDetail } from '../stores';
import {
  choices,
  digits,
  get,
  innerData,
  innerDataWith,
  innerList,
  type Path,
  path,
  post,
} from './client';

/** An entry of a list to choose from. */
export interface IChoice {
  key: string;
  value: string;
}

/** By the Turkish alphabet, whatever the phone's own language. */
export const compareNames = (one: string, other: string) => one.localeCompare(other, 'tr');

const sorted = <Named extends { value: string }>(places: Named[]): Named[] =>
  [...places].sort((one, other) => compareNames(one.value, other.value));

/** Without a choice the customer could not go on, and would not know why. */
const someNames = (body: unknown) => {
  const names = innerData<Record<string, string>>(body);
  return names && Object.keys(names).length > 0 ? names : undefined;
};

/** Most lists come as names by their codes. */
async function getChoices(place: Path): Promise<IChoice[]> {
  const names = await get(place, someNames);
  return sorted(Object.entries(names).map(([key, value]) => ({ key, value })));
}

export const getCities = () => getChoices(path`/address/getCities`);

export const getDistricts = (cityCode: string) =>
  getChoices(path`/address/getDistricts?cityCode=${cityCode}`);

export const getVillages = (districtCode: string, cityCode: string) =>
  getChoices(path`/address/getVillages?districtCode=${districtCode}&cityCode=${cityCode}`);

export const getNeighbourHoods = (villageCode: string) =>
  getChoices(path`/address/getQuarters?villageCode=${villageCode}`);

export interface IStreet {
  nameText: string;
  code: string;
}

export async function getStreets(quarterCode: string): Promise<IChoice[]> {
  const streets = await get(
    path`/address/getQuarterStreets?quarterCode=${quarterCode}&streetName=`,
    innerList<IStreet>,
  );
  return streets.map(({ nameText, code }) => ({ key: code, value: nameText }));
}

export interface IBuilding {
  outerDoorNum: string;
  code: string;
}

export async function getBuildingCodes(streetCode: string): Promise<IChoice[]> {
  const buildings = await get(
    path`/address/getBuildingByStreet?streetCode=${streetCode}`,
    innerList<IBuilding>,
  );
  return buildings.map(({ outerDoorNum, code }) => ({ key: code, value: outerDoorNum }));
}

/** A flat, a shop or a whole house. */
export interface IDwelling {
  /** A house has none. */
  innerDoorNum?: string | null;
  /** The national address code ("UAVT"). */
  addressNum: string;
  code: string;
}

export async function getUavtCodes(buildingCode: string): Promise<(IChoice & { uavt: string })[]> {
  const dwellings = await get(
    path`/address/getUavtCodes?buildingCode=${buildingCode}`,
    innerList<IDwelling>,
  );
  return (
    dwellings
      // Without it, a dwelling cannot be insured.
      .filter(({ addressNum }) => addressNum)
      .map(({ innerDoorNum, addressNum, code }) => ({
        key: code,
        value: `${innerDoorNum ? `İç Kapı: ${innerDoorNum},` : ''} Adres No: ${addressNum}`,
        uavt: addressNum,
      }))
  );
}

export const getAddressWithUavtCode = (uavtCode: string) =>
  get(
    path`/address/getUavtAddressCodeDetail?uavtCode=${uavtCode}`,
    innerDataWith<IUavtAddressDetail>('cityNameText'),
    { isQuiet: true },
  );

/** The number of the earthquake policy that the customer has for an address. */
export const getPoliciesWithUavtAndTckn = (request: { uavtCode: string; tckn: string }) =>
  post(path`/address/get-policies-with-uavt-and-tckn`, request, digits);

export const getBanks = () => getChoices(path`/address/getBanks`);

export const getBankBranches = (bankCode: string) =>
  getChoices(path`/address/getBanksBranch?bankCode=${bankCode}`);

/** Finance companies: with the banks, who may have lent the money for a home. */
export const getFinances = () => getChoices(path`/address/getFinance`);

/** A city or district in which health insurance has contracted institutions. They go by name. */
export interface INetworkPlace {
  value: string;
}

export const getCitiesForNetworks = () =>
  get(path`/health/getCitiesForNetworks`, choices<INetworkPlace>).then(sorted);

export const getDistrictsForNetworks = (cityName: string) =>
  get(path`/health/getDistrictsForNetworks/${cityName}`, choices<INetworkPlace>);
