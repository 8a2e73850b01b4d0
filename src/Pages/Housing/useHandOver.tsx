import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { eventkeys, SDKController } from '../../controllers/SDKController';
import type { IDaskPaymentRequest } from '../../navigation/routes/dask';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { useHousingAndDaskStore, useHousingStore } from '../../stores';
import { buyDaskOfHome } from './daskOfHome';
import { daskPayment, homePayment, summarizeHome } from './handOver';
import { ImportantModal } from './ImportantModal';

const sdk = new SDKController();

/**
 * The way from the offer to its payment, for either insurance of a home. A home that has no earthquake
 * insurance needs that first: `notice` says so, and leads there.
 */
export function useHandOver() {
  const navigation = useNavigation<NavigationProp<HousingRoutes>>();
  const [isDaskMissing, setIsDaskMissing] = useState(false);

  const payDask = (request: IDaskPaymentRequest, fromModularRenewal?: boolean) => {
    sdk.trackEvent(eventkeys.daskOffer);
    const isNew = useHousingAndDaskStore.getState().processType === 'buy';
    navigation.navigate('Payment', {
      ...daskPayment(request),
      ...(isNew && { fromModularRenewal }),
    });
  };

  const payHome = () => {
    sdk.trackEvent(eventkeys.housingOffer);
    if (useHousingStore.getState().daskRequired) setIsDaskMissing(true);
    else navigation.navigate('Payment', homePayment());
  };

  const payDaskFirst = () => {
    summarizeHome();
    setIsDaskMissing(false);
    const { residanceCalculatePremium: home } = useHousingStore.getState();
    if (!home.daskRenewalInfo) return navigation.navigate('BuildingShortInfo');
    return buyDaskOfHome(
      { constructionDates: home.constructionDate, constractionFloor: home.constructionFloor },
      navigation,
    );
  };

  const close = () => {
    useHousingAndDaskStore.getState().setInsuranceType('Housing');
    setIsDaskMissing(false);
  };

  return {
    payDask,
    payHome,
    notice: <ImportantModal isOpen={isDaskMissing} onClose={close} onContinue={payDaskFirst} />,
  };
}
