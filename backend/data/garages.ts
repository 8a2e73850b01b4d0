/*
 * Derives the contracted garages from the data about places instead of keeping a list. Cities are
 * taken over as they are, towns only if they have agencies, and garagesIn makes one garage for
 * each agency of the town, from its index.
 */
import type { ICodeValue, IContractedService } from '../../src/services/autoService.ts';
import { agenciesIn, cities, townsOf } from './places.ts';
import { positionInTown } from './positions.ts';
import { vehicleModels } from './vehicleModels.ts';

const GLASS = 'GRS';

export const serviceTypes: ICodeValue[] = [
  { code: 'CS', value: 'Anlaşmalı Kasko Servisi' },
  { code: 'TOSI', value: 'Anlaşmalı Trafik Servisi' },
  { code: 'OSI', value: 'Özel Servis' },
  { code: GLASS, value: 'Anlaşmalı Cam Servisi' },
];

/**
 * Models of the same make collapse into one entry, because the Map keeps one value for each
 * extCode.
 */
const makes = new Map(vehicleModels.map(({ make }) => [make.extCode, make.value]));

/** Glass is replaced whatever the make. */
export const brandsFor = (serviceType: string): ICodeValue[] =>
  serviceType === GLASS ? [] : Array.from(makes, ([code, value]) => ({ code, value }));

export const citiesWithGarages: ICodeValue[] = cities.map(({ code, name }) => ({
  code,
  value: name,
}));

export const townsWithGarages = (cityCode: string): ICodeValue[] =>
  townsOf(cityCode)
    .filter(({ code }) => agenciesIn(code).length > 0)
    .map(({ code, name }) => ({ code, value: name }));

/**
 * Picked by the index of the agency, so a fourth one in a town would put undefined in the title.
 */
const OWNERS = ['Usta', 'Yıldız', 'Güven'];

/** A town has as many as agencies: up to three. */
export function garagesIn(cityCode: string, townCode: string, brand = ''): IContractedService[] {
  const town = townsOf(cityCode).find(({ code }) => code === townCode);
  if (!town) return [];
  return agenciesIn(townCode).map((_, index) => {
    // coorY is the latitude and coorX the longitude, so Y comes first here.
    const { lat, lng } = positionInTown({ lat: town.coorY, lng: town.coorX }, index + 3);
    return {
      title: `${town.name} ${OWNERS[index]} ${brand} Oto Servis`.replace('  ', ' '),
      address: `Sanayi Sitesi ${index + 1}. Blok No: ${5 * index + 12} ${town.name}`,
      phone: String(8_505_560_001 + Number(townCode) * 3 + index),
      coordinateX: lat,
      coordinateY: lng,
    };
  });
}
