import type { NavigationProp } from '@react-navigation/native';
import { LoadingController } from '../../controllers/overlayControllers';
import { yearFromToday } from '../../dayjs';
import type { HousingRoutes } from '../../navigation/routes/housing';
import type { IPaymentRequestData } from '../../navigation/routes/payment';
import { products } from '../../products';
import { branchCode, DEFAULT_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { sameSession } from '../../services/client/lateAnswers';
import { daskCalculatePremium } from '../../services/daskOperation';
import { channelOfPurchase } from '../../services/proposal';
import {
  type IDaskPremiumRequest,
  useContact,
  useDaskStore,
  useHousingAndDaskStore,
  useHousingStore,
  usePayment,
  useProposal,
} from '../../stores';
import { pledgeTo } from './creditor';
import { agencyOfHome, kindOfPurchase } from './handOver';

/** The insurer's codes for the age of a building and its number of floors. */
export type Building = Pick<IDaskPremiumRequest, 'constructionDates' | 'constractionFloor'>;

const loading = new LoadingController();

/** Prices the earthquake insurance that the home needs before its own, and leads to its payment. */
export async function buyDaskOfHome(
  building: Building,
  { isFocused, navigate }: Pick<NavigationProp<HousingRoutes>, 'isFocused' | 'navigate'>,
) {
  const isSameSession = sameSession();
  const request = premiumRequest(building);
  const answer = await loading
    .during(() => daskCalculatePremium(request))
    // The customer has been told why.
    .catch(() => undefined);
  if (!answer || !isFocused() || !isSameSession()) return;

  const { grossPremiumTl, conversationId, installmentValuesExceptProposal = [] } = answer;
  const { renewalNumber = '' } = request;
  useDaskStore.setState({ paymentCacheId: conversationId, renewalNumber });
  useHousingAndDaskStore.setState({ installmentValuesExceptProposal });
  const { payment, setPayment, setLoyaltyPointDaskReqDto } = usePayment.getState();
  setLoyaltyPointDaskReqDto(request);
  setPayment({
    title: 'DASK Sigortası',
    price: String(grossPremiumTl),
    number: '',
    type: payment.type === 'offer' ? 'offer' : kindOfPurchase(),
  });
  navigate('PaymentDask', { requestData: paymentRequest(building, conversationId) });
}

/** A flat of concrete that no earthquake has damaged. */
const soundFlat = { constructionType: '4', constractionUsageType: '5', constractionDamage: '1' };

function premiumRequest(building: Building): IDaskPremiumRequest {
  const { uavtCode, storeyArea, creditor, daskRenewalInfo } = homeToInsure();
  const renewal = renewalOf(daskRenewalInfo);
  return {
    ...creditor,
    ...building,
    ...yearFromToday(),
    ...soundFlat,
    storeyArea,
    uavtCode,
    salesChannel: renewal && !branchCode() ? DEFAULT_SALES_CHANNEL : channelOfPurchase(),
    agencyCode: agencyOfHome(),
    externalContactNumber: useContact.getState().externalContactNumber,
    ...renewal,
  };
}

function paymentRequest(building: Building, paymentCacheId: string): IPaymentRequestData {
  const { uavtCode, storeyArea, daskRenewalInfo } = homeToInsure();
  const { externalContactNumber } = useContact.getState();
  return {
    fromHousing: true,
    policyTypeExtCode: String(products.dask.extCode),
    paymentCacheId,
    externalContactNumber,
    earthQuakeModelDto: {
      agencyCode: agencyOfHome(),
      ...yearFromToday(),
      storeyArea,
      ...building,
      ...soundFlat,
      insurantRole: '01',
      externalContactNumber,
      uavtCode,
      renewal: daskRenewalInfo !== '',
      salesChannel: DEFAULT_SALES_CHANNEL,
    },
  };
}

/** An open proposal describes the home where the customer has not done so himself. */
function homeToInsure() {
  const quote = useHousingStore.getState().residanceCalculatePremium;
  const { selectedProposal } = useProposal.getState();
  // One that he has only looked at stays selected, too.
  const offer = usePayment.getState().payment.type === 'offer' ? selectedProposal : undefined;
  return {
    uavtCode: quote.uavtCode || (offer?.uavt ?? ''),
    storeyArea: String(quote.storeyArea || (offer?.vdkAssetFire?.grossBuildingArea ?? '')),
    creditor:
      pledgeTo(quote) ??
      pledgeTo({
        bankInfo: offer?.bankInfo?.extCode,
        bankBranchInfo: offer?.bankBranchInfo?.extCode,
        financeInfo: offer?.financeInfo?.extCode,
      }),
    daskRenewalInfo: quote.daskRenewalInfo,
  };
}

/** The earthquake insurance to continue: its numbers, and whether another insurer has made it. */
function renewalOf(daskRenewalInfo: string) {
  if (!daskRenewalInfo) return undefined;
  const [policyNumber, renewalNumber, endorsementNumber, isOther] = daskRenewalInfo.split('/');
  const otherCompany = isOther === 'true';
  return { renewal: true, policyNumber, renewalNumber, endorsementNumber, otherCompany };
}
