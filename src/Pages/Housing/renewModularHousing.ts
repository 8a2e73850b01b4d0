/*
 * Has the insurer price a modular home's renewal at the branch's conditions and resolves with a
 * function that carries the customer on. The requests are made first; the proposal is stored and a
 * page opened only when the caller runs that function. The way then leads to the renewal of the
 * earthquake insurance or straight to payment. If a request fails, the promise rejects and the
 * proposal is not stored.
 */
import { RenewalRouter } from '../../journeys/RenewalRouter';
import { handOver } from '../../Purchase/handOver';
import { MODULAR_HOUSING, products } from '../../products';
import { getPoliciesWithUavtAndTckn } from '../../services/address';
import { KORMO_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { convertToIProposalResidence } from '../../services/house';
import { type IModularRepricing, updateProposalModularBsmv } from '../../services/proposal';
import { buyer, type IPolicy, useHousingStore, useInsurance } from '../../stores';
import type { Area } from '../../stores/areas';
import type { HomeFields } from './homeFields';
import type { HomeNavigation } from './homeNavigation';

/** At the conditions of the partner bank's branch there is nothing left to choose. */
export async function renewModularHousing(
  area: Area,
  { policyNumber, buildingConstructionYear }: HomeFields,
  { assets }: IPolicy,
  branch: string,
  navigation: HomeNavigation,
) {
  const answer = await updateProposalModularBsmv({
    agencyCode: branch,
    paymentCacheId: '',
    policyNumber,
    salesChannelExtCode: KORMO_SALES_CHANNEL,
    buildingConstructionYear,
  });
  // Both branches yield a function, so the policy number for the earthquake insurance is already
  // known when the step is opened.
  const openNextStep = answer.daskPolicyStatus
    ? await prepareDaskRenewal(area, assets.uavtAddressCode ?? '')
    : () => payModularHousing(area, answer, navigation);
  return () => {
    useHousingStore.in(area).setProposalResponse(convertToIProposalResidence(answer));
    return openNextStep();
  };
}

async function prepareDaskRenewal(area: Area, uavtCode: string) {
  const { tckn } = buyer(area);
  const policyNumber = await getPoliciesWithUavtAndTckn({ uavtCode, tckn });
  return () =>
    RenewalRouter(area).handleRenewalPressWithPolicyExtCodeAndNumber(
      products.dask.extCode,
      policyNumber,
      true,
    );
}

function payModularHousing(area: Area, answer: IModularRepricing, navigation: HomeNavigation) {
  const { product, setProduct } = useInsurance.in(area);
  // Set before the payment is put together, and the product's other fields stay as they were.
  setProduct({ ...product, extCode: MODULAR_HOUSING });
  // Repeats the premium under a second spelling: a `grossPremium` of 2400 also becomes a
  // `grossPremiumTl` of 2400.
  const proposal = { ...answer, grossPremiumTl: answer.grossPremium };
  const payment = handOver(area, 'Modüler Konut Sigortası', proposal);
  const { tckn, externalContactNumber, paymentCacheId, proposalNumber } = payment.requestData;
  // Payment gets just these four fields of the request and the product's code as text; whatever
  // else `handOver` put there is left out.
  navigation.navigate('Payment', {
    ...payment,
    summary: { ...payment.summary, type: 'renewal' },
    requestData: {
      tckn,
      externalContactNumber,
      paymentCacheId,
      proposalNumber,
      policyTypeExtCode: String(MODULAR_HOUSING),
    },
  });
}
