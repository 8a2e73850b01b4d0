import { openRoad } from '../../navigation/roads';
import { sameSession } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import { getActivePolicies } from '../../services/policy';
import { kindOfPolicy, useAuth, useConstant, useContact, usePolicies } from '../../stores';
import { policyDetailsParams } from '../policyDetails';
import { openForCustomer } from './openForCustomer';

/** What the link says about the policy that has to be paid. */
const debts = [
  { word: 'kasko', group: 'VEHICLE', kind: 'casco' },
  { word: 'trafik', group: 'VEHICLE', kind: 'traffic' },
  { word: 'konut', group: 'RESIDENCE', kind: 'housing' },
  { word: 'dask', group: 'RESIDENCE', kind: 'dask' },
] as const;

/** Opens the instalments of the one policy that can be meant, or else the policies to choose from. */
export async function openDebt(segment: string) {
  const debt = debts.find(({ word }) => segment.includes(word));
  const policiesOfGroup = debt && {
    screen: 'InsurancePoliciesDetailsStack' as const,
    params: {
      screen: 'InsurancePolicyViewPage' as const,
      params: useConstant.getState().policies[debt.group],
    },
  };
  if (!useAuth.getState().isUserLoggedIn) {
    if (policiesOfGroup) openForCustomer('HomeInsurancePoliciesNavigator', policiesOfGroup);
    return;
  }

  const isSameSession = sameSession();
  const answer = await getActivePolicies(useContact.getState().tckn).catch((failure) =>
    tellFailure(failure, isSameSession),
  );
  if (!answer || !isSameSession()) return;
  const { activePoliciesMap = {} } = answer;
  usePolicies.getState().setActivePolicies(activePoliciesMap);

  if (!debt) return;
  const [policy, ...others] = (activePoliciesMap[debt.group] ?? []).filter(
    ({ policyType }) => kindOfPolicy(debt.group, String(policyType.extCode)) === debt.kind,
  );
  if (policy && others.length === 0) {
    openRoad(
      'HomeInsurancePoliciesNavigator',
      { screen: 'PaymentInformations', params: policyDetailsParams(policy) },
      () => usePolicies.getState().setPolicy(policy),
    );
  } else {
    openRoad('HomeInsurancePoliciesNavigator', policiesOfGroup);
  }
}
