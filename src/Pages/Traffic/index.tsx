/*
 * Ties the screens of the traffic purchase to their titles and steps, and hands them to the shared
 * `PurchaseStack`, which renders them. The order of travel is not fixed here: each screen
 * navigates to the next one by its route name.
 */
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import { OFFER, PAYMENT, VEHICLE, vehicleSteps } from '../../Purchase/Vehicle/steps';
import Payment from '../Payment/Payment';
import { CarInfo } from './CarInfo';
import { ChoosePolicy } from './ChoosePolicy';
import { ProcessChannelSelection, ProcessChannelSelectionNew } from './ProcessChannelSelection';
import { ProcessType } from './ProcessType';
import { QRReader } from './QRReader';
import { Summary } from './Summary';
import { TrafficInsurance } from './TrafficInsurance';

/**
 * The keys are the names used in `navigate` calls, such as `ChoosePolicy` after pricing, so
 * renaming one means changing its callers too. `QRReader` is given neither a title nor a step.
 */
const screens: PurchaseScreens<TrafficRoutes> = {
  TrafficInsurance: { component: TrafficInsurance, title: 'Trafik Sigortası', step: 0 },
  ProcessType: { component: ProcessType, ...VEHICLE },
  QRReader: { component: QRReader },
  CarInfo: { component: CarInfo, ...VEHICLE },
  Summary: { component: Summary, ...VEHICLE },
  TransactionChannelSelectionNew: { component: ProcessChannelSelectionNew, ...OFFER },
  TransactionChannelSelection: { component: ProcessChannelSelection, ...OFFER },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  Payment: { component: Payment, ...PAYMENT },
};

/** The purchase of a traffic insurance: the customer, his car, the packages for it, and the payment. */
export default function TrafficInsuranceStack() {
  return <PurchaseStack steps={vehicleSteps} screens={screens} />;
}
