import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { LoadingController } from '../../controllers/overlayControllers';
import { go } from '../../navigation';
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
import { type Bill, isOpen } from './bill';

type Navigation = Pick<NavigationProp<ParamListBase>, 'dispatch'>;

const UNTIL_HOUSING = 2500;

/** The home has the earthquake insurance that it needed, unless the customer has gone on to another home. */
export function noteDaskOfHome({ requestData }: Bill) {
  const { residanceCalculatePremium: home } = useHousingStore.getState();
  if (requestData.earthQuakeModelDto?.uavtCode !== home.uavtCode) return;
  useHousingStore.setState({
    daskRequired: false,
    residanceCalculatePremium: { ...home, daskRenewalInfo: '' },
  });
}

/** The earthquake insurance is paid: the insurance of the same home can be, too. */
export async function createHousingPayment(
  bill: Bill,
  daskPolicyNumber: string,
  navigation: Navigation,
) {
  const { proposal, residanceCalculatePremium: home } = useHousingStore.getState();
  const { proposalNumber, revisionNumber, availableInstallments } = proposal;
  const { selectedProposal } = useProposal.getState();
  const { tckn, externalContactNumber } = useContact.getState();
  const isOffer = bill.summary.type === 'offer';
  const isSelected = isOffer && selectedProposal.proposalNumber === proposalNumber;

  const summary: IPaymentInfo = {
    title: 'Konut Sigortası',
    price: String(proposal.grossPremiumTl || proposal.grossPremium),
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
  await new LoadingController().during(() => pause(UNTIL_HOUSING));
  if (!isOpen(bill)) return;
  usePayment.getState().setPayment(summary);
  if (bill.fromModularRenewal) go('HousingNavigator', { screen: 'Payment', params });
  else openInsteadOfDask(navigation, params);
}

/** No way back leads to the earthquake insurance again: one is enough. */
const openInsteadOfDask = (navigation: Navigation, params: IPaymentRouteParams) =>
  navigation.dispatch((state) => {
    const steps = state.routes.filter(
      ({ name }) => name !== 'BuildingShortInfo' && name !== 'PaymentDask',
    );
    const routes = [...steps, { name: 'Payment', params }];
    return CommonActions.reset({ ...state, index: steps.length, routes });
  });
