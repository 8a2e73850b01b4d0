import type { IAgency, IPolicy } from '../stores';
import { DEFAULT_AGENCY } from './agencyAndChannel';
import { get, path } from './client';
import { choices, list, maybe, number, record, text } from './client/schemas';

/** A city, or a town of it. */
export interface IPlace {
  code: string;
  name: string;
}

/** With the point around which its agencies are looked for. */
export interface ITown extends IPlace {
  /** Longitude. */
  coorX: number;
  /** Latitude. */
  coorY: number;
}

const place = { code: text, name: text };
const places = choices(record<IPlace>(place));

export const getTurkishCities = () =>
  get(path`/agency/getTurkishCities`, record({ cities: places }));

export const getCountyListByCity = (cityCode: string) =>
  get(path`/agency/getTownListByCode/${cityCode}`, record({ towns: places }));

export const getTownListByCode = (cityCode: string) =>
  get(
    path`/agency/getTownListByCode?cityCode=${cityCode}&contextId=0`,
    record({ towns: choices(record<ITown>({ ...place, coorX: number, coorY: number })) }),
  );

export interface ICountyAgency {
  agencyCode: string;
  agencyName: string;
}

export const getAgencyByCityCodeAndCountyCode = ({
  cityCode,
  countyCode,
}: {
  cityCode: string;
  countyCode: string;
}) =>
  get(
    path`/agency/getAgencyByCityCodeAndCountyCode?cityCode=${cityCode}&countyCode=${countyCode}`,
    list(record<ICountyAgency>({ agencyCode: text, agencyName: text })),
  );

export interface INearbyAgency {
  agencyTitle: string;
  address: string;
  /** Longitude. */
  coordinateX?: number;
  /** Latitude. */
  coordinateY?: number;
  /** Without the country's code. */
  agencyPhone: string;
}

export const getAgenciesByCoordinates = (longitude: number, latitude: number) =>
  get(
    path`/agency/getAgenciesByCoordinates?coordinateX=${longitude}&coordinateY=${latitude}`,
    list(
      record<INearbyAgency>({
        agencyTitle: text,
        address: maybe(text, ''),
        coordinateX: maybe(number),
        coordinateY: maybe(number),
        agencyPhone: maybe(text, ''),
      }),
    ),
  );

/** The insurer itself, which sells over the internet. */
export const DIGITAL_AGENCY: IAgency = { agencyName: 'Poliksa', agencyNumber: DEFAULT_AGENCY };

/** The app's own agency and its sisters. They are nobody's agency, though they sell policies. */
export const EXCLUDED_AGENCY_CODES = ['10038', '10039', DEFAULT_AGENCY, '10041', '10042'];

/** The last four characters name the agent within his agency. */
export const agencyOfAgent = (agentNumber: string) => agentNumber.trim().slice(0, -4);

/** Adds the agency of a policy, unless it is known already or no agency of the customer's own. */
export function addToUserAgencies(
  { agentName, agentNumber, isOnlyAsAgent }: IPolicy,
  agencies: IAgency[],
) {
  if (!agentName) return;
  const agencyNumber = agencyOfAgent(agentNumber);
  const number = Number.parseInt(agencyNumber, 10);
  const isAgency = isOnlyAsAgent || (number > 110_000 && number < 119_000);
  const isKnown = agencies.some((agency) => agency.agencyNumber === agencyNumber);
  if (isAgency && !isKnown && !EXCLUDED_AGENCY_CODES.includes(agencyNumber)) {
    agencies.push({ agencyName: agentName.trim(), agencyNumber });
  }
}
