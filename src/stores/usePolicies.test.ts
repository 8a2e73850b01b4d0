import { type IPolicy, usePolicies } from './usePolicies';

const initial = usePolicies.getState();
const policy = (policyNumber: string): IPolicy => ({ ...initial.selectedPolicy, policyNumber });

beforeEach(() => usePolicies.setState(initial));

test.each([
  ['activePolicies', 'setActivePolicies'],
  ['futurePolicies', 'setFuturePolicies'],
  ['passivePolicies', 'setPassivePolicies'],
] as const)('an answer replaces only the groups of %s that it names', (list, setter) => {
  const [car, newCar, home, phone] = ['1', '2', '3', '4'].map(policy);
  if (!car || !newCar || !home || !phone) throw new Error('four policies are needed');
  usePolicies.getState()[setter]({ VEHICLE: [car], RESIDENCE: [home], PET: [car] });
  const before = usePolicies.getState()[list];

  usePolicies.getState()[setter]({ MOBILE_PHONE: [phone], PET: [], VEHICLE: [newCar] });

  expect(Object.entries(usePolicies.getState()[list])).toEqual([
    ['HEALTH', []],
    ['VEHICLE', [newCar]],
    ['OTHER', []],
    ['RESIDENCE', [home]],
    ['TRAVEL', []],
    ['PET', []],
    ['MOBILE_PHONE', [phone]],
  ]);
  expect(before.VEHICLE).toEqual([car]);
});

test('clearing empties everything but what the purchase in progress is called', () => {
  usePolicies.getState().setPolicy(policy('1'));
  usePolicies.getState().setActivePolicies({ VEHICLE: [policy('1')] });
  usePolicies.getState().setPolicyTransactionType('İkinci El Araç Satın Aldım');

  usePolicies.getState().clearPolicyStore();

  expect(usePolicies.getState()).toEqual({
    ...initial,
    policyTransactionType: 'İkinci El Araç Satın Aldım',
  });
});
