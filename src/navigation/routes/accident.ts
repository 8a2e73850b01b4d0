import type { NavigatorScreenParams } from '@react-navigation/native';
import type { ICyberPremium } from '../../services/cyberRisk';
import type { ChosenProduct, IInstallmentOption, InsurerKey } from '../../stores';
import type { PaymentRoutes } from './payment';

/** The way to an accident or cyber insurance, which ask for nothing but who buys. */
export type OtherInsuranceRoutes = {
  /** Which of them is bought. Without it, the chosen product of `useInsurance`. */
  InsuranceDetails: { item: ChosenProduct } | undefined;
  CyberOffer: { res: ICyberPremium };
  InsuranceOffer: { item: IInsuranceOfferItem };
  /** The one accident package that is shown by what it covers. */
  AccidentGuarantees: { offer: IInsuranceOfferItem };
  InsurancePayment: NavigatorScreenParams<PaymentRoutes>;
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
  offerNumber: InsurerKey;
  offerRevisionNumber: InsurerKey;
  paymentCacheId: InsurerKey;
  availableInstallments: IInstallmentOption[];
}
