import type { eventkeys } from '../controllers/SDKController';
import type { InsuranceDetailsRoutes, PageOf } from '../navigation/routes';
import type { IRenewalParams } from '../navigation/routes/renewal';
import type { ChosenProduct } from '../stores';

/** A page in the area of all products, with what it needs. */
export type PurchasePage = PageOf<InsuranceDetailsRoutes>;

/** All that differs between products. Who wants to know something of a product asks its record. */
export interface ProductRecord {
  /** The policy type that the app sells. The catalogue tells which others count as the product. */
  extCode: number;
  /** What is being bought, for a product that customers do not find in the catalogue. */
  unlisted?: ChosenProduct;
  /** What its policy types are treated like, where that differs between them. */
  policyTypes?: PolicyTypes;

  /** Where its purchase begins. Products without a page of their own share a form. */
  purchase?: PurchasePage;
  /** Where it begins for those who come by a link or a notification, if not there. */
  purchaseByLink?: PurchasePage;
  /** For the pages that housing and earthquake insurance share. */
  insuranceType?: 'Housing' | 'DASK';
  /** As what the attribution service counts the beginning of a purchase. */
  attribution?: keyof typeof eventkeys;
  renewal?: Renewal;

  /** What stands under the title of its price, if not the name of the package. */
  priceLine?: string;
  /** How many points must at least be spent on it. */
  leastPoints?: number;

  /** The address of what must have been read before it is paid for. */
  informationForm: string | InformationForms;
}

/** Kinds of a product can have forms of their own, by their policy type or their code in the catalogue. */
interface InformationForms {
  [kind: string]: string;
  other: string;
}

export interface Renewal {
  /** The policies that are renewed in the app. */
  policyTypes: readonly number[];
  /** How the home screen advertises it. */
  title: string;
  picture: 'carRenewal' | 'residenceRenewal';
  /** Where it begins. Without a page, it is priced before one can open. */
  page?: (renewal: IRenewalParams) => PurchasePage;
}

/** Codes of policy types that something holds for. They are the insurer's, and follow no rule. */
export interface PolicyTypes {
  /** Their proposals are priced once more right before they are paid. */
  repriced?: readonly number[];
  /** The insurer has campaigns for them. */
  withCampaigns?: readonly number[];
  /** Their campaigns do not depend on the proposal. */
  withSameCampaigns?: readonly number[];
  /** Their prices are written with commas: "1,234.5". */
  withCommas?: readonly number[];
  /** Their owners can ask for towing, a locksmith and other services. */
  withServices?: readonly number[];
  /** Their open instalments can be paid in the app. */
  withDebtPayment?: readonly number[];
  /** The app shows them, but leaves their renewal to others. */
  renewedElsewhere?: readonly number[];
  /** Neither their instalments nor their documents can be looked at in the app. */
  keptElsewhere?: readonly number[];
}
