/*
 * Ties each route of the phone purchase to its component, title and place in the progress steps,
 * and hands the table to PurchaseStack, which gets the names of the steps beside it. The table is
 * built once, when the module loads.
 */
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { isSample } from '../../platform/phoneFacts';
import Payment from '../Payment/Payment';
import PdfPage from '../PdfPage';
import { ChooseAgency } from './ChooseAgency';
import { ChooseDifferentAgency } from './ChooseDifferentAgency';
import { Dravo } from './Dravo';
import { InsuranceCoverage } from './InsuranceCoverage';
import { InsurancePrices } from './InsurancePrices';
import { NoPhone } from './NoPhone';
import { PhoneModel } from './PhoneModel';
import { PolicyInfo } from './PolicyInfo';
import { RequestPermissions } from './RequestPermissions';
import { ScreenDamageTest } from './ScreenDamageTest';
import { ScreenTest } from './ScreenTest';
import { TestPermission } from './TestPermission';

const title = 'Dravo Sigortası';
/**
 * Shared by the screens from PhoneModel to ScreenDamageTest, which all count as the second step.
 */
const TEST = { title, step: 1 };

/**
 * A step is a position in the list of names below, counted from 0: Payment has 3, which is 'Ödeme
 * İşlemi'. Some screens, such as the permissions and the contract, carry no step.
 */
const screens: PurchaseScreens<PhoneRoutes> = {
  DravoFlow: { component: isSample ? Dravo : NoPhone, title, step: 0 },
  PhoneModel: { component: PhoneModel, ...TEST },
  InsurancePrices: { component: InsurancePrices, ...TEST },
  ChooseAgency: { component: ChooseAgency, ...TEST },
  ChooseDifferentAgency: { component: ChooseDifferentAgency, ...TEST },
  ScreenTest: { component: ScreenTest, ...TEST },
  ScreenDamageTest: { component: ScreenDamageTest, ...TEST },
  PolicyInfo: { component: PolicyInfo, title, step: 2 },
  InsuranceCoverage: { component: InsuranceCoverage, title },
  TestPermission: { component: TestPermission, title },
  RequestPermissions: { component: RequestPermissions, title: 'İzinler' },
  PdfPage: { component: PdfPage, title: 'Sözleşme' },
  Payment: { component: Payment, title, step: 3 },
};

/** The purchase of an insurance for the phone's screen: the phone, its price, the test of its screen. */
export default function PhoneInsuranceStack() {
  // Adding or moving a name here shifts the numbers in the table above.
  return (
    <PurchaseStack
      steps={['Genel Bilgiler', 'Ekran Testi', 'Poliçe Bilgileri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
