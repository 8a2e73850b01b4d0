/*
 * Lists the answers to each question about a building, as pairs of a Turkish description and the
 * code that stands for it, and turns a code back into its description. A code means something only
 * together with its question: '5' is DAİRE under BuildingConstructionUsageType but ÇELİK under
 * BuildingType.
 */
import type { IBuildingChoices } from '../../src/services/daskOperation.ts';

/** What may be said of a building when it is insured against earthquakes. */
export const buildingChoices: IBuildingChoices = {
  BuildingConstructionUsageType: [
    { description: 'DAİRE', externalCode: '5' },
    { description: 'MESKEN', externalCode: '6' },
    { description: 'BÜRO', externalCode: '7' },
    { description: 'TİCARETHANE', externalCode: '8' },
  ],
  BuildingType: [
    { description: 'BETONARME', externalCode: '4' },
    { description: 'ÇELİK', externalCode: '5' },
    { description: 'YIĞMA KAGİR', externalCode: '6' },
    { description: 'DİĞER', externalCode: '7' },
  ],
  BuildingYears: [
    { description: '1975 VE ÖNCESİ', externalCode: '1' },
    { description: '1976 - 1999', externalCode: '2' },
    { description: '2000 - 2006', externalCode: '3' },
    { description: '2007 - 2019', externalCode: '4' },
    { description: '2020 VE SONRASI', externalCode: '5' },
  ],
  BuildingFloorSize: [
    { description: '1 - 3 ARASI', externalCode: '1' },
    { description: '4 - 7 ARASI', externalCode: '2' },
    { description: '8 - 18 ARASI', externalCode: '3' },
    { description: '19 VE ÜZERİ', externalCode: '4' },
  ],
  BuildingStatus: [
    { description: 'HASARSIZ', externalCode: '1' },
    { description: 'AZ HASARLI', externalCode: '2' },
    { description: 'ORTA HASARLI', externalCode: '3' },
  ],
  InsurerRoles: [
    { description: 'MALİK', externalCode: '01' },
    { description: 'KİRACI', externalCode: '02' },
    { description: 'İNTİFA HAKKI SAHİBİ', externalCode: '03' },
    { description: 'YÖNETİCİ', externalCode: '04' },
    { description: 'AKRABA', externalCode: '05' },
  ],
};

/**
 * Codes are compared as strings, so the leading zero of the roles counts: '01' finds MALİK under
 * InsurerRoles while '1' finds nothing. An unknown code gives an empty text instead of an error.
 * For example, 'BuildingYears' with '3' gives '2000 - 2006'.
 */
export const describedAs = (question: keyof IBuildingChoices, code: string) =>
  buildingChoices[question].find(({ externalCode }) => externalCode === code)?.description ?? '';
