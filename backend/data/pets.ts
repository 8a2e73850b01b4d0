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

const plans = [
  { premium: 1_490, covers: { 'Tedavi Masrafları': 5_000, 'Kayıp İlanı ve Ödül': 500 } },
  {
    premium: 3_240,
    covers: { 'Tedavi Masrafları': 20_000, 'Kayıp İlanı ve Ödül': 1_000, 'Yıllık Aşı': 0 },
  },
  {
    premium: 5_180,
    covers: {
      'Tedavi Masrafları': 50_000,
      'Kayıp İlanı ve Ödül': 2_000,
      'Yıllık Aşı': 0,
      'Üçüncü Şahıs Sorumluluk': 25_000,
    },
  },
];

/** Holders of the pet card get the first plan as a gift, and the others at a lower price. */
export const petPlans = ({ petCardExists }: IPetPremiumRequest): IPetPlan[] =>
  plans.map(({ premium, covers }, index) => ({
    covers: Object.entries(covers).map(([value, amount]) => ({
      value,
      extCode: amount.toFixed(1),
    })),
    grossPremiumTl: petCardExists ? inCents(premium * 0.9) : premium,
    gift: petCardExists && index === 0,
    sorvaCardDiscount: petCardExists,
    paymentTermVoRefCode: '2000389',
  }));

/** The well-known test number 5555 5555 5555 4444 is a pet card. */
export const isPetCard = (firstDigits: string) => firstDigits.startsWith('55555555');
