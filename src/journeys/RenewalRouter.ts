import { LoadingController } from '../controllers/overlayControllers';
import { openOverHome } from '../navigation';
import { type PurchasePage, products, renewalOf } from '../products';
import { createProposalByPolicyNumber } from '../services/casco';
import { sameSession } from '../services/client/lateAnswers';
import {
  findProduct,
  type IPolicy,
  noPolicy,
  useContact,
  useHousingAndDaskStore,
  useInsurance,
  usePolicies,
  useTempCascoStore,
} from '../stores';
import { beginDaskRenewal, keepDaskRenewal } from './daskRenewal';
import { heldPolicy } from './heldPolicy';

const loadingController = new LoadingController();

/** The one way into the renewal of a policy that the customer holds. */
export const RenewalRouter = () => ({
  /**
   * `isUnlistedDask` renews an earthquake insurance that is known by its number alone. A renewal
   * that cannot begin ends in silence: the failed call itself has told the customer.
   */
  async handleRenewalPressWithPolicyExtCodeAndNumber(
    extCode: string | number,
    policyNumber: string,
    isUnlistedDask = false,
  ): Promise<void> {
    const found = findProduct(extCode);
    if (!found) return;
    const { category, product } = found;
    useInsurance.getState().setInsurance(category);
    useInsurance.getState().setProduct(product);

    const policy = isUnlistedDask
      ? unlistedDask(policyNumber)
      : await heldPolicy(() => findPolicy(category.value, policyNumber));
    if (!policy) return;
    usePolicies.getState().setPolicy(policy);
    await renew(policy);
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

async function renew(policy: IPolicy) {
  const product = renewalOf(policy);
  if (product?.insuranceType) {
    const { setProcessType, setInsuranceType } = useHousingAndDaskStore.getState();
    setProcessType('renewal');
    setInsuranceType(product.insuranceType);
  }
  const { page } = product?.renewal ?? {};
  if (page) openPurchase(page({ policy, renewal: true }));
  else if (product === products.dask) await underVeil(() => renewDask(policy));
  else if (product === products.tarvoCasco) await underVeil(() => renewTarvoCasco(policy));
}

const openPurchase = (page: PurchasePage) => openOverHome('HomeInsuranceDetailsNavigator', page);

/** The next page opens once the veil is gone, and only for the customer who asked for it. */
async function underVeil(prepare: () => Promise<() => void>) {
  const isSameSession = sameSession();
  loadingController.present();
  const openNextPage = await prepare().catch(() => undefined);
  loadingController.dismiss();
  if (isSameSession()) openNextPage?.();
}

async function renewDask({ policyNumber }: IPolicy) {
  const { agentRules, offer } = await beginDaskRenewal(policyNumber);
  return () => {
    // Its address is looked up by its code.
    if (offer) keepDaskRenewal({ ...offer, renewal: false });
    openPurchase({
      screen: 'DaskNavigator',
      params: offer
        ? { screen: 'RenewalPolicyInfo', params: { fromModularRenewal: true } }
        : {
            screen: 'ProcessChannelDaskNew',
            params: { agentRules, policyNumber, propType: 'RENEWAL' },
          },
    });
  };
}

async function renewTarvoCasco({ policyNumber, renewalNumber, endorsementNumber }: IPolicy) {
  const proposal = await createProposalByPolicyNumber({
    endorsementNumber,
    externalContactNumber: useContact.getState().externalContactNumber,
    packageType: 5,
    policyNumber,
    renewalNumber,
  });
  return () => {
    // A casco purchase that lies open below must not go on with this proposal.
    useTempCascoStore.getState().clearCascoObject();
    useTempCascoStore.getState().setProposals([proposal]);
    openPurchase({
      screen: 'TarvoCascoInsuranceStack',
      params: { screen: 'ChoosePolicy', params: { policyDetail: [proposal] } },
    });
  };
}
