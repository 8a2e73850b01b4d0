/*
 * Puts together the route parameters that open the payment screen, once for an earthquake
 * insurance and once for a housing insurance. daskPayment works from a price and a request handed
 * to it, and a renewalNumber in that request wins over the blank default. homePayment reads the
 * proposal and the quote from the housing store of the area, so both must be in there before it is
 * called. Neither changes a store or navigates.
 */
import type { IPaymentRequestData, IPaymentRouteParams } from '../../navigation/routes/payment';
import { handOver } from '../../Purchase/handOver';
import { daskCoversPage, products } from '../../products';
import { sellingAgency } from '../../services/agencyAndChannel';
import type { IDaskPremiumResult } from '../../services/daskOperation';
import { getUpdateProposalRequestOnPayment } from '../../services/house';
import {
  type IDaskPremiumRequest,
  type IPaymentInfo,
  useHousingAndDaskStore,
  useHousingStore,
} from '../../stores';
import type { Area } from '../../stores/areas';

/**
 * Whatever is not exactly 'renewal' counts as buying.
 */
const kindOfPurchase = (area: Area): IPaymentInfo['type'] =>
  useHousingAndDaskStore.in(area).processType === 'renewal' ? 'renewal' : 'buy';

interface PricedDask
  extends Pick<IDaskPremiumResult, 'grossPremiumTl' | 'installmentValuesExceptProposal'> {
  /**
   * Left out, it follows the processType of the area.
   */
  type?: IPaymentInfo['type'];
  /** How the price of the earthquake insurance has been asked. */
  request: IDaskPremiumRequest;
  requestData: IPaymentRequestData;
}

/** What the payment of an earthquake insurance is opened with. */
export const daskPayment = (
  area: Area,
  { type = kindOfPurchase(area), request, requestData, ...premium }: PricedDask,
): IPaymentRouteParams => ({
  summary: { title: 'DASK Sigortası', price: String(premium.grossPremiumTl), number: '', type },
  packageLine: 'DASK',
  productCode: products.dask.extCode,
  informationForm: daskCoversPage,
  requestData,
  availableInstallments: premium.installmentValuesExceptProposal,
  pricing: { by: 'dask', request: { renewalNumber: '', ...request } },
  agencyCode: sellingAgency(request.agencyCode),
});

/** What the payment of a housing insurance is opened with. */
export function homePayment(area: Area): IPaymentRouteParams {
  const { proposal, residanceCalculatePremium: home } = useHousingStore.in(area);
  const { proposalNumber, revisionNumber, paymentCacheId } = proposal;
  const { externalContactNumber, agencyCode, policyInfo } = home;
  // The shared hand-over is spread first so that the fields below win. Its summary, requestData
  // and pricing are spread once more inside, because replacing them whole would drop what handOver
  // has put there.
  const payment = handOver(area, 'Konut Sigortası', proposal, products.housing);
  return {
    ...payment,
    summary: { ...payment.summary, type: kindOfPurchase(area) },
    requestData: {
      ...payment.requestData,
      externalContactNumber,
      tckn: policyInfo.tckn,
      policyTypeExtCode: String(products.housing.extCode),
    },
    pricing: {
      ...payment.pricing,
      details: getUpdateProposalRequestOnPayment(
        home,
        proposalNumber,
        revisionNumber,
        '1',
        paymentCacheId,
      ),
    },
    agencyCode: sellingAgency(agencyCode),
  };
}
