import { goTo } from '../navigation';
import { openArea } from '../navigation/areas';
import { heard } from '../navigation/heard';
import { type PurchasePage, productOfType, products, renewalOf } from '../products';
import { createProposalByPolicyNumber } from '../services/casco';
import { knownBuyer } from '../services/sessionStart';
import {
  type IPolicy,
  noPolicy,
  useHousingAndDaskStore,
  usePolicies,
  useSelectedPolicy,
  useTempCascoStore,
} from '../stores';
import type { Area } from '../stores/areas';
import { beginDaskRenewal, keepDaskRenewal } from './daskRenewal';
import { heldPolicy } from './heldPolicy';
import { openPolicyDetails } from './policyDetails';
import { chooseProductAndCategory } from './purchases';

/** Where a renewal begins, and what its stores hold by then. */
interface Beginning {
  page: PurchasePage;
  fill?: (area: Area) => void;
}

/** The one way into the renewal of a policy that the customer holds. */
export const RenewalRouter = (area: Area) => ({
  /**
   * `isUnlistedDask` renews the earthquake insurance that a home needs first, in the home's own area. Only
   * its number is known: it need not be among the customer's policies. A policy that is renewed elsewhere
   * is shown: its page says who looks after it. A renewal that cannot begin ends in silence: the failed
   * call itself has told the customer.
   */
  async handleRenewalPressWithPolicyExtCodeAndNumber(
    extCode: string | number,
    policyNumber: string,
    isUnlistedDask = false,
  ): Promise<void> {
    const product = productOfType(extCode);
    if (!product?.group) return;
    const { group, insuranceType } = product;
    const policy = isUnlistedDask
      ? unlistedDask(policyNumber)
      : await heldPolicy(() => findPolicy(group, policyNumber));
    if (!policy) return;
    if (!renewalOf(policy)) return openPolicyDetails(policy);
    const beginning = await beginningOf(area, policy);
    if (!beginning) return;

    const { page, fill } = beginning;
    const begin = (area: Area) => {
      chooseProductAndCategory(area, product);
      useSelectedPolicy.in(area).setPolicy(policy);
      if (insuranceType) useHousingAndDaskStore.in(area).setProcessType('renewal');
      fill?.(area);
    };
    if (!isUnlistedDask) return openArea('HomeInsuranceDetailsNavigator', page, begin);
    begin(area);
    goTo(page);
  },
});

const unlistedDask = (policyNumber: string): IPolicy => ({
  ...noPolicy(),
  policyNumber,
  policyGroup: 'RESIDENCE',
  policyType: { extCode: String(products.dask.extCode), value: '', mainDescriptionExtCode: '' },
  isActive: false,
});

function findPolicy(group: string, policyNumber: string): IPolicy | undefined {
  const { activePolicies, futurePolicies, passivePolicies } = usePolicies.getState();
  return [activePolicies, futurePolicies, passivePolicies]
    .flatMap((policies) => policies[group] ?? [])
    .find((policy) => policy.policyNumber === policyNumber);
}

async function beginningOf(area: Area, policy: IPolicy): Promise<Beginning | undefined> {
  const product = renewalOf(policy);
  const { page } = product?.renewal ?? {};
  if (page) return { page: page({ policy, renewal: true }) };
  if (product === products.dask) return heard(() => renewDask(area, policy));
  if (product === products.tarvoCasco) return heard(() => renewTarvoCasco(area, policy));
  return undefined;
}

async function renewDask(area: Area, { policyNumber }: IPolicy): Promise<Beginning> {
  const { agentRules, offer } = await beginDaskRenewal(area, policyNumber);
  return offer
    ? {
        page: { screen: 'DaskNavigator', params: { screen: 'RenewalPolicyInfo' } },
        // With `true` the page would show the address of the offer, and not look it up by its code.
        fill: (area) => keepDaskRenewal(area, { ...offer, renewal: false }),
      }
    : {
        page: {
          screen: 'DaskNavigator',
          params: {
            screen: 'ProcessChannelDaskNew',
            params: { agentRules, policyNumber, propType: 'RENEWAL' },
          },
        },
      };
}

async function renewTarvoCasco(
  area: Area,
  { policyNumber, renewalNumber, endorsementNumber }: IPolicy,
): Promise<Beginning> {
  const { externalContactNumber } = await knownBuyer(area);
  const proposal = await createProposalByPolicyNumber({
    endorsementNumber,
    externalContactNumber,
    packageType: 5,
    policyNumber,
    renewalNumber,
  });
  return {
    page: {
      screen: 'TarvoCascoInsuranceStack',
      params: { screen: 'ChoosePolicy', params: { policyDetail: [proposal] } },
    },
    fill: (area) => useTempCascoStore.in(area).setProposals([proposal]),
  };
}
