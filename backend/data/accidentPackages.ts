/*
 * Holds the premiums and covers of the accident packages as a fixed table. Small helpers build the
 * covers, so that one kind of cover has the same code and name in each variant and differs just in
 * its amount.
 */
import type { Cover } from './proposals.ts';

interface Variant {
  premium: number;
  covers: Cover[];
}

const death = (amount: number): Cover => ['4000301', 'Kaza Sonucu Vefat', amount];
const disability = (amount: number): Cover => ['4000303', 'Kaza Sonucu Sürekli Sakatlık', amount];
const treatment = (amount: number): Cover => ['4000302', 'Tedavi Masrafları', amount];
const school = (amount: number): Cover => ['4000304', 'Eğitim Masrafları', amount];
/**
 * Has no amount, hence a constant where the others are functions. The variants share this one
 * array, so changing it in place would change them all.
 */
const assistance: Cover = ['4000305', 'Asistans Hizmetleri', 0];

/** The variants of each accident package, by the code that the app asks for them with. */
export const accidentPackages: Record<'1' | '2' | '3', Variant[]> = {
  '1': [
    { premium: 745, covers: [death(100_000), disability(100_000)] },
    { premium: 1_290, covers: [death(250_000), disability(250_000), treatment(25_000)] },
    {
      premium: 2_180.5,
      covers: [death(500_000), disability(500_000), treatment(50_000), assistance],
    },
  ],
  '2': [{ premium: 489.9, covers: [death(7_500), disability(7_500), assistance] }],
  '3': [
    { premium: 1_650, covers: [death(200_000), school(100_000)] },
    { premium: 2_940, covers: [death(400_000), school(200_000), treatment(20_000)] },
    { premium: 4_385, covers: [death(750_000), school(400_000), treatment(40_000), assistance] },
  ],
};
