/*
 * Asks whether the buyer's old car had a casco policy in the last year, and looks the new car up
 * before its details are shown. With "Var" the old car is looked up first, and its policy must
 * have ended recently enough; it is then stored and the new car follows. With "Yok" any stored old
 * policy is cleared. The results travel to CarInfo through the temporary casco store and not as
 * route parameters, so they must be written before navigating.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '../../Components/RadioButton';
import { Text } from '../../Components/Text';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useProductIdentifier } from '../../Components/useIdentifier';
import dayjs, { readDay } from '../../dayjs';
import { heard } from '../../navigation/heard';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { asRegistered } from '../../Purchase/Vehicle/plate';
import { getPolicyAssetDetailsObject } from '../../Purchase/Vehicle/vehicleRecord';
import { warn } from '../../Purchase/warn';
import { getPolicyAssetDetails } from '../../services/vehicle';
import { buyer, type IReferencePolicy, useInsurance, useTempCascoStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';
import { CommonStyles } from '../../theme';
import { INVALID_ENDDATE, INVALID_OLD_PLATE } from './constants';
import { handleFailedLookUp } from './failedLookUp';
import { TarvoKaskoNedir } from './TarvoKaskoNedir';

const QUESTION = 'Eski aracınıza ait son bir yıl içinde aktif olan kasko poliçeniz var mı?';

/** Years without a claim on the last car make the casco of the next one cheaper. */
export function ActiveCascoPolicy({
  navigation,
  route,
}: StackScreenProps<CascoRoutes, 'ActiveCascoPolicy'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  // Starts at "Yok", so a buyer who just goes on claims no earlier policy.
  const [hadPolicy, setHadPolicy] = useState(false);
  const [oldCarCode, setOldCarCode] = useState('');
  const purchase = useTempCascoStore();

  const openCarInfo = () => navigation.navigate('CarInfo');

  const findCar = async () => {
    const { cityCode, plate, licenseCode, licenseNumber } = purchase.processTypeInfo;
    // Serial letters and number joined without a space: "AB" and "123456" give "AB123456".
    const asbisRefNo = licenseCode + licenseNumber;
    // A failure goes to handleFailedLookUp, which is given openCarInfo so that it can still lead
    // on to the page. What comes back here is then empty, and the next line ends the step without
    // storing anything.
    const found = await heard(
      () => lookUp(area, { plateCityCode: cityCode, plateNumber: plate, asbisRefNo }),
      { onFailure: (failure) => handleFailedLookUp(area, failure, openCarInfo) },
    );
    if (!found) return;
    purchase.setPolicyAssetDetails(getPolicyAssetDetailsObject(found));
    openCarInfo();
  };

  const goOn = async () => {
    // Done before anything can fail or return, so that a buyer who changes the answer to "Yok"
    // does not carry along a policy stored earlier.
    if (!hadPolicy) purchase.clearOldCascoReference();
    // Without a plate there is nothing to ask the registry for. The details are cleared before the
    // page opens, or it would show those of an earlier car.
    if (purchase.processTypeInfo.processType === 'Plakam Yok') {
      purchase.clearPolicyAssetDetails();
      openCarInfo();
      return;
    }
    if (hadPolicy) {
      const oldCar = await heard(() => findOldCar(area, oldCarCode));
      if (!oldCar) return;
      const { referencePolicy } = oldCar;
      // Two different reasons to stop: with no policy at all the plate is called invalid, with one
      // that ended too long ago the end date is. Either way the page stays and the new car is not
      // looked up.
      if (!referencePolicy || !endedWithinAYear(referencePolicy)) {
        return warn(referencePolicy ? INVALID_ENDDATE : INVALID_OLD_PLATE);
      }
      // Stored after the checks, so a policy that does not count never reaches the store from
      // here.
      purchase.setOldCascoReference(referencePolicy);
    }
    await findCar();
  };

  return (
    <PurchaseStep step="Aktif Poliçe Bilgileri" onContinue={goOn}>
      {route.params?.insuranceType === 'TarvoCasco' && <TarvoKaskoNedir />}
      <View style={styles.card}>
        <Text typography="h3" color="darkGreyBlue">
          {QUESTION}
        </Text>
        <View role="radiogroup" aria-label={QUESTION} style={styles.answers}>
          <RadioButton
            text="Var"
            borderWidth={hadPolicy ? 6 : 1}
            onPress={() => setHadPolicy(true)}
            style={styles.answer}
          />
          <RadioButton
            text="Yok"
            borderWidth={hadPolicy ? 1 : 6}
            onPress={() => setHadPolicy(false)}
            style={styles.answer}
          />
        </View>
      </View>
      {hadPolicy && (
        <TextInputHoveringLabel
          {...identify('oldCarCode')}
          label="Eski Araç Plaka Kodu"
          value={oldCarCode}
          onChangeText={setOldCarCode}
          autoCapitalize="characters"
          autoCorrect={false}
        />
      )}
    </PurchaseStep>
  );
}

interface Car {
  plateCityCode: string;
  plateNumber: string;
  /** The number of the registration document, where that is known. */
  asbisRefNo: string;
}

/**
 * Shared by both look-ups, which differ in the three fields of the car alone. Buyer and product
 * are read from the stores at the time of the call.
 */
const lookUp = (area: Area, car: Car) =>
  getPolicyAssetDetails({
    _getPolicyAssetDetailsRequest: {
      ...car,
      externalContactNumber: buyer(area).externalContactNumber,
      policyType: useInsurance.in(area).product.extCode,
      registrySerialCode: '',
      registrySerialNumber: '',
      productType: '1000032',
    },
  });

/** A plate that nobody knows has had no policy. */
function findOldCar(area: Area, typed: string) {
  // The first two characters are the city code, the rest is the number: "61CAN94" becomes "61" and
  // "CAN94". The split relies on asRegistered having removed the spaces first.
  const plate = asRegistered(typed);
  const car = { plateCityCode: plate.slice(0, 2), plateNumber: plate.slice(2), asbisRefNo: '' };
  // The rejection becomes an answer without a policy, so goOn shows its message about the plate
  // and does not end without a word.
  return lookUp(area, car).catch(() => ({ referencePolicy: undefined }));
}

/**
 * The difference is cut to full years: 364 days give 0 and count, a year to the day gives 1 and
 * does not. An end date still to come gives zero or less, so a running policy counts too.
 */
const endedWithinAYear = ({ policyEndDate }: IReferencePolicy) =>
  dayjs().diff(readDay(policyEndDate), 'year') < 1;

const styles = StyleSheet.create({
  card: { ...CommonStyles.card, gap: 16, padding: 16 },
  answers: { flexDirection: 'row', gap: 40 },
  // Room for a finger.
  answer: { marginVertical: -13, paddingVertical: 13 },
});
