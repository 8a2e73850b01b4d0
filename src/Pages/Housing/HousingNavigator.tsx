/*
 * Describes the pages of the housing purchase and hands them to PurchaseStack. A table ties each
 * route name to a component, a title and, where the page belongs to a numbered stage, a step. The
 * step numbers run from 0 to 3, in line with the four step names given to the stack.
 */
import type { HousingRoutes } from '../../navigation/routes/housing';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import { AddressInfo } from './AddressInfo';
import { BankOrFinance } from './BankOrFinance';
import { Brut } from './Brut';
import { BuildingInfo } from './BuildingInfo';
import { BuildingShortInfo } from './BuildingShortInfo';
import { CalculateBonus } from './CalculateBonus';
import DASK from './DASK';
import { GeneralInformation } from './GeneralInformation';
import { Guarantees } from './Guarantees';
import { HousingDetails } from './HousingDetails';
import { PacketService } from './PacketService';
import { PolicyInfo } from './PolicyInfo';
import { ProcessChannel, ProcessChannelNew } from './ProcessChannel';
import { RenewalPolicyInfo } from './RenewalPolicyInfo';
import { SelectAdressType } from './SelectAdressType';
import { AdressUAVT } from './unopened/AdressUAVT';
import { HousingAdditionalGuarentees } from './unopened/HousingAdditionalGuarentees';

const TITLE = 'Konut Sigortası';
/**
 * Spread into the pages of the address stage, so that title and step cannot differ between them.
 * Step 1 goes with 'Adres Bilgileri', as the count starts at 0.
 */
const ADDRESS = { title: TITLE, step: 1 };
/**
 * Does the same for the pages of step 2, 'Poliçe İşlemleri'.
 */
const OFFER = { title: TITLE, step: 2 };

/**
 * The keys are the names that navigation calls use, such as 'BankOrFinance' in HousingDetails, so
 * renaming one means changing those calls too. Payment stands under two names: as PaymentDask it
 * has its own title and no step, as Payment it is step 3 of the housing purchase.
 */
const screens: PurchaseScreens<HousingRoutes> = {
  GeneralInformation: { component: GeneralInformation, title: TITLE, step: 0 },
  PacketService: { component: PacketService, title: TITLE },
  SelectAdressType: { component: SelectAdressType, ...ADDRESS },
  BuildingInfo: { component: BuildingInfo, ...ADDRESS },
  HousingDetails: { component: HousingDetails, ...ADDRESS },
  CalculateBonus: { component: CalculateBonus, ...OFFER },
  Guarantees: { component: Guarantees, title: TITLE },
  HousingAdditionalGuarentees: { component: HousingAdditionalGuarentees, ...OFFER },
  AdressUAVT: { component: AdressUAVT, title: TITLE },
  AddressInfo: { component: AddressInfo, ...ADDRESS },
  PolicyInfo: { component: PolicyInfo, title: TITLE },
  Brut: { component: Brut, ...ADDRESS },
  DASK: { component: DASK, title: TITLE },
  BankOrFinance: { component: BankOrFinance, ...ADDRESS },
  ProcessChannel: { component: ProcessChannel, ...OFFER },
  ProcessChannelNew: { component: ProcessChannelNew, ...OFFER },
  RenewalPolicyInfo: { component: RenewalPolicyInfo, ...OFFER },
  BuildingShortInfo: { component: BuildingShortInfo, title: 'Dask Satın Al' },
  PaymentDask: { component: Payment, title: 'Ödeme' },
  Payment: { component: Payment, title: TITLE, step: 3 },
};

/** The purchase of a housing insurance, with the earthquake insurance that the home may need first. */
export default function HousingNavigator() {
  // The order of these names must follow the step numbers in the table. A name put in between
  // would shift the later ones, and the numbers would have to move with them.
  return (
    <PurchaseStack
      steps={['Genel Bilgiler', 'Adres Bilgileri', 'Poliçe İşlemleri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
