/*
 * Has the packages priced, shows them as cards and lets the customer go on once the prices are
 * there and the consent is ticked. A choice first sets off the recording of the consent, then
 * writes the proposal and its package type to the health store, and only then opens the next
 * screen. That order counts, because toPayment takes the package type from the store and not from
 * its arguments.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { healthText } from '../../Components/healthText';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { useReading } from '../../Components/useReading';
import type { HealthRoutes } from '../../navigation/routes/health';
import { PackageStep } from '../../Purchase/PackageStep';
import { createPropasals } from '../../services/health';
import { type IHealthProposal, useBuyer, useHealth } from '../../stores';
import { type Area, awaited, useArea } from '../../stores/areas';
import { hasHealthConsent, recordHealthConsent } from './healthConsent';
import { HEALTH_INSURANCE, packageCard, packageTypeAt, toPayment } from './packages';

/** The packages for the customer. Before he takes one, he allows the insurer to know of his health. */
export function HealthPacketOffers({
  navigation,
}: StackScreenProps<HealthRoutes, 'HealthPacketOffers'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const offers = useReading(() => awaited(() => priceAll(area), area));
  const customer = useBuyer();
  // The function form reads the recorded consent at the first rendering only. From then on the
  // tick belongs to the customer, and approvals loaded later do not move it.
  const [hasConsented, setHasConsented] = useState(() => hasHealthConsent(customer));
  // In every state other than 'ready' the notice takes the place of the consent box, and going on
  // stays disabled.
  const hasOffers = offers.state === 'ready';

  const choose = (proposal: IHealthProposal, position: number) => {
    recordHealthConsent(area);
    const { healthRequest, setHealthRequest, setHealthPropasal } = useHealth.in(area);
    setHealthPropasal(proposal);
    // The first card, position 0, stores '2000004', and any later one '2000005'.
    setHealthRequest({ ...healthRequest, packageTypeVORef: packageTypeAt(position) });
    // The other covers are for those who can have children.
    if (customer.gender?.value === 'Erkek') {
      // Only the exact value 'Erkek' leads straight to the payment. A customer without a gender on
      // record goes by way of the additional covers.
      navigation.navigate('HealthInsurancePayment', toPayment(area, proposal));
    } else {
      navigation.navigate('HealthAdditionalGuarentees');
    }
  };

  return (
    <PackageStep
      proposals={offers.answer ?? []}
      cardOf={packageCard}
      tableTitle={HEALTH_INSURANCE}
      documentOf={(proposal) => proposal}
      canContinue={hasOffers && hasConsented}
      onChoose={choose}
    >
      {hasOffers ? (
        <CheckBoxWithExplanation
          {...identify('healthPermission')}
          isRequired
          value={hasConsented}
          handleValue={(isGiven = false) => setHasConsented(isGiven)}
          explanation={healthText(identify('healthText'))}
        />
      ) : (
        <ReadingNotice of={offers} nothing="Size uygun bir paket bulunamadı." />
      )}
    </PackageStep>
  );
}

/** No package is chosen yet, also where the customer has come back. */
const priceAll = (area: Area) =>
  createPropasals(area, { ...useHealth.in(area).healthRequest, packageTypeVORef: undefined });
