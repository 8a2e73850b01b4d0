/*
 * Collects the customer, the plate and the days abroad, then looks the car up and either has it
 * priced or sends the customer on to fill in what is lacking. The form holds the entries until
 * continue is pressed; from then on the store of the area is what the requests are built from. So
 * the order is fixed: the entries go into the store, the look-up reads them there, the vehicle
 * found is stored, and only a complete one reaches createProposal.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { heard } from '../../navigation/heard';
import type { GreenCardRoutes } from '../../navigation/routes/greenCard';
import { FirstStep } from '../../Purchase/FirstStep';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { PlateFields } from '../../Purchase/Vehicle/PlateFields';
import { plateNumber } from '../../Purchase/Vehicle/plate';
import {
  getPolicyAssetDetailsObject,
  isValidPolicyDetails,
} from '../../Purchase/Vehicle/vehicleRecord';
import { getPolicyAssetDetails } from '../../services/greenCard';
import { isUnknownVehicle } from '../../services/vehicle';
import { buyer, useTempGreenCardStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { coverAbroad, createProposal } from './createProposal';
import {
  earliestStart,
  type GreenCardFields,
  greenCardFields,
  greenCardRules,
  possibleEnds,
  withStart,
} from './greenCardFields';

/** Shorter ones are still being typed. */
const SHORTEST_PLATE = 5;

/** Who drives abroad, with which car and when. */
export function GreenCard({ navigation }: StackScreenProps<GreenCardRoutes, 'GreenCardFlow'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const form = useForm(greenCardRules, greenCardFields);
  const { plate, startDate, endDate, acceptedOne } = form.values;
  // A fault on the identity number keeps the plate fields locked.
  const isLocked = form.fault('tckn') !== undefined;
  // Counts the characters as typed, spaces included: "ays 1" has five and is enough.
  const isPlateTyped = plate.length >= SHORTEST_PLATE;
  // Worked out again on each render, so the limits of the end date follow a newly chosen start.
  const ends = possibleEnds(startDate);

  const goOn = async () => {
    // Must come first: lookUp and coverAbroad take plate and days from the store and not from the
    // form.
    beginPurchase(area, form.now());
    const found = await heard(() => lookUp(area), {
      // A car that nobody knows is typed in by hand.
      onFailure: (failure) => isUnknownVehicle(failure) && navigation.navigate('CarInfo'),
    });
    // Ends here after a failed look-up; for an unknown vehicle onFailure has then already opened
    // CarInfo.
    if (!found) return;
    const vehicle = getPolicyAssetDetailsObject(found);
    // Stored before the check below, so that a half known car is in the store too when CarInfo
    // opens.
    useTempGreenCardStore.in(area).setPolicyAssetDetails(vehicle);
    if (!isValidPolicyDetails(found)) return navigation.navigate('CarInfo');
    // The code is passed as found. The default purpose in createProposal would step in only if it
    // were undefined.
    await createProposal(area, navigation, vehicle, vehicle.purposeOfUsage.extCode);
  };

  // Below five characters of plate the step shows the picture and asks no consents. The dates and
  // the road assistance appear once the plate is long enough, though their starting values are in
  // the form before that.
  return (
    <FirstStep
      form={form}
      action={goOn}
      control="continue"
      asksConsents={isPlateTyped}
      picture={!isPlateTyped && <BlueCar />}
    >
      <PlateFields form={form} isLocked={isLocked} />
      {isPlateTyped && (
        <>
          <TextInputHoveringLabel
            {...identify('startDate')}
            inputType="dateTimePicker"
            label="Başlangıç Tarihi"
            {...form.field('startDate')}
            onChangeText={(start) => form.set(withStart(start, endDate))}
            minDateValue={earliestStart()}
          />
          <TextInputHoveringLabel
            {...identify('endDate')}
            inputType="dateTimePicker"
            label="Bitiş Tarihi"
            {...form.field('endDate')}
            minDateValue={ends.first}
            maxDateValue={ends.last}
          />
          <CheckBoxWithExplanation
            {...identify('roadHelpCheckBox')}
            value={acceptedOne}
            handleValue={(isWanted = false) => form.set({ acceptedOne: isWanted })}
            explanation="Yurtdışında aracınızın arıza yapması veya kazaya karışması durumunda yol yardım hizmetinde faydalanmak ister misiniz?"
          />
        </>
      )}
    </FirstStep>
  );
}

/** Nothing of another car, or of an earlier offer, is left. */
function beginPurchase(
  area: Area,
  { cityCode, plate, startDate, endDate, acceptedOne }: GreenCardFields,
) {
  // The plate is stored in the form the insurer gets, 'ays 186' as 'AYS186', so the look-up and
  // the proposal send the same one.
  const { clearGreenCardObject, setInsuranceInfo } = useTempGreenCardStore.in(area);
  clearGreenCardObject();
  setInsuranceInfo({
    cityCode,
    plate: plateNumber({ cityCode, plate }),
    startDate,
    endDate,
    velmiraAssistance: acceptedOne,
  });
}

/**
 * Relies on beginPurchase having run for the same area, as plate and days are both read from its
 * store.
 */
function lookUp(area: Area) {
  const { cityCode, plate } = useTempGreenCardStore.in(area).insuranceInfo;
  return getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      ...coverAbroad(area),
      externalContactNumber: buyer(area).externalContactNumber,
      plateCityCode: cityCode,
      plateNumber: plate,
    },
  });
}
