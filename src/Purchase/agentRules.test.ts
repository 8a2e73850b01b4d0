/*
 * Checks which agency a renewal goes to: first that of the opened policy, then the last seller,
 * then the default one. The opened policy counts only if its product and plate match what is being
 * bought, so each case sets up both stores first.
 */
import { products } from '../products';
import { useInsurance, useSelectedPolicy } from '../stores';
import { noArea } from '../stores/areas';
import { emptyPolicyAssetDetails, emptyReferencePolicy } from '../stores/vehicle';
import { agencyToRenewWith } from './agentRules';
import { lastSellerOf } from './Vehicle/vehicleRecord';

/**
 * City code and number joined without blanks, the form in which the opened policy's "34" and "ABC
 * 123" are compared.
 */
const plate = '34ABC123';

/** Opens the policy of a car from an agent, and buys traffic insurance then. */
function open(agentNumber: string, extCode: string, licencePlate: string) {
  const { selectedPolicy, setPolicy } = useSelectedPolicy.in(noArea);
  setPolicy({
    ...selectedPolicy,
    agentNumber,
    policyType: { extCode, value: '' },
    assets: { licencePlateCityCode: '34', licencePlate },
  });
  useInsurance.in(noArea).setProduct(products.traffic);
}

// The number is trimmed at the end: 1101130001 becomes 110113, while 11011300 stays whole. A last
// seller under company 045 counts as none, which leaves 10040.
test.each([
  ['1101130001', '007', '111322', '110113'],
  ['11011300', '007', '111322', '11011300'],
  ['', '007', '111322', '111322'],
  ['', '007', '', '10040'],
  ['', '045', '111322', '10040'],
])('opened policy by "%s", last policy by %s/"%s": %s', (opened, company, seller, agency) => {
  open(opened, '410', 'ABC 123');
  const referencePolicy = {
    ...emptyReferencePolicy(),
    insuranceCompanyCode: company,
    agencyCode: seller,
  };
  const lastSeller = lastSellerOf({ ...emptyPolicyAssetDetails(), referencePolicy });
  expect(agencyToRenewWith(noArea, plate, lastSeller)).toBe(agency);
});

// The product differs, the plate differs, or both do; one mismatch is enough to pass over the
// opened agent and use the last seller.
test.each([
  ['the home', '732', ''],
  ['another car', '410', 'XYZ789'],
  ['the same car, but its casco', '701', 'ABC123'],
])('a look at the policy of %s does not decide who renews that of the car', (_, type, other) => {
  open('1101130001', type, other);
  expect(agencyToRenewWith(noArea, plate, '111322')).toBe('111322');
});
