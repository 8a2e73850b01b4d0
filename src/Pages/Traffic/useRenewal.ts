import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { heard } from '../../navigation/heard';
import type { TrafficRoutes } from '../../navigation/routes/traffic';
import { askForAgencyChoice } from '../../Purchase/agentRules';
import { isInsurable } from '../../Purchase/Vehicle/insurableVehicles';
import { refusalOfRenewal } from '../../Purchase/Vehicle/renewalWindow';
import {
  getPolicyAssetDetailsObject,
  isValidPolicyDetails,
  lastSellerOf,
} from '../../Purchase/Vehicle/vehicleRecord';
import { warnOfFailure } from '../../Purchase/warn';
import { systemAlert } from '../../platform/systemAlert';
import { DEFAULT_AGENCY } from '../../services/agencyAndChannel';
import { isOutage } from '../../services/client/backend.types';
import type { IPolicyAssetDetailsResponse } from '../../services/vehicle';
import { type IPolicyAssetDetails, useTempTrafficStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { lookUp } from './lookUp';
import { useHandleTrafficNavigation } from './useHandleTrafficNavigation';

const NOT_SOLD_HERE =
  'Seçtiğiniz marka ile dijital kanallarımızdan poliçe oluşturulamamaktadır. Size en yakın acentemize başvurabilirsiniz.';

/**
 * Renews the policy of the car with the stored plate. A car of which everything is known is priced at
 * once. What is missing of another one is asked for first.
 */
export function useRenewal() {
  const area = useArea();
  const { navigate } = useNavigation<NavigationProp<TrafficRoutes>>();
  const { createProposal } = useHandleTrafficNavigation();

  return async () => {
    const found = await heard(() => lookUp(area), {
      onFailure: (failure) => {
        // Without an answer nobody knows whether there is a policy to continue.
        if (failure && !isOutage(failure)) navigate('CarInfo');
        warnOfFailure(failure);
      },
    });
    if (!found) return;
    const refusal = refusalOf(found);
    if (refusal) return systemAlert('Uyarı', refusal);
    const car = getPolicyAssetDetailsObject(found);
    useTempTrafficStore.in(area).setPolicyAssetDetails(car);
    if (!found.referencePolicy) return navigate('CarInfo');
    if (!isValidPolicyDetails(found)) return navigate('CarInfo', { renewal: true });

    const { plateCityCode, plateNumber } = useTempTrafficStore.in(area).plateInfo;
    const lastSeller = lastSellerOf(car);
    const agentRules = await askForAgencyChoice(area, plateCityCode + plateNumber, lastSeller);
    if (!agentRules) return;
    if (agentRules.showAgentScreen) {
      const policyDetail: [IPolicyAssetDetails] = [car];
      navigate('TransactionChannelSelectionNew', { policyDetail, agentRules, renewal: true });
      return;
    }
    await createProposal(car, lastSeller || DEFAULT_AGENCY, true);
  };
}

/** Why the app cannot renew the policy of a car; nothing when it can, or when there is none. */
function refusalOf(found: IPolicyAssetDetailsResponse): string | undefined {
  const tooEarlyOrLate = found.referencePolicy ? refusalOfRenewal(found) : undefined;
  if (tooEarlyOrLate) return tooEarlyOrLate;
  const mainVehicleType = found.vehicleTechnicalDetails.mainVehicleType;
  return mainVehicleType && !isInsurable(mainVehicleType) ? NOT_SOLD_HERE : undefined;
}
