import type { IDaskPaymentRequest } from '../../navigation/routes/dask';
import { systemAlert } from '../../platform/systemAlert';
import { products } from '../../products';
import { getAddressWithUavtCode } from '../../services/address';
import {
  branchCode,
  DEFAULT_SALES_CHANNEL,
  KORMO_SALES_CHANNEL,
} from '../../services/agencyAndChannel';
import { daskCalculatePremium, type IDaskPremiumResult } from '../../services/daskOperation';
import { channelOfPurchase } from '../../services/proposal';
import {
  type IDaskPremiumRequest,
  type IUavtAddressDetail,
  useContact,
  type useDaskStore,
  useHousingAndDaskStore,
} from '../../stores';
import { pledgeTo } from './creditor';

/** The earthquake insurance as the customer has applied for it, or as the insurer renews it. */
export type DaskApplication = ReturnType<typeof useDaskStore.getState>;

export interface IDaskOffer {
  /** Of the insured home. */
  address: string;
  /** Of a new insurance. A renewal has come with its price. */
  premium?: IDaskPremiumResult;
}

const isNew = ({ isRenewalPolicy }: DaskApplication) =>
  useHousingAndDaskStore.getState().processType === 'buy' && !isRenewalPolicy;

/** What needs no call to be known. */
export const knownOffer = (application: DaskApplication): IDaskOffer | undefined =>
  application.isRenewalPolicy ? { address: application.riskAddress } : undefined;

export async function askForOffer(application: DaskApplication): Promise<IDaskOffer> {
  const [address, premium] = await Promise.all([
    findAddress(application.uavtCode),
    isNew(application) ? daskCalculatePremium(premiumRequest(application)) : undefined,
  ]);
  return { address, premium };
}

async function findAddress(uavtCode: string) {
  try {
    return addressText(await getAddressWithUavtCode(uavtCode));
  } catch (failure) {
    systemAlert('Hata', 'Adres bilgisi alınamadı. Lütfen daha sonra tekrar deneyiniz');
    throw failure;
  }
}

function addressText(home: IUavtAddressDetail) {
  const street = [home.quarterNameText, home.streetNameText, home.siteAndApartmentName];
  const place = `${home.townshipNameText} - ${home.districtNameText}/${home.cityNameText}`;
  return `${street.filter(Boolean).join(' ')} No: ${home.outerDoorNum} Daire: ${home.innerDoorNum} ${place}`;
}

/** Asks what the insurance costs, and again when the customer spends points on it. */
export const premiumRequest = (application: DaskApplication): IDaskPremiumRequest => ({
  ...pledgeTo(application),
  insurantRole: application.insurantRole,
  constractionDamage: application.constractionDamage,
  constractionFloor: application.constractionFloor,
  constractionUsageType: application.constractionUsageType,
  constructionType: application.constructionType,
  constructionDates: application.constructionDates,
  externalContactNumber: useContact.getState().externalContactNumber,
  storeyArea: application.storeyArea,
  uavtCode: application.uavtCode,
  policyStartDate: application.policyStartDate,
  policyEndDate: application.policyEndDate,
  ...titleDeed(application),
  renewal: false,
  salesChannel: channelOfPurchase(),
  agencyCode: branchCode() ?? application.agencyCode,
});

const deedFields = [
  'deedFloor',
  'deedLandBlock',
  'deedLandLot',
  'deedEvraktarih',
  'deedPostalCode',
  'deedLandSheet',
  'deedTabubolumno',
  'deedAddressPage',
] as const;

/** What the customer has entered of it. */
const titleDeed = (application: DaskApplication): Partial<IDaskPremiumRequest> =>
  Object.fromEntries(
    deedFields.filter((field) => application[field]).map((field) => [field, application[field]]),
  );

export const paymentRequest = (
  application: DaskApplication,
  { premium }: IDaskOffer,
): IDaskPaymentRequest => ({
  policyTypeExtCode: String(products.dask.extCode),
  paymentCacheId: premium?.conversationId ?? application.conversationId,
  information: {
    policyStartDate: application.policyStartDate,
    policyEndDate: application.policyEndDate,
    storeyArea: application.storeyArea,
    constructionType: application.constructionType,
    constructionDates: application.constructionDates,
    constractionFloor: application.constractionFloor,
    constractionDamage: application.constractionDamage,
    constractionUsageType: application.constractionUsageType,
    insurantRole: application.insurantRole,
    externalContactNumber: useContact.getState().externalContactNumber,
    uavtCode: application.uavtCode,
    renewal: !premium,
    salesChannel: !premium && branchCode() ? KORMO_SALES_CHANNEL : DEFAULT_SALES_CHANNEL,
  },
});
