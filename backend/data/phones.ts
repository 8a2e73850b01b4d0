/*
 * Holds the phones that can be chosen for screen insurance, and their yearly premiums. The app
 * picks a maker, then one of its models, and the model's code leads to the price.
 */
import type { IInsuredDevice, IListedDevice } from '../../src/services/phone.ts';
import type { InsurerKey } from '../../src/stores/offer.ts';

interface PhoneModel {
  /** The maker's own. */
  code: string;
  name: string;
  /** To insure its screen for a year. */
  premium: number;
}

interface Maker {
  id: string;
  name: string;
  models: PhoneModel[];
}

const makers: Maker[] = [
  {
    id: '1',
    name: 'Apple',
    models: [
      { code: 'iPhone14,7', name: 'iPhone 14', premium: 2_190 },
      { code: 'iPhone15,4', name: 'iPhone 15', premium: 2_490 },
      { code: 'iPhone17,3', name: 'iPhone 16', premium: 2_890 },
    ],
  },
  {
    id: '2',
    name: 'Samsung',
    models: [
      { code: 'SM-G9738', name: 'Galaxy S10', premium: 1_249 },
      { code: 'SM-A546E', name: 'Galaxy A54', premium: 999 },
      { code: 'SM-S921B', name: 'Galaxy S24', premium: 2_340 },
    ],
  },
  {
    id: '3',
    name: 'Xiaomi',
    models: [{ code: '2312DRA50G', name: 'Redmi Note 13 Pro', premium: 890 }],
  },
];

/** To insure a phone that is not listed, for a year. */
const USUAL_PREMIUM = 1_450;

/**
 * A maker's name is in `value`. For models the name is in `extCode`, and `value` holds the code.
 */
export const listedMakers = (): IListedDevice[] =>
  makers.map(({ id, name }) => ({ id, value: name, extCode: '' }));

/** None for a maker that is not listed. */
export const listedModels = (makerId?: InsurerKey): IListedDevice[] =>
  (makers.find(({ id }) => id === makerId)?.models ?? []).map(({ code, name }) => ({
    id: code,
    value: code,
    extCode: name,
  }));

/**
 * Searches the models of all makers, so the device needs no maker, but codes must be unique across
 * them. 'SM-A546E' costs 999, and an unknown code gets the usual premium.
 */
export const screenPremium = ({ deviceModel }: IInsuredDevice) =>
  makers.flatMap(({ models }) => models).find(({ code }) => code === deviceModel)?.premium ??
  USUAL_PREMIUM;
