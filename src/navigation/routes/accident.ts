import type { ChosenProduct, IInstallmentOption } from '../../stores';
import type { IPaymentRouteParams } from './payment';

/** The form that accident and cyber insurance share, and what the insurer offers for it. */
export type AccidentAndCyberRoutes = {
  InsuranceDetails: { item: ChosenProduct };
  CyberOffer: { res: ICyberPremium };
  InsuranceOffer: { item: IInsuranceOfferItem };
};

/** The one accident package that is shown by what it covers, and its payment. */
export type AccidentRoutes = {
  AccidentGuarantees: { offer: IInsuranceOfferItem };
  Payment: IPaymentRouteParams;
};

/** The packages that a customer can choose from. */
export interface IInsuranceOfferItem {
  /** The name of the product. */
  offerHeader: string;
  offerPackets: IInsuranceOfferPacket[];
}

export interface IInsuranceOfferPacket {
  offerTitle: string;
  /** The name of each cover, and how far it goes. */
  offerAssets: { key: string; value: string }[];
  /** Both prices are in lira, without the sign. */
  realPrice: string;
  offerPrice: string;
  /** The number of the proposal. */
  offerNumber: string;
  offerRevisionNumber: string | number;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
}

/** What a cyber insurance covers and costs, as the insurer answers. */
export interface ICyberPremium {
  productCover: {
    clauseName: string;
    clauseValueDto: { clauseValueTitle: string; clauseValue: string }[];
  }[];
  clauseNameLegalConsultationKey: string;
  clauseNameLegalConsultationValue: string;
  clauseNamePersonalPasswordStealingKey: string;
  clauseNamePersonalPasswordStealingValue: string;
  grossPremium: number;
  paymentCacheId: string;
  availableInstallments: IInstallmentOption[];
}
