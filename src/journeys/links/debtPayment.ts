/*
 * Turns a link about instalments into an open page. A word in the segment picks the product, whose
 * active policies are fetched anew and put in the shared store. How many of them fit then decides
 * between the instalments of a single policy and the page of the whole group. A visitor whose link
 * names a product signs in first, and the same segment is then followed again.
 */
import { openArea } from '../../navigation/areas';
import { heard } from '../../navigation/heard';
import { allProducts } from '../../products';
import { useConstant } from '../../products/useConstant';
import { tellFailure } from '../../services/client/tellFailure';
import { getActivePolicies } from '../../services/policy';
import { useAuth, useContact, usePolicies, useSelectedPolicy } from '../../stores';
import { policyDetailsParams } from '../policyDetails';
import { followAsCustomer } from './openForCustomer';

/** Opens the instalments of the one policy that can be meant, or else the policies to choose from. */
export async function openDebt(segment: string) {
  const product = allProducts.find(({ debtLink }) => debtLink && segment.includes(debtLink.word));
  const group = product?.group;
  if (!useAuth.getState().isUserLoggedIn) {
    if (group) followAsCustomer(segment);
    return;
  }

  const answer = await heard(() => getActivePolicies(useContact.getState().tckn), {
    onFailure: tellFailure,
  });
  // Without an answer the stored policies stay as they were.
  if (!answer) return;
  const { activePoliciesMap = {} } = answer;
  usePolicies.getState().setActivePolicies(activePoliciesMap);

  // For a signed-in customer, a link that names no product still refreshes the stored policies.
  if (!group) return;
  const [policy, ...others] = (activePoliciesMap[group] ?? []).filter(({ policyType }) =>
    product.debtLink?.policyTypes.includes(Number(policyType.extCode)),
  );
  if (policy && others.length === 0) {
    openArea(
      'HomeInsurancePoliciesNavigator',
      { screen: 'PaymentInformations', params: policyDetailsParams(policy) },
      (area) => useSelectedPolicy.in(area).setPolicy(policy),
    );
  } else {
    openArea('HomeInsurancePoliciesNavigator', {
      screen: 'InsurancePoliciesDetailsStack',
      params: {
        screen: 'InsurancePolicyViewPage',
        params: useConstant.getState().policies[group],
      },
    });
  }
}
