import {
  getBuildingCodes,
  getCities,
  getDistricts,
  getNeighbourHoods,
  getStreets,
  getUavtCodes,
  getVillages,
  type IChoice,
} from '../../services/address';
import type { IUavtAddressDetail } from '../../stores';
import { MISSING, type Rules } from '../useForm';

/** An address as the customer reads it. */
export interface AddressValues {
  city: string;
  district: string;
  /** A part of the district: a township or a village. */
  village: string;
  neighbourhood: string;
  street: string;
  buildingNo: string;
  doorNo: string;
}

export const noAddress = (): AddressValues => ({
  city: '',
  district: '',
  village: '',
  neighbourhood: '',
  street: '',
  buildingNo: '',
  doorNo: '',
});

/** Whoever goes on needs the whole address. */
export const AddressFieldSchema: Rules<AddressValues> = {
  city: ({ city }) => !city && MISSING,
  district: ({ district }) => !district && MISSING,
  village: ({ village }) => !village && MISSING,
  neighbourhood: ({ neighbourhood }) => !neighbourhood && MISSING,
  street: ({ street }) => !street && MISSING,
  buildingNo: ({ buildingNo }) => !buildingNo && MISSING,
  doorNo: ({ doorNo }) => !doorNo && MISSING,
};

/** A place of the national address register. */
export interface Place extends IChoice {
  /** Of a dwelling: the code that it is insured by. */
  uavt?: string;
}

/** The register's codes of what has been chosen so far. */
export type Codes = Partial<Record<keyof AddressValues, string>>;

export interface Level {
  field: keyof AddressValues;
  label: string;
  /** Asks for the places within what has been chosen on the levels above. */
  load: (codes: Codes) => Promise<Place[]>;
  /** What the customer is told when there are none. */
  nothing?: string;
}

/** Each lies within the one before. */
export const levels: Level[] = [
  { field: 'city', label: 'İl', load: getCities },
  { field: 'district', label: 'İlçe', load: ({ city = '' }) => getDistricts(city) },
  {
    field: 'village',
    label: 'Bucak / Köy',
    load: ({ district = '', city = '' }) => getVillages(district, city),
  },
  {
    field: 'neighbourhood',
    label: 'Mahalle',
    load: ({ village = '' }) => getNeighbourHoods(village),
  },
  {
    field: 'street',
    label: 'Sokak / Cadde',
    load: ({ neighbourhood = '' }) => getStreets(neighbourhood),
  },
  {
    field: 'buildingNo',
    label: 'Bina No',
    load: ({ street = '' }) => getBuildingCodes(street),
    nothing: 'Sokak / Cadde bilgisine ait bina numarası bulunamadı.',
  },
  {
    field: 'doorNo',
    label: 'İç Kapı No',
    load: ({ buildingNo = '' }) => getUavtCodes(buildingNo),
    nothing: 'Bina numarasına ait iç kapı numarası bulunamadı.',
  },
];

export const levelsBelow = (field: keyof AddressValues) =>
  levels.slice(levels.findIndex((level) => level.field === field) + 1);

/** The way from the province to the building in which a dwelling lies. */
export const wayTo = (dwelling: IUavtAddressDetail): [keyof AddressValues, Place][] => [
  ['city', { value: dwelling.cityNameText, key: dwelling.cityCode }],
  ['district', { value: dwelling.districtNameText, key: dwelling.districtCode }],
  ['village', { value: dwelling.villageNameText, key: dwelling.villageCode }],
  ['neighbourhood', { value: dwelling.quarterNameText, key: dwelling.quarterCode }],
  ['street', { value: dwelling.streetNameText, key: dwelling.streetCode }],
  ['buildingNo', { value: dwelling.outerDoorNum, key: dwelling.buildingCode }],
];
