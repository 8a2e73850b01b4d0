/*
 * Opens the details page of a policy in an area over the home screen. What the page draws is
 * worked out beforehand and travels as route params, while the policy itself goes into that area's
 * selected-policy store.
 */
import {
  calculatePercantageBetweeenTwoDates,
  getMonthName,
  getPolicyDate,
  humanizeDate,
} from '../GlobalFunctions';
import { openArea } from '../navigation/areas';
import type { IPolicyDetailsParams } from '../navigation/routes/policies';
import { useConstant } from '../products/useConstant';
import { type IPolicy, useSelectedPolicy } from '../stores';

/**
 * The group needs an entry in useConstant, as its colour is read without a fallback. The values
 * are those of the moment of the call.
 */
export const policyDetailsParams = ({
  policyNumber,
  policyGroup,
  startDate,
  endDate,
}: IPolicy): IPolicyDetailsParams => ({
  sharedElementTranstion: false,
  policyNo: policyNumber,
  color: useConstant.getState().policies[policyGroup].color,
  policyDate: getPolicyDate(startDate, endDate),
  circleMonth: getMonthName(startDate, endDate),
  timeLeft: humanizeDate(startDate, endDate),
  circlePercentage: calculatePercantageBetweeenTwoDates(startDate, endDate),
});

/** Shows a policy, from wherever the customer is. */
export const openPolicyDetails = (policy: IPolicy) =>
  openArea(
    'HomeInsurancePoliciesNavigator',
    {
      screen: 'InsurancePoliciesDetailsStack',
      params: { screen: 'InsurancePolicyDetailsPage', params: policyDetailsParams(policy) },
    },
    (area) => useSelectedPolicy.in(area).setPolicy(policy),
  );
