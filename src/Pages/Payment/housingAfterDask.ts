import { LoadingController } from '../../controllers/overlayControllers';
import { go, goBack } from '../../navigation';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { pause } from '../../platform/pause';
import { MODULAR_HOUSING, products } from '../../products';
import {
  type IPaymentInfo,
  useContact,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
  usePayment,
  useProposal,
} from '../../stores';
import type { Bill } from './bill';

const UNTIL_HOUSING = 2500;

/** The earthquake insurance is paid: the insurance of the same home can be, too. */
export async function createHousingPayment(bill: Bill, daskPolicyNumber: string) {
  const { proposal, residanceCalculatePremium: home } = useHousingStore.getState();
  const { proposalNumber, revisionNumber, availableInstallments } = proposal;
  const { selectedProposal } = useProposal.getState();
  const { tckn, externalContactNumber } = useContact.getState();
  const isOffer = bill.summary.type === 'offer';
  const isSelected = isOffer && selectedProposal.proposalNumber === proposalNumber;

  const summary: IPaymentInfo = {
    title: 'Konut Sigortası',
    price: String(proposal.grossPremium),
    number: proposalNumber,
    type: isOffer ? 'offer' : 'buy',
  };
  const params: IPaymentRouteParams = {
    requestData: {
      externalContactNumber,
      tckn: home.policyInfo.tckn || tckn,
      proposalNumber,
      paymentCacheId: isSelected ? selectedProposal.paymentCacheId : proposal.paymentCacheId,
      justBoughtDask: true,
      justBoughtDaskInfo: daskPolicyNumber,
    },
    proposalNumber,
    revisionNumber,
    availableInstallments,
  };

  useHousingAndDaskStore.getState().setInsuranceType('Housing');
  const { product, setProduct } = useInsurance.getState();
  setProduct({
    ...product,
    extCode: bill.fromModularRenewal ? MODULAR_HOUSING : products.housing.extCode,
  });
  goBack();
  await new LoadingController().during(() => pause(UNTIL_HOUSING));
  usePayment.getState().setPayment(summary);
  go('HousingNavigator', { screen: 'Payment', params });
}
