/*
 * Checks the order of the questions without rendering a page, by calling the functions of
 * `questionOrder` with made-up damages. Answers are given as positions in the list of options: 0
 * is yes, 1 is no and 2 is unknown.
 */
import {
  afterBuilding,
  afterDate,
  afterNeighbours,
  afterRepair,
  afterStuff,
} from './questionOrder';

const home = (demandType: string, disasterType = '') => ({
  damageType: 'housing',
  demandType,
  disasterType,
});
const car = { damageType: 'vehicle', demandType: '', disasterType: '' };

// Both ends of the term lie outside it, so 2 January is the first insured day and 31 December the
// last.
test.each([
  ['01/01/2021', 'not insured'],
  ['02/01/2021', 'DamageFireType'],
  ['31/12/2021', 'DamageFireType'],
  ['01/01/2022', 'not insured'],
])('a fire at home on %s leads to: %s', (date, next) => {
  expect(afterDate(home('YANGIN'), date)).toBe(next);
});

// This kind of damage has no first question of its own and falls back to the one about the
// customer's belongings.
test('whatever has happened at home, there is a question about it', () => {
  expect(afterDate(home('ÇİLİNGİR SERVİSİ'), '02/01/2021')).toBe('IsStuffDamaged');
});

test('the day of an accident is not checked against a term', () => {
  expect(afterDate(car, '05/05/1999')).toBe('AccidentType');
});

test.each([
  ['YANGIN', 'Yangın', ['IsNeighbourDamaged', 'IsBuildingDamaged', 'IsRepairComplete']],
  ['DOĞAL AFET HASARLARI', 'Deprem', ['IsBuildingDamaged', 'IsRepairComplete']],
  [
    'DOĞAL AFET HASARLARI',
    'Fırtına',
    ['IsBuildingDamaged', 'IsNeighbourDamaged', 'IsRepairComplete'],
  ],
  ['KÖTÜ NİYETLİ HAREKETLER', 'Terör', ['IsBuildingDamaged', 'IsRepairComplete']],
  ['HIRSIZLIK', '', ['IsBuildingDamaged', 'IsRepairComplete']],
  ['DAHİLİ SU HASARLARI', '', ['IsNeighbourDamaged', 'IsBuildingDamaged', 'IsInstallationDamaged']],
])('%s (%s) asks on until the repair', (demandType, disasterType, road) => {
  const damage = home(demandType, disasterType);
  const NO = 1;
  // Holds the pages whose successor depends on the damage. A page without an entry ends the walk.
  const next: Record<string, () => string> = {
    IsNeighbourDamaged: () => afterNeighbours(damage),
    IsBuildingDamaged: () => afterBuilding(damage, { selected1: NO, selected2: NO }, NO),
  };
  const walked: string[] = [afterStuff(damage)];
  // Asks the last page for its successor until there is none to ask. For "Fırtına" the walk starts
  // at IsBuildingDamaged, goes to IsNeighbourDamaged and stops at IsRepairComplete. Two pages that
  // led to each other would keep this loop running for ever.
  for (let ask = next[walked[0] ?? '']; ask; ask = next[walked.at(-1) ?? '']) walked.push(ask());
  expect(walked).toEqual(road);
});

// One yes in each row, at a different place, shows that any of the three answers is enough.
test.each([
  [0, 1, 2],
  [1, 0, 1],
  [1, 2, 0],
])(
  'water that has damaged anything leads to its repair (%i, %i, %i)',
  (stuff, neighbours, building) => {
    const answers = { selected1: stuff, selected2: neighbours };
    expect(afterBuilding(home('DAHİLİ SU HASARLARI'), answers, building)).toBe('IsRepairComplete');
  },
);

test('what is not repaired yet is seen by a garage or an expert', () => {
  expect([afterRepair(car, false), afterRepair(home(''), false)]).toEqual([
    'AutoServiceMapDate',
    'ExpertiseQuestion',
  ]);
});
