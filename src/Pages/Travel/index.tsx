/*
 * Declares the screens of two purchases, travel and flight delay, and hands them to one purchase
 * stack. Each entry ties a route name to a component, and most add a title and a step. The stack
 * itself is given the travel steps, so flight screens bring their own list.
 */
import type { TravelRoutes } from '../../navigation/routes/travel';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import { AdditionalGuarantee } from './AdditionalGuarantee';
import { AddTraveler } from './AddTraveler';
import { ChoosePolicy } from './ChoosePolicy';
import { DateAndCountry } from './DateAndCountry';
import { FlightInfo } from './FlightDelay/FlightInfo';
import { GuaranteeInfo } from './FlightDelay/GuaranteeInfo';
import { IbanInfo } from './FlightDelay/IbanInfo';
import { Serdo } from './FlightDelay/Serdo';
import { TRAVEL_INSURANCE } from './journey';
import { PersonAndTravelInfo } from './PersonAndTravelInfo';
import { TravelAbroad } from './TravelAbroad';
import { TravelerInformation } from './TravelerInformation';
import { OfferAfterPayment } from './unopened/OfferAfterPayment';

/**
 * A screen's step is a position in these lists, counted from zero: step 2 is 'Poliçe Seçimi' for
 * travel and 'Teminat İşlemleri' for a flight. Reordering a list therefore means changing the
 * numbers below.
 */
const travelSteps = ['Genel Bilgiler', 'Seyahat Bilgileri', 'Poliçe Seçimi', 'Ödeme İşlemi'];
const flightSteps = ['Kişi Bilgileri', 'Uçuş Bilgileri', 'Teminat İşlemleri', 'Ödeme İşlemi'];

/**
 * Shared by screens that belong to the same step, so that their title and position stay equal.
 */
const GENERAL = { title: 'Genel Bilgiler', step: 0 };
const JOURNEY = { title: 'Seyahat Bilgileri', step: 1 };
const OFFER = { title: 'Poliçe Seçimi', step: 2 };
/**
 * Carries the flight steps along, so a screen that spreads it cannot end up with the travel ones.
 */
const GUARANTEES = { title: 'Teminat İşlemleri', step: 2, steps: flightSteps };

/**
 * The keys are the names that navigate is called with, and they may differ from the component, as
 * AddTraveller does from AddTraveler. Payment names no steps of its own: its step 3 is 'Ödeme
 * İşlemi' in both lists. The flight purchase begins at step 1 with Serdo, and no flight screen
 * here stands at step 0.
 */
const screens: PurchaseScreens<TravelRoutes> = {
  TravelAbroad: { component: TravelAbroad, title: TRAVEL_INSURANCE, step: 0 },
  TravelerInformation: { component: TravelerInformation, ...GENERAL },
  DateAndCountry: { component: DateAndCountry, ...JOURNEY },
  AddTraveller: { component: AddTraveler, ...GENERAL },
  PersonAndTravelInfo: { component: PersonAndTravelInfo, ...JOURNEY },
  ChoosePolicy: { component: ChoosePolicy, ...OFFER },
  AdditionalGuarantee: { component: AdditionalGuarantee, ...OFFER },
  Payment: { component: Payment, title: 'Ödeme İşlemi', step: 3 },
  Serdo: {
    component: Serdo,
    title: 'Serdo Sigortası',
    step: 1,
    steps: flightSteps,
    isBeginning: true,
  },
  FlightInfo: { component: FlightInfo, title: 'Uçuş Bilgileri', step: 1, steps: flightSteps },
  IbanInfo: { component: IbanInfo, ...GUARANTEES },
  GuaranteeInfo: { component: GuaranteeInfo, ...GUARANTEES },
  OfferAfterPayment: { component: OfferAfterPayment, isBeginning: true },
};

/** The purchases of an insurance for a journey abroad, and of one against the delay of a flight. */
export default function TravelStack() {
  return <PurchaseStack steps={travelSteps} screens={screens} />;
}
