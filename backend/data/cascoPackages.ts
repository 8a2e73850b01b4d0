/*
 * Lists the covers that a casco can have and the packages that combine them. The keys of the cover
 * list form the type of each package's cover map, so a misspelt or unknown cover key does not
 * compile. The usage-based package stands on its own and is also the last entry of the package
 * list, both being one and the same object.
 */
import type { ICreateCascoProposalsRequest } from '../../src/services/casco.ts';
import type { ProductCode } from './products.ts';
import { unlimited } from './proposals.ts';

export const GLASS = '1000517';
export const LIABILITY = '10000004';

export const covers = [
  { key: 'damage', code: '1000501', name: 'Çarpma, Yangın ve Hırsızlık' },
  { key: 'disasters', code: '1000505', name: 'Sel, Dolu ve Deprem' },
  { key: 'roadside', code: '1000110', name: 'Yol Yardım' },
  { key: 'replacement', code: '1000571', name: 'İkame Araç' },
  { key: 'smallRepairs', code: '1000559', name: 'Mini Onarım' },
  { key: 'glass', code: GLASS, name: 'Cam Hasarsızlık Koruma' },
  { key: 'passengers', code: '1000529', name: 'Koltuk Ferdi Kaza' },
  { key: 'liability', code: LIABILITY, name: 'Artan Mali Sorumluluk' },
] as const;

export interface CascoPackage {
  name: string;
  product: ProductCode;
  /** Covers can be added to the package of type "2". */
  type: string;
  /** The requests that it answers. */
  askedAs: ICreateCascoProposalsRequest['packageType'][];
  /** What it costs, compared with the others. */
  factor: number;
  /** The sum insured in lira; 1 for what is included without one. */
  covers: Partial<Record<(typeof covers)[number]['key'], number>>;
}

/**
 * Spread into four of the five packages, so a change here reaches them all. Keys written after the
 * spread would override these values.
 */
const carefree = { damage: 1, disasters: 1, roadside: 1, replacement: 1, smallRepairs: 1 };

export const usageBased: CascoPackage = {
  name: 'Tarvo',
  product: '762',
  type: '5',
  askedAs: [5],
  factor: 0.7,
  covers: { ...carefree, passengers: 100_000, liability: 1_000_000 },
};

/**
 * A request type can match several entries: 0 finds the first three, 2 finds only "Birleşik", and
 * 4 and 5 find one each.
 */
export const packages: CascoPackage[] = [
  {
    name: 'Ekonomik',
    product: '701',
    type: '1',
    askedAs: [0],
    factor: 0.78,
    covers: { damage: 1, roadside: 1, passengers: 50_000, liability: 1_000_000 },
  },
  {
    name: 'Birleşik',
    product: '701',
    type: '2',
    askedAs: [0, 2],
    factor: 1,
    covers: { ...carefree, passengers: 100_000, liability: 3_000_000 },
  },
  {
    name: 'Konfor',
    product: '718',
    type: '3',
    askedAs: [0],
    factor: 1.24,
    covers: { ...carefree, glass: 1, passengers: 250_000, liability: unlimited },
  },
  {
    name: 'Dornel',
    product: '746',
    type: '4',
    askedAs: [4],
    factor: 1.1,
    covers: { ...carefree, glass: 1, passengers: 150_000, liability: unlimited },
  },
  usageBased,
];
