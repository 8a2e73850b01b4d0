import type { ImageSourcePropType } from 'react-native';
import type { eventkeys } from '../controllers/SDKController';
import type { LinkPath } from '../linkPaths';
import type { InsuranceDetailsRoutes, PageOf } from '../navigation/routes';
import type { IRenewalParams } from '../navigation/routes/renewal';
import type { ChosenProduct, PolicyGroup } from '../stores';
import type { PictureName } from '../theme';

/** A page in the area of all products, with what it needs. */
export type PurchasePage = PageOf<InsuranceDetailsRoutes>;

/**
 * All that differs between products. Who wants to know something of a product asks its record. Its
 * `extCode` is the policy type that the app sells.
 */
export interface ProductRecord extends ChosenProduct {
  /** The category of the product. Links alone lead to one without. */
  group?: PolicyGroup;
  /**
   * On its card in the list of its category, which leaves out products without a picture. It is drawn by
   * `scripts/pictures/catalogue.ts`.
   */
  picture?: ImageSourcePropType;
  /** Of the card, if not that of its category. */
  color?: string;
  /** A kind of the product before it, which stands for both where the customer's policies are counted. */
  isVariant?: boolean;
  /** The policy types that count as the product, if there are more than the one that is sold. */
  subExtCodes?: readonly number[];
  /** What the owner of a policy may call for. */
  specials?: readonly ISpecialService[];
  /** What its policy types are treated like, where that differs between them. */
  policyTypes: PolicyTypes;
  /**
   * An open offer of it is bought like one of these, which ask the insurer for its price in different
   * ways. Some offers can only be bought by beginning the purchase again.
   */
  openOffers: 'traffic' | 'casco' | 'housing' | 'health' | 'notSold';

  /** Where its purchase begins. Products without a page of their own share a form. */
  purchase?: PurchasePage;
  /** Where its purchase begins for those who come by a link or a notification, if elsewhere. */
  purchaseByLink?: PurchasePage;
  link?: ProductLink;
  /** How a notification names it: https://…?redirect=kasko-sales */
  notification?: string;
  debtLink?: DebtLink;
  /** For the pages that housing and earthquake insurance share. */
  insuranceType?: 'Housing' | 'DASK';
  /** As what the attribution service counts the beginning of a purchase. */
  attribution?: keyof typeof eventkeys;
  renewal?: Renewal;

  /** What its packages mean, by their names. */
  packageExplanations?: Readonly<Record<string, string>>;
  /** What some of their covers mean, by their codes. */
  coverExplanations?: Readonly<Record<string, string>>;
  /** What stands under the title of its price, if not the name of the package. */
  priceLine?: string;
  /** How many points must at least be spent on it. */
  leastPoints?: number;

  /** The address of what must have been read before it is paid for. */
  informationForm: string | InformationForms;
}

/** A link that begins the purchase. */
export interface ProductLink {
  /** What its path begins with. */
  word: LinkPath;
  /** Milliseconds until it opens. */
  delay?: number;
  /** Opens the purchase where customers look through the categories. */
  isInCategories?: boolean;
}

/** A link to the instalments that the customer has not paid yet. */
interface DebtLink {
  /** How it names the product. */
  word: string;
  /** The policies that it can mean. */
  policyTypes: readonly number[];
}

export interface ISpecialService {
  title: string;
  body: string;
  image: PictureName<'catalogue'>;
  subCovers: readonly string[];
}

/** Kinds of a product can have forms of their own, by their policy type or their code. */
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
  /** Their proposals are priced once more right before they are paid. The insurer says which. */
  repriced: readonly number[];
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
  /** Neither their instalments nor their documents can be looked at in the app. */
  keptElsewhere?: readonly number[];
}
