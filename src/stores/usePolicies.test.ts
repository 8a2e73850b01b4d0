/*
 * Runs the same check on the three policy lists: a second answer must replace the first one
 * entirely, not be merged into it. The cases share one store, so its initial state is put back
 * before each.
 */
import { type IPolicy, noPolicy, usePolicies } from './usePolicies';

const initial = usePolicies.getState();
const policy = (policyNumber: string): IPolicy => ({ ...noPolicy(), policyNumber });

beforeEach(() => usePolicies.setState(initial));

test.each([
  ['activePolicies', 'setActivePolicies'],
  ['futurePolicies', 'setFuturePolicies'],
  ['passivePolicies', 'setPassivePolicies'],
] as const)('the groups that an answer leaves out of %s are empty', (list, setter) => {
  const [car, newCar, home, phone] = ['1', '2', '3', '4'].map(policy);
  if (!car || !newCar || !home || !phone) throw new Error('four policies are needed');
  usePolicies.getState()[setter]({ VEHICLE: [car], RESIDENCE: [home], PET: [car] });
  const before = usePolicies.getState()[list];

  usePolicies.getState()[setter]({ MOBILE_PHONE: [phone], PET: [], VEHICLE: [newCar] });

  // Entries are compared as an array so that order counts: VEHICLE keeps its second place although
  // it was answered last, and the unknown MOBILE_PHONE follows the known groups.
  expect(Object.entries(usePolicies.getState()[list])).toEqual([
    ['HEALTH', []],
    ['VEHICLE', [newCar]],
    ['OTHER', []],
    ['RESIDENCE', []],
    ['TRAVEL', []],
    ['PET', []],
    ['MOBILE_PHONE', [phone]],
  ]);
  expect(before.VEHICLE).toEqual([car]);
});
