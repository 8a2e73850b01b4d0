/*
 * Checks which homes are offered from a customer's own addresses and his policies, in which order,
 * and whose wording of an address wins.
 */
import { type IContactAddress, noPolicy } from '../../stores';
import { getAddressesFromPolicies } from './savedAddresses';

const known = (freeFormatAddress: string, uavtCode?: string | null, extCode = 'EV') => ({
  type: { extCode, value: '' },
  city: { extCode: '', value: '' },
  county: { extCode: '', value: '' },
  freeFormatAddress,
  uavtCode,
});

const insured = (address?: string, uavtAddressCode?: string) => ({
  ...noPolicy(),
  assets: { address, uavtAddressCode },
});

const policies = {
  RESIDENCE: [insured('as insured', 'B'), insured('without a code'), insured('elsewhere', 'C')],
};

// In the case "some", the codes run A, B, C. B is known from both sides and takes the policy's
// wording, so "second" gives way to "as insured"; the office D is no home and drops out.
test.each<[string, IContactAddress[] | undefined, string[]]>([
  ['not even a list', undefined, []],
  ['none', [], ['as insured', 'elsewhere']],
  [
    'some',
    [known('first', 'A'), known('second', 'B'), known('office', 'D', 'IS')],
    ['first', 'as insured', 'elsewhere'],
  ],
  ['some without a code', [known('empty', ''), known('none', null)], ['as insured', 'elsewhere']],
])('of a customer with %s of his own, the homes are', (_, addresses, expected) => {
  const homes = getAddressesFromPolicies(policies, addresses);
  expect(homes.map(({ freeFormatAddress }) => freeFormatAddress)).toEqual(expected);
});
