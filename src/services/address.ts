import type { IUavtAddressDetail } from '../stores';
import { get, type Path, path, post } from './client';
import {
  anyOf,
  anything,
  byName,
  choices,
  data,
  into,
  list,
  maybe,
  record,
  text,
  where,
} from './client/schemas';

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
const someNames = data(where(byName(text), (names) => Object.keys(names).length > 0));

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
    data(choices(record<IStreet>({ nameText: text, code: text }))),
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
    data(list(record<IBuilding>({ outerDoorNum: text, code: text }))),
  );
  return buildings.map(({ outerDoorNum, code }) => ({ key: code, value: outerDoorNum }));
}

/** A flat, a shop or a whole house. */
export interface IDwelling {
  /** A house has none. */
  innerDoorNum: string | null;
  /** The national address code ("UAVT"). Without it, a dwelling cannot be insured. */
  addressNum: string;
  code?: string;
}

const dwelling = record<IDwelling>({
  innerDoorNum: maybe(text, null),
  addressNum: text,
  code: maybe(text),
});

export async function getUavtCodes(buildingCode: string): Promise<(IChoice & { uavt: string })[]> {
  const dwellings = await get(
    path`/address/getUavtCodes?buildingCode=${buildingCode}`,
    data(list(dwelling)),
  );
  return dwellings.map(({ innerDoorNum, addressNum, code = addressNum }) => ({
    key: code,
    value: `${innerDoorNum ? `İç Kapı: ${innerDoorNum},` : ''} Adres No: ${addressNum}`,
    uavt: addressNum,
  }));
}

/** The register does not know all of each address. The customer chooses what is missing. */
const address = record<IUavtAddressDetail>({
  cityNameText: maybe(text, ''),
  cityCode: maybe(text, ''),
  districtNameText: maybe(text, ''),
  districtCode: maybe(text, ''),
  villageNameText: maybe(text, ''),
  villageCode: maybe(text, ''),
  quarterNameText: maybe(text, ''),
  quarterCode: maybe(text, ''),
  streetNameText: maybe(text, ''),
  streetCode: maybe(text, ''),
  outerDoorNum: maybe(text, ''),
  buildingCode: maybe(text, ''),
  innerDoorNum: maybe(text, ''),
  siteAndApartmentName: maybe(text, ''),
  townshipNameText: maybe(text, ''),
});

const someAddress = where(address, (known) => Object.values(known).some(Boolean));
const noAddress = into(
  where(anything, (content) => content === null),
  () => undefined,
);

/** Finds a home by its national address code. Resolves with nothing where no home has that code. */
export const getAddressWithUavtCode = (uavtCode: string) =>
  get(
    path`/address/getUavtAddressCodeDetail?uavtCode=${uavtCode}`,
    data(anyOf(someAddress, noAddress)),
    { isQuiet: true },
  );

/** The number of the earthquake policy that the customer has for an address. */
export const getPoliciesWithUavtAndTckn = (request: { uavtCode: string; tckn: string }) =>
  post(path`/address/get-policies-with-uavt-and-tckn`, request, text);

export const getBanks = () => getChoices(path`/address/getBanks`);

export const getBankBranches = (bankCode: string) =>
  getChoices(path`/address/getBanksBranch?bankCode=${bankCode}`);

/** Finance companies: with the banks, who may have lent the money for a home. */
export const getFinances = () => getChoices(path`/address/getFinance`);

/** A city or district in which health insurance has contracted institutions. They go by name. */
interface INetworkPlace {
  value: string;
}

const networkPlaces = choices(record<INetworkPlace>({ value: text }));

export const getCitiesForNetworks = () =>
  get(path`/health/getCitiesForNetworks`, networkPlaces).then(sorted);

export const getDistrictsForNetworks = (cityName: string) =>
  get(path`/health/getDistrictsForNetworks/${cityName}`, networkPlaces);
