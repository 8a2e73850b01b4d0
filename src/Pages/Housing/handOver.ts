import type { IDaskPaymentRequest } from '../../navigation/routes/dask';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { branchCode, DEFAULT_AGENCY } from '../../services/agencyAndChannel';
import {
  type IPaymentInfo,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  useInsurance,
  usePayment,
} from '../../stores';

export const kindOfPurchase = (): IPaymentInfo['type'] =>
  useHousingAndDaskStore.getState().processType === 'renewal' ? 'renewal' : 'buy';

/** Who sells the insurance of the home, and the earthquake insurance that goes with it. */
export const agencyOfHome = () =>
  branchCode() || useHousingStore.getState().residanceCalculatePremium.agencyCode || DEFAULT_AGENCY;

/** What the payment of an earthquake insurance is opened with. */
export function daskPayment(requestData: IDaskPaymentRequest): IPaymentRouteParams {
  const { grossPremiumTl, agencyCode } = useDaskStore.getState();
  usePayment.getState().setPayment({
    title: 'DASK Sigortası',
    price: String(grossPremiumTl),
    number: '',
    type: kindOfPurchase(),
  });
  return { offerAgencyCode: branchCode() || agencyCode || DEFAULT_AGENCY, requestData };
}

export function summarizeHome() {
  const { grossPremiumTl, proposalNumber } = useHousingStore.getState().proposal;
  usePayment.getState().setPayment({
    title: 'Konut Sigortası',
    price: String(grossPremiumTl),
    number: proposalNumber,
    type: kindOfPurchase(),
  });
}

/** What the payment of a housing insurance is opened with. */
export function homePayment(): IPaymentRouteParams {
  const { proposal, residanceCalculatePremium: home } = useHousingStore.getState();
  const { proposalNumber, revisionNumber, availableInstallments, paymentCacheId } = proposal;
  summarizeHome();
  return {
    offerAgencyCode: agencyOfHome(),
    requestData: {
      externalContactNumber: home.externalContactNumber,
      paymentCacheId,
      proposalNumber,
      policyTypeExtCode: String(useInsurance.getState().product.extCode),
      tckn: home.policyInfo.tckn,
    },
    proposalNumber,
    revisionNumber,
    availableInstallments,
  };
}
