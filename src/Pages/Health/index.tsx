/*
 * Ties each route of the health purchase to its component, its title and its place in the
 * progress, and hands the whole map to PurchaseStack. Steps count from 0 into the list of four
 * names given below, so the payment with step 3 stands under 'Ödeme İşlemi'.
 */
import type { HealthRoutes } from '../../navigation/routes/health';
import { type PurchaseScreens, PurchaseStack } from '../../Purchase/PurchaseStack';
import Payment from '../Payment/Payment';
import PdfPage from '../PdfPage';
import { ChooseHealthAgency, ChooseHealthAgencyNew } from './ChooseHealthAgency';
import { ContractedInstitutions } from './ContractedInstitutions';
import { HealthAdditionalGuarentees } from './HealthAdditionalGuarentees';
import { HealthOwnerDetails } from './HealthOwnerDetails';
import { HealthPacketOffers } from './HealthPacketOffers';
import { HEALTH_INSURANCE } from './packages';

/**
 * Shared by the agency choice, the offers and the additional covers, so the progress stays at
 * 'Teminat Bilgileri' while the customer moves among them.
 */
const OFFER = { title: HEALTH_INSURANCE, step: 2 };

/**
 * PdfPage has no step of its own, and its title comes from the route parameters, or is empty where
 * they carry no name.
 */
const screens: PurchaseScreens<HealthRoutes> = {
  HealthOwnerDetails: { component: HealthOwnerDetails, title: HEALTH_INSURANCE, step: 0 },
  ContractedInstitutions: {
    component: ContractedInstitutions,
    title: 'Anlaşmalı Kurumlar',
    step: 1,
  },
  ChooseHealthAgency: { component: ChooseHealthAgency, ...OFFER },
  ChooseHealthAgencyNew: { component: ChooseHealthAgencyNew, ...OFFER },
  HealthPacketOffers: { component: HealthPacketOffers, ...OFFER },
  HealthAdditionalGuarentees: { component: HealthAdditionalGuarentees, ...OFFER },
  HealthInsurancePayment: { component: Payment, title: 'Ödeme', step: 3 },
  PdfPage: { component: PdfPage, title: ({ params }) => params.name ?? '' },
};

/** The purchase of a complementary health insurance: who is insured, in which hospitals, for what. */
export default function HealthStackNavigator() {
  return (
    <PurchaseStack
      steps={['Genel Bilgiler', 'Anlaşmalı Kurumlar', 'Teminat Bilgileri', 'Ödeme İşlemi']}
      screens={screens}
    />
  );
}
