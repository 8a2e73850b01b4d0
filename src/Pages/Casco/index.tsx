/*
 * Declares the screens of the casco purchase and hands them, with the vehicle steps, to the shared
 * purchase stack. An entry pairs a component with its title and step, either written out or spread
 * from a shared constant.
 */
import type { CascoRoutes } from '../../navigation/routes/casco';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { OFFER, PAYMENT, VEHICLE, vehicleSteps } from '../../Purchase/Vehicle/steps';
import Payment from '../Payment/Payment';
import { ActiveCascoPolicy } from './ActiveCascoPolicy';
import { CarInfo } from './CarInfo';
import { CascoInsurance } from './CascoInsurance';
import { ChoosePolicy } from './ChoosePolicy';
import { CollateralUpdate } from './CollateralUpdate';
import { KKBScoreInfoPage } from './KKBScoreInfoPage';
import { KKBScoreOtp } from './KKBScoreOtp';
import { KKBScorePage } from './KKBScorePage';
import { ProcessChannelSelection, ProcessChannelSelectionNew } from './ProcessChannelSelection';
import { RenewPolicy } from './unopened/RenewPolicy';

/**
 * The keys are the route names that other code navigates to, such as CarInfo in renewCasco, so a
 * renamed key has to be changed there too. Several screens may stand at one step: the score query
 * and its code by SMS are both at step 2.
 */
const screens: PurchaseScreens<CascoRoutes> = {
  CascoInsurance: { component: CascoInsurance, title: 'Kasko Sigortası', step: 0 },
  RenewPolicy: { component: RenewPolicy, title: 'Kasko Sigortası', step: 0 },
  ActiveCascoPolicy: { component: ActiveCascoPolicy, ...VEHICLE },
  CarInfo: { component: CarInfo, ...VEHICLE },
  ProcessChannelSelection: { component: ProcessChannelSelection, ...VEHICLE },
  ProcessChannelSelectionNew: { component: ProcessChannelSelectionNew, ...VEHICLE },
  KKBScorePage: { component: KKBScorePage, title: 'Findex Puan Sorgulama', step: 2 },
  KKBScoreInfoPage: { component: KKBScoreInfoPage },
  KKBScoreOtp: { component: KKBScoreOtp, title: 'Sms Doğrulama', step: 2 },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  CollateralUpdate: { component: CollateralUpdate, ...OFFER },
  Payment: { component: Payment, ...PAYMENT },
};

/** The purchase of a casco: the customer, his vehicle, the proposals for it, and the payment. */
export default function CascoInsuranceStack() {
  // The table lives outside the component, so each render passes the same object.
  return <PurchaseStack steps={vehicleSteps} screens={screens} />;
}
