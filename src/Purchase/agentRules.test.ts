import { usePolicies } from '../stores';
import { emptyPolicyAssetDetails, emptyReferencePolicy } from '../stores/vehicle';
import { agencyToRenewWith } from './agentRules';
import { lastSellerOf } from './Vehicle/vehicleRecord';

test.each([
  ['1101130001', '007', '111322', '110113'],
  ['11011300', '007', '111322', '11011300'],
  ['', '007', '111322', '111322'],
  ['', '007', '', '10040'],
  ['', '045', '111322', '10040'],
])('opened policy by "%s", last policy by %s/"%s": %s', (opened, company, seller, agency) => {
  const { selectedPolicy, setPolicy } = usePolicies.getState();
  setPolicy({ ...selectedPolicy, agentNumber: opened });
  const referencePolicy = {
    ...emptyReferencePolicy(),
    insuranceCompanyCode: company,
    agencyCode: seller,
  };
  const lastSeller = lastSellerOf({ ...emptyPolicyAssetDetails(), referencePolicy });
  expect(agencyToRenewWith(lastSeller)).toBe(agency);
});
