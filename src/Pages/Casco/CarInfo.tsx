/*
 * Limits which vehicles can be insured here and decides who sells the policy once the car is
 * complete. VehicleStep starts from the car in the casco store and calls goOn with the finished
 * one. From there the way leads to the choice of an agency, if the rules ask for one, or with the
 * app's own agency to the check of the vehicle's value.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { askForAgencyChoice } from '../../Purchase/agentRules';
import type { VehicleOffer } from '../../Purchase/Vehicle/catalogue';
import { VehicleStep } from '../../Purchase/Vehicle/VehicleStep';
import { lastSellerOf } from '../../Purchase/Vehicle/vehicleRecord';
import { DIGITAL_AGENCY } from '../../services/agency';
import { type IPolicyAssetDetails, useAgency, useTempCascoStore } from '../../stores';
import { useArea } from '../../stores/areas';
import { buysUsageBased, useHandleCascoNavigation } from './useHandleCascoNavigation';

const PASSENGER_CAR = '01';
const VAN = '06';
const PRIVATE_VAN = '1000018';
const TAXI = '15000000';

const insurable: VehicleOffer = {
  productTypeId: 1000032,
  oldestVehicle: 15,
  // Judged level by level. A van (06) may only be used as 1000018, a passenger car (01) as
  // anything but a taxi; levels such as make and model are not narrowed.
  isOffered: (level, { extCode }, { useType }) => {
    if (level === 'useType') return [PASSENGER_CAR, VAN].includes(extCode);
    if (level !== 'usageType') return true;
    return useType.extCode === VAN ? extCode === PRIVATE_VAN : extCode !== TAXI;
  },
  choosesByItself: 'usageType',
};

/** The vehicle as the registries know it, to be completed and confirmed. */
export function CarInfo({ navigation, route }: StackScreenProps<CascoRoutes, 'CarInfo'>) {
  const area = useArea();
  const { renewal = false } = route.params ?? {};
  const { policyAssetDetails: known, processTypeInfo } = useTempCascoStore();
  const { handleVehicleValue } = useHandleCascoNavigation();

  const goOn = async (car: IPolicyAssetDetails) => {
    if (!buysUsageBased(area)) {
      const agentRules = await askForAgencyChoice(
        area,
        processTypeInfo.cityCode + processTypeInfo.plate,
        renewal ? lastSellerOf(known) : undefined,
      );
      // Without an answer the buyer stays on the page and no agency is set.
      if (!agentRules) return;
      if (agentRules.showAgentScreen) {
        const policyDetail: [IPolicyAssetDetails] = [car];
        navigation.navigate('ProcessChannelSelectionNew', { policyDetail, agentRules, renewal });
        return;
      }
    }
    // Reached by usage-based purchases, which skip the rules, and by those whose rules offer no
    // choice.
    useAgency.in(area).setSelectedAgency(DIGITAL_AGENCY);
    await handleVehicleValue(car, DIGITAL_AGENCY);
  };

  return <VehicleStep known={known} offer={insurable} onContinue={goOn} />;
}
