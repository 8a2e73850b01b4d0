/*
 * Two ways to pay start here, and both record their event before they navigate. `payHome` looks at
 * `daskRequired` and either goes to the payment or opens the notice, whose button runs
 * `payDaskFirst`. That one takes the payment of the home along as `waiting`, so that it can follow
 * the earthquake insurance. All store values are read inside the handlers, at the press and not at
 * the last render.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { eventkeys, SDKController } from '../../controllers/SDKController';
import type { HousingRoutes } from '../../navigation/routes/housing';
import type { IPaymentRouteParams } from '../../navigation/routes/payment';
import { useHousingAndDaskStore, useHousingStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { buyDaskOfHome } from './daskOfHome';
import { homePayment } from './handOver';
import { ImportantModal } from './ImportantModal';

const sdk = new SDKController();

/**
 * The way from the offer to its payment, for either insurance of a home. A home that has no earthquake
 * insurance needs that first: `notice` says so, and leads there.
 */
export function useHandOver() {
  const area = useArea();
  const navigation = useNavigation<NavigationProp<HousingRoutes>>();
  const [isDaskMissing, setIsDaskMissing] = useState(false);

  const payDask = (payment: IPaymentRouteParams) => {
    sdk.trackEvent(eventkeys.daskOffer);
    navigation.navigate('Payment', payment);
  };

  const payHome = () => {
    sdk.trackEvent(eventkeys.housingOffer);
    if (useHousingStore.in(area).daskRequired) setIsDaskMissing(true);
    else navigation.navigate('Payment', homePayment(area));
  };

  const payDaskFirst = () => {
    setIsDaskMissing(false);
    const { residanceCalculatePremium: home } = useHousingStore.in(area);
    const waiting = { home, payment: homePayment(area) };
    // Without `daskRenewalInfo` the building has to be described first. With it, the construction
    // date and floor already in the quote are enough to go on to the purchase.
    if (!home.daskRenewalInfo) return navigation.navigate('BuildingShortInfo', waiting);
    return buyDaskOfHome(
      area,
      { constructionDates: home.constructionDate, constractionFloor: home.constructionFloor },
      waiting,
      navigation,
    );
  };

  // Closing without going on settles the insurance type on 'Housing', the one the customer was
  // buying.
  const close = () => {
    useHousingAndDaskStore.in(area).setInsuranceType('Housing');
    setIsDaskMissing(false);
  };

  return {
    payDask,
    payHome,
    notice: <ImportantModal isOpen={isDaskMissing} onClose={close} onContinue={payDaskFirst} />,
  };
}
