import {
  calculatePercantageBetweeenTwoDates,
  getMonthName,
  getPolicyDate,
  humanizeDate,
} from '../GlobalFunctions';
import { go } from '../navigation';
import type { IPolicyDetailsParams } from '../navigation/routes/policies';
import { type IPolicy, type PolicyGroup, useConstant, usePolicies } from '../stores';

/** The insurer may have a group that this app does not know yet. */
function colorOf(group: PolicyGroup): string {
  const { policies } = useConstant.getState();
  return (policies[group] ?? policies.OTHER).color;
}

export const policyDetailsParams = ({
  policyNumber,
  policyGroup,
  startDate,
  endDate,
}: IPolicy): IPolicyDetailsParams => ({
  sharedElementTranstion: false,
  policyNo: policyNumber,
  color: colorOf(policyGroup),
  policyDate: getPolicyDate(startDate, endDate),
  circleMonth: getMonthName(startDate, endDate),
  timeLeft: humanizeDate(startDate, endDate),
  circlePercentage: calculatePercantageBetweeenTwoDates(startDate, endDate),
});

/** From the home screen. */
export function openPolicyDetails(policy: IPolicy) {
  usePolicies.getState().setPolicy(policy);
  go('HomeInsurancePoliciesNavigator', {
    screen: 'InsurancePoliciesDetailsStack',
    params: { screen: 'InsurancePolicyDetailsPage', params: policyDetailsParams(policy) },
  });
}
