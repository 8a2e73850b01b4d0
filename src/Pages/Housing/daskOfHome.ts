import type { NavigationProp } from '@react-navigation/native';
import { yearFromToday } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { HousingRoutes, IHomeWithoutDask } from '../../navigation/routes/housing';
import { products } from '../../products';
import { branchCode, DEFAULT_SALES_CHANNEL, sellingAgency } from '../../services/agencyAndChannel';
import { daskCalculatePremium } from '../../services/daskOperation';
import { channelOfPurchase } from '../../services/proposal';
import { buyer, type IDaskPremiumRequest } from '../../stores';
import type { Area } from '../../stores/areas';
import { pledgeTo } from './creditor';
import { daskPayment } from './handOver';

/** The insurer's codes for the age of a building and its number of floors. */
type Building = Pick<IDaskPremiumRequest, 'constructionDates' | 'constractionFloor'>;

/** A flat of concrete that no earthquake has damaged. */
const soundFlat = { constructionType: '4', constractionUsageType: '5', constractionDamage: '1' };

/** Prices the earthquake insurance that a home needs before its own, and leads to its payment. */
export async function buyDaskOfHome(
  area: Area,
  building: Building,
  { home, payment }: IHomeWithoutDask,
  { navigate }: Pick<NavigationProp<HousingRoutes>, 'navigate'>,
) {
  const application = {
    ...building,
    ...soundFlat,
    ...yearFromToday(),
    uavtCode: home.uavtCode,
    storeyArea: String(home.storeyArea || ''),
    agencyCode: sellingAgency(home.agencyCode),
    externalContactNumber: buyer(area).externalContactNumber,
  };
  const renewal = daskToContinue(home.daskRenewalInfo);
  const request: IDaskPremiumRequest = {
    ...pledgeTo(home),
    ...application,
    salesChannel: renewal && !branchCode() ? DEFAULT_SALES_CHANNEL : channelOfPurchase(),
    ...renewal,
  };

  const answer = await heard(() => daskCalculatePremium(area, request));
  if (!answer) return;

  const dask = daskPayment(area, {
    ...answer,
    type: payment.summary.type,
    request,
    requestData: {
      fromHousing: true,
      policyTypeExtCode: String(products.dask.extCode),
      paymentCacheId: answer.conversationId,
      externalContactNumber: application.externalContactNumber,
      earthQuakeModelDto: {
        ...application,
        insurantRole: '01',
        renewal: renewal !== undefined,
        salesChannel: DEFAULT_SALES_CHANNEL,
      },
    },
  });
  navigate('PaymentDask', { ...dask, next: payment });
}

/** The earthquake insurance to continue: its numbers, and whether another insurer has made it. */
function daskToContinue(daskRenewalInfo: string) {
  if (!daskRenewalInfo) return undefined;
  const [policyNumber, renewalNumber, endorsementNumber, isOther] = daskRenewalInfo.split('/');
  const otherCompany = isOther === 'true';
  return { renewal: true, policyNumber, renewalNumber, endorsementNumber, otherCompany };
}
