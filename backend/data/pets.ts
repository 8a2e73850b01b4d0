import type { IPetPremiumRequest } from '../../src/services/pet.ts';
import type { IPetPlan } from '../../src/stores/useTempPetStore.ts';
import { inCents } from './waysToPay.ts';

const CAT = '20000000';

const breeds = {
  cat: [
    'Ankara Kedisi',
    'British Shorthair',
    'İran Kedisi',
    'Scottish Fold',
    'Tekir',
    'Van Kedisi',
  ],
  dog: ['Beagle', 'Golden Retriever', 'Kangal', 'Labrador', 'Poodle', 'Terrier', 'Diğer'],
};

export const breedsOf = (petTypeCode: string) => (petTypeCode === CAT ? breeds.cat : breeds.dog);

/** How policies name a pet. */
export const nameOf = ({ petName, petTypeVORef }: IPetPremiumRequest) =>
  `${petName} - ${petTypeVORef === CAT ? 'Kedi' : 'Köpek'}`;

const basics = {
  'Acil Tedavi Masrafları': 10_000,
  'Üçüncü Şahıs Sorumluluk': 10_000,
  'Kayıp İlanı ve Ödül': 500,
};

const plans = [
  { premium: 1_490, covers: basics },
  { premium: 3_240.5, covers: { ...basics, 'Sorva Plus Teminatı': 10_000, 'Yıllık Bakım': 0 } },
];

/** The basic plan for the pet with this chip is a gift, also when its owner has named no pet card. */
export const GIFTED_CHIP = '900000000000001';

/** Holders of the pet card get the basic plan as a gift, and the other one at a lower price. */
export const petPlans = ({ petCardExists, chipNo }: IPetPremiumRequest): IPetPlan[] =>
  plans.map(({ premium, covers }, index) => ({
    covers: Object.entries(covers).map(([value, amount]) => ({
      value,
      extCode: amount.toFixed(1),
    })),
    grossPremiumTl: petCardExists ? inCents(premium * 0.9) : premium,
    gift: index === 0 && (petCardExists || chipNo === GIFTED_CHIP),
    sorvaCardDiscount: petCardExists,
    paymentTermVoRefCode: '2000389',
  }));

/** The well-known test number 5555 5555 5555 4444 is a pet card. */
export const isPetCard = (firstDigits: string) => firstDigits.startsWith('55555555');
