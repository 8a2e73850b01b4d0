import type { StackScreenProps } from '@react-navigation/stack';
import { LoadingController } from '../../controllers/overlayControllers';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { refusalOfRenewal } from '../../Purchase/Vehicle/renewalWindow';
import {
  getPolicyAssetDetailsObject,
  isValidPolicyDetails,
} from '../../Purchase/Vehicle/vehicleRecord';
import { warn } from '../../Purchase/warn';
import { systemAlert } from '../../platform/systemAlert';
import { cascoKinds } from '../../products';
import { getVehicleAmount } from '../../services/casco';
import { sameSession } from '../../services/client/lateAnswers';
import { getPolicyAssetDetails } from '../../services/vehicle';
import { type IPolicyAssetDetails, useTempCascoStore } from '../../stores';
import type { CascoFields } from './cascoFields';
import { INVALID_AMOUNT, VALUE_LIMIT } from './constants';
import { handleFailedLookUp } from './failedLookUp';
import { isPartnerMember } from './partnerMember';

type Navigation = StackScreenProps<CascoRoutes, 'CascoInsurance'>['navigation'];

const loading = new LoadingController();

/** Finds the vehicle and its policy by the plate, and shows what is to be insured again. */
export const renewCasco = (fields: CascoFields, navigation: Navigation) =>
  loading.during(async () => {
    const isSameSession = sameSession();
    const isAwaited = () => navigation.isFocused() && isSameSession();
    try {
      const found = await lookUp(fields);
      if (!isAwaited()) return;
      const refusal = refusalOfRenewal(found);
      if (refusal) {
        systemAlert('Uyarı', refusal);
        return;
      }
      // What is missing is asked for first. The value can only be told then.
      const vehicle = getPolicyAssetDetailsObject(found);
      if (isValidPolicyDetails(found) && !(await isInsurable(vehicle, isAwaited))) return;
      useTempCascoStore.getState().setPolicyAssetDetails(vehicle);
      navigation.navigate('CarInfo', { renewal: true });
    } catch (failure) {
      if (isAwaited()) {
        handleFailedLookUp(failure, () => navigation.navigate('CarInfo'));
      }
    }
  });

const lookUp = ({ contactNumber, cityCode, plate }: CascoFields) =>
  getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      externalContactNumber: contactNumber,
      plateCityCode: cityCode,
      plateNumber: plate,
      policyType: isPartnerMember() ? cascoKinds.partner : cascoKinds.standard,
      productType: '1000032',
      registrySerialCode: '',
      registrySerialNumber: '',
      asbisRefNo: '',
    },
  });

/** Whether the app can make proposals for a vehicle of its value. The customer is told if not. */
async function isInsurable(
  { model, modelYear }: IPolicyAssetDetails,
  isAwaited: () => boolean,
): Promise<boolean> {
  const value = await getVehicleAmount({ modelExtCode: model.extCode, modelYear }).catch(
    () => undefined,
  );
  if (value === undefined || !isAwaited()) return false;
  useTempCascoStore.getState().setVehicleAmount(value);
  if (value >= VALUE_LIMIT) warn(INVALID_AMOUNT);
  return value < VALUE_LIMIT;
}
