import { go } from '../controllers/navigation';
import { type IPolicy, type PolicyGroup, useConstant, usePolicies } from '../stores';
import {
  calculatePercantageBetweeenTwoDates,
  getMonthName,
  getPolicyDate,
  humanizeDate,
} from './GlobalFunctions';

/** What the pages of a policy need to draw its head at once. */
export interface IPolicyDetailsParams {
  /** The customer came from his list of policies. */
  sharedElementTranstion: boolean;
  policyNo: string;
  /** Of the policy's group. */
  color: string;
  /** Day of the month on which it ends or, before its term, begins. */
  policyDate: number;
  circleMonth: string;
  timeLeft: string;
  /** How much of its term has passed. */
  circlePercentage: number;
}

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
