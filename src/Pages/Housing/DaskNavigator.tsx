/*
 * Joins the pages of the earthquake insurance into one stack with four named steps. The table
 * gives a route its page and, where it has them, its title and step; PurchaseStack receives it
 * together with the names of the steps.
 */
import type { DaskRoutes } from '../../navigation/routes/dask';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import PdfPage from '../PdfPage';
import { AddressInfo } from './AddressInfo';
import { BankOrFinance } from './BankOrFinance';
import { BuildingInfo } from './BuildingInfo';
import { DaskInformation } from './GeneralInformation';
import { PolicyNumber } from './PolicyNumber';
import { ProcessChannelDaskNew } from './ProcessChannelDaskNew';
import { RenewalPolicyInfo } from './RenewalPolicyInfo';
import { SelectAdressType } from './SelectAdressType';
import { SelectPolicy } from './SelectPolicy';
import { OfferAfterPayment } from './unopened/OfferAfterPayment';

const TITLE = 'DASK Sigortası';
/**
 * The step is a position in the list of names below, counted from 0: 1 is 'Adres-Bina Bilgileri'
 * and 2 is 'Poliçe İşlemleri'. Reordering the names means changing these numbers too.
 */
const HOME = { title: TITLE, step: 1 };
const OFFER = { title: TITLE, step: 2 };

/**
 * Typed by DaskRoutes, so routes and table have to change together. PdfPage and OfferAfterPayment
 * belong to no step.
 */
const screens: PurchaseScreens<DaskRoutes> = {
  GeneralInformation: { component: DaskInformation, title: TITLE, step: 0 },
  SelectAdressType: { component: SelectAdressType, ...HOME },
  SelectPolicy: { component: SelectPolicy, ...HOME },
  RenewalPolicyInfo: { component: RenewalPolicyInfo, ...OFFER },
  ProcessChannelDaskNew: { component: ProcessChannelDaskNew, ...OFFER },
  Payment: { component: Payment, title: TITLE, step: 3 },
  PdfPage: { component: PdfPage, title: '' },
  OfferAfterPayment: { component: OfferAfterPayment },
  AddressInfo: { component: AddressInfo, ...HOME },
  BuildingInfo: { component: BuildingInfo, ...HOME },
  PolicyNumber: { component: PolicyNumber, ...HOME },
  BankOrFinance: { component: BankOrFinance, ...HOME },
};

/** The purchase or renewal of the compulsory earthquake insurance. */
export default function DaskNavigator() {
  return (
    <PurchaseStack
      steps={['Genel Bilgiler', 'Adres-Bina Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
