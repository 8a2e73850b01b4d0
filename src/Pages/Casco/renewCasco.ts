/*
 * Leads a customer who renews from the entered plate to the car screen. The look-up, the renewal
 * window and the value are checked in this order, and each of them can end the flow before the
 * vehicle is stored.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { heard } from '../../navigation/heard';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { refusalOfRenewal } from '../../Purchase/Vehicle/renewalWindow';
import {
  getPolicyAssetDetailsObject,
  isValidPolicyDetails,
} from '../../Purchase/Vehicle/vehicleRecord';
import { systemAlert } from '../../platform/systemAlert';
import { cascoKinds } from '../../products';
import { getPolicyAssetDetails } from '../../services/vehicle';
import { useTempCascoStore } from '../../stores';
import type { Area } from '../../stores/areas';
import type { CascoFields } from './cascoFields';
import { handleFailedLookUp } from './failedLookUp';
import { hasInsurableValue } from './hasInsurableValue';
import { isPartnerMember } from './partnerMember';

type Navigation = StackScreenProps<CascoRoutes, 'CascoInsurance'>['navigation'];

/** Finds the vehicle and its policy by the plate, and shows what is to be insured again. */
export async function renewCasco(area: Area, fields: CascoFields, navigation: Navigation) {
  const found = await heard(() => lookUp(area, fields), {
    // An unknown vehicle reaches CarInfo as well, but without the renewal flag.
    onFailure: (failure) => handleFailedLookUp(area, failure, () => navigation.navigate('CarInfo')),
  });
  // A failed look-up ends here, since onFailure has already dealt with it.
  if (!found) return;
  const refusal = refusalOfRenewal(found);
  if (refusal) return systemAlert('Uyarı', refusal);
  // What is missing is asked for first. The value can only be told then.
  const vehicle = getPolicyAssetDetailsObject(found);
  // An incomplete record skips the value check and goes straight on. For a complete one, 2999999
  // passes, while 3000000 or an amount that could not be had stops the renewal.
  if (isValidPolicyDetails(found) && !(await hasInsurableValue(area, vehicle))) return;
  // Stored before the screen changes, so the vehicle is in place when CarInfo opens.
  useTempCascoStore.in(area).setPolicyAssetDetails(vehicle);
  navigation.navigate('CarInfo', { renewal: true });
}

const lookUp = (area: Area, { contactNumber, cityCode, plate }: CascoFields) =>
  getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      externalContactNumber: contactNumber,
      plateCityCode: cityCode,
      plateNumber: plate,
      policyType: isPartnerMember(area) ? cascoKinds.partner : cascoKinds.standard,
      productType: '1000032',
      registrySerialCode: '',
      registrySerialNumber: '',
      asbisRefNo: '',
    },
  });
