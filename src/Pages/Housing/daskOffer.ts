/*
 * Gathers what the customer sees and pays for an earthquake insurance: the address of the home
 * and, for a new insurance, its premium. A renewal's offer is known at once from the stored
 * application, while askForOffer calls the services. The resulting offer then goes to
 * paymentOfDaskOffer, which builds the payment from the premium or, where there is none, from the
 * price stored with the application. The request for the premium is built in one place, so pricing
 * and payment describe the same home.
 */
import { systemAlert } from '../../platform/systemAlert';
import { getAddressWithUavtCode } from '../../services/address';
import { branchCode } from '../../services/agencyAndChannel';
import { daskCalculatePremium, type IDaskPremiumResult } from '../../services/daskOperation';
import { channelOfPurchase } from '../../services/proposal';
import {
  buyer,
  type IDaskPremiumRequest,
  type IUavtAddressDetail,
  type useDaskStore,
  useHousingAndDaskStore,
} from '../../stores';
import type { Area } from '../../stores/areas';
import { pledgeTo } from './creditor';
import { daskPayment } from './handOver';

/** The earthquake insurance as the customer has applied for it, or as the insurer renews it. */
export type DaskApplication = ReturnType<typeof useDaskStore.in>;

/**
 * A missing premium carries meaning: paymentOfDaskOffer then takes the price from the application
 * and marks the order as a renewal.
 */
export interface IDaskOffer {
  /** Of the insured home. */
  address: string;
  /** Of a new insurance. A renewal has come with its price. */
  premium?: IDaskPremiumResult;
}

/**
 * Both must hold. A purchase that turned out to be a renewal already has its price, so asking for
 * a new premium would be wrong there.
 */
const isNew = (area: Area, { isRenewalPolicy }: DaskApplication) =>
  useHousingAndDaskStore.in(area).processType === 'buy' && !isRenewalPolicy;

/** What needs no call to be known. */
export const knownOffer = (application: DaskApplication): IDaskOffer | undefined =>
  application.isRenewalPolicy ? { address: application.riskAddress } : undefined;

/**
 * Address and premium are fetched side by side, as neither needs the other. Either failure rejects
 * the whole, so a caller gets no offer with a price but no address.
 */
export async function askForOffer(area: Area, application: DaskApplication): Promise<IDaskOffer> {
  const [address, premium] = await Promise.all([
    findAddress(application.uavtCode),
    isNew(area, application)
      ? daskCalculatePremium(area, premiumRequest(area, application))
      : undefined,
  ]);
  return { address, premium };
}

/**
 * A failed call and an empty answer end alike: the customer sees an alert, and the error stops the
 * offer.
 */
async function findAddress(uavtCode: string) {
  // The catch turns a failure into undefined, so that the one check below covers both cases.
  const home = await getAddressWithUavtCode(uavtCode).catch(() => undefined);
  if (home) return addressText(home);
  systemAlert('Hata', 'Adres bilgisi alınamadı. Lütfen daha sonra tekrar deneyiniz');
  // Thrown after the alert so that Promise.all in askForOffer rejects; returning here would let an
  // offer without an address through.
  throw new Error('A home without an address cannot be insured');
}

/**
 * Empty parts of the street and the town are dropped, so no double spaces or stray slash appear
 * there. For example, Bahçelievler Mah., Akasya Cad., no site name, doors 14 and 2, township
 * Merkez, district Çankaya and city Ankara give "Bahçelievler Mah. Akasya Cad. No: 14 Daire: 2
 * Merkez - Çankaya/Ankara".
 */
function addressText(home: IUavtAddressDetail) {
  const street = [home.quarterNameText, home.streetNameText, home.siteAndApartmentName];
  const town = [home.districtNameText, home.cityNameText].filter(Boolean).join('/');
  return `${street.filter(Boolean).join(' ')} No: ${home.outerDoorNum} Daire: ${home.innerDoorNum} ${home.townshipNameText} - ${town}`;
}

/** Asks what the insurance costs, and again when the customer spends points on it. */
const premiumRequest = (area: Area, application: DaskApplication): IDaskPremiumRequest => ({
  ...pledgeTo(application),
  insurantRole: application.insurantRole,
  constractionDamage: application.constractionDamage,
  constractionFloor: application.constractionFloor,
  constractionUsageType: application.constractionUsageType,
  constructionType: application.constructionType,
  constructionDates: application.constructionDates,
  externalContactNumber: buyer(area).externalContactNumber,
  storeyArea: application.storeyArea,
  uavtCode: application.uavtCode,
  policyStartDate: application.policyStartDate,
  policyEndDate: application.policyEndDate,
  ...titleDeed(application),
  renewal: false,
  salesChannel: channelOfPurchase(),
  agencyCode: branchCode() ?? application.agencyCode,
});

/**
 * The optional fields of the title deed. Those left empty are dropped from the request instead of
 * being sent as empty strings; with only floor 3 entered, deedFloor is the one deed property sent.
 */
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

/** What its payment is opened with. A renewal has come with its price and the ways to pay it. */
export function paymentOfDaskOffer(
  area: Area,
  application: DaskApplication,
  { premium }: IDaskOffer,
) {
  const { tckn, externalContactNumber } = buyer(area);
  // Stored for the area and not in the application, unlike the price; needed only when no premium
  // was fetched.
  const { installmentValuesExceptProposal } = useHousingAndDaskStore.in(area);
  const { grossPremiumTl, conversationId, renewalNumber } = application;
  // Price, cache id and the renewal flag in the order hang on the premium. With a fetched premium
  // whose conversationId is c-1, paymentCacheId is c-1 and the flag is false. Without one, the
  // price and the conversationId of the application are used, and the flag is true.
  return daskPayment(area, {
    ...(premium ?? { grossPremiumTl, installmentValuesExceptProposal }),
    request: { ...premiumRequest(area, application), renewalNumber },
    requestData: {
      tckn,
      externalContactNumber,
      paymentCacheId: premium?.conversationId ?? conversationId,
      earthQuakeModelDto: {
        policyStartDate: application.policyStartDate,
        policyEndDate: application.policyEndDate,
        storeyArea: application.storeyArea,
        constructionType: application.constructionType,
        constructionDates: application.constructionDates,
        constractionFloor: application.constractionFloor,
        constractionDamage: application.constractionDamage,
        constractionUsageType: application.constractionUsageType,
        insurantRole: application.insurantRole,
        externalContactNumber,
        uavtCode: application.uavtCode,
        renewal: !premium,
        salesChannel: channelOfPurchase(),
      },
    },
  });
}
