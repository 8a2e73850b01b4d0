import { createStore } from './createStore';
import type { InsurerKey } from './offer';

/** What is about to be charged, and how the last attempt ended. */
export interface IPaymentInfo {
  title: string;
  /** "0" when nothing is to be charged. */
  price: string;
  /** The proposal's number, where it is shown. */
  number?: string;
  type: 'buy' | 'offer' | 'renewal' | 'debt';
  /** "false" once an attempt has ended, however it went. */
  status?: string;
  /** What the customer was told about the last attempt. */
  message?: string;
}

/** Points spent as money. An amount that the customer chose is a text with two decimals. */
export interface IPiggyBank {
  moneyPointAmount: number | string | null;
  transactionId: InsurerKey | null;
}

/** What the price of a compulsory earthquake insurance is asked with. Codes are the insurer's. */
export interface IDaskPremiumRequest {
  uavtCode: string;
  storeyArea: string;
  constructionType: string;
  constractionUsageType: string;
  constructionDates: string;
  constractionFloor: string;
  constractionDamage: string;
  /** Left out where the home's own insurance asks for the price. */
  insurantRole?: string;
  externalContactNumber: string;
  policyStartDate: string;
  policyEndDate: string;
  salesChannel: string;
  agencyCode: string;
  renewal?: boolean;

  policyNumber?: string;
  renewalNumber?: string;
  endorsementNumber?: string;
  otherCompany?: boolean;

  mortgageFlag?: '1';
  bankInfo?: string;
  bankBranchInfo?: string;
  financeInfo?: string;

  deedFloor?: string;
  deedLandBlock?: string;
  deedLandLot?: string;
  deedEvraktarih?: string;
  deedPostalCode?: string;
  deedLandSheet?: string;
  deedTabubolumno?: string;
  deedAddressPage?: string;

  moneyPointAmount?: IPiggyBank['moneyPointAmount'];
  moneyPointTransactionId?: IPiggyBank['transactionId'];
}

/** What the price of a flight-delay insurance is asked with. */
export interface ISerdoPremiumRequest {
  externalContactNum: string;
  flightFromDestinationVORef: string;
  flightToDestinationVORef: string;
  flightTicketDate: string;
  flightTicketNumber: string;
  moneyPointAmount: IPiggyBank['moneyPointAmount'];
}

interface Payment {
  payment: IPaymentInfo;
  paymentCacheId: InsurerKey;
  /** Two digits. */
  revisionNumber: string;
  paymentCardPackageTitle: string;
  piggyBank: IPiggyBank;
  /** The last price request, which is sent again when the customer spends points. */
  loyaltyPointReqDto: { dask: IDaskPremiumRequest | null; serdo: ISerdoPremiumRequest | null };
}

/** What the purchase screens hand to the payment screen, and what it keeps between its steps. */
export const usePayment = createStore(
  'usePayment',
  (): Payment => ({
    payment: { title: '', price: '', number: '', type: 'buy', status: '', message: '' },
    paymentCacheId: '',
    revisionNumber: '00',
    paymentCardPackageTitle: '',
    piggyBank: { moneyPointAmount: 0, transactionId: null },
    loyaltyPointReqDto: { dask: null, serdo: null },
  }),
  ({ get, set, reset }) => ({
    setPolicyInfo: (payment: IPaymentInfo) => set({ payment }),
    setLoyaltyPointDaskReqDto: (dask: IDaskPremiumRequest) =>
      set({ loyaltyPointReqDto: { dask, serdo: null } }),
    setLoyaltyPointSerdoReqDto: (serdo: ISerdoPremiumRequest) =>
      set({ loyaltyPointReqDto: { dask: null, serdo } }),
    setMoneyPointAmount: (moneyPointAmount: IPiggyBank['moneyPointAmount']) =>
      set({ piggyBank: { ...get().piggyBank, moneyPointAmount } }),
    setTransactionId: (transactionId: IPiggyBank['transactionId']) =>
      set({ piggyBank: { ...get().piggyBank, transactionId } }),
    /** Points chosen for one payment must not be spent in the next. */
    clearPiggyBank: () => reset('piggyBank'),
  }),
);
