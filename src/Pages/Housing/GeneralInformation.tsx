/*
 * Draws the first step of a home purchase from one form, in which the chosen process type decides
 * which further fields appear. The form starts from the policy in the route params, if one came
 * along. On mounting, a renewal noted in the shared purchase store is taken over as the first
 * answer. An answer goes to the insurance store and, when it differs from the present one, into
 * the form as well. Continuing hands the current form values to leaveFirstStep, together with the
 * area and the navigation.
 */
import { type RouteProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { ChoiceField } from '../../Components/ChoiceField';
import { Picture } from '../../Components/Picture';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { chooseProduct } from '../../journeys/purchases';
import type { HousingRoutes } from '../../navigation/routes/housing';
import { FirstStep } from '../../Purchase/FirstStep';
import { products } from '../../products';
import { useHousingAndDaskStore, useInsurance } from '../../stores';
import { useArea } from '../../stores/areas';
import {
  afterProcessType,
  DASK_RENEWAL,
  HOUSING_RENEWAL,
  homeFields,
  homeRules,
  NEW_DASK,
  NEW_HOUSING,
  type ProcessAnswer,
} from './homeFields';
import type { HomeNavigation } from './homeNavigation';
import { leaveFirstStep } from './leaveFirstStep';

interface GeneralInformationProps {
  /**
   * Asks nothing of the route but its params, so a route with another name will do if its params
   * fit.
   */
  route: Pick<RouteProp<HousingRoutes, 'GeneralInformation'>, 'params'>;
  /** Against earthquakes alone. */
  isDask?: boolean;
}

/**
 * The flag comes after the spread props and so wins over whatever the caller passed. It switches
 * the answers on offer, the answer that stands for a renewal, and the product.
 */
export const DaskInformation = (props: GeneralInformationProps) => (
  <GeneralInformation {...props} isDask />
);

/** Who insures a home, whether against earthquakes alone, and whether anew or for another year. */
export function GeneralInformation({ route: { params }, isDask = false }: GeneralInformationProps) {
  const area = useArea();
  const identify = useProductIdentifier();
  const navigation = useNavigation<HomeNavigation>();
  // The params may be absent, as when the page is opened without a policy, so homeFields must
  // accept undefined.
  const form = useForm(homeRules, () => homeFields(params?.policy));
  const purchase = useHousingAndDaskStore();
  const { setPolicyTransactionType } = useInsurance();
  const { processType, isAreaDeclared, buildingConstructionYear } = form.values;

  // Tells the insurance store the answer even when it is the same as before. The form is written
  // only on a change, so choosing the selected answer again does not put the fields through
  // afterProcessType and what was typed stays.
  const choose = (answer: ProcessAnswer) => {
    setPolicyTransactionType(answer);
    if (answer !== form.now().processType) form.set(afterProcessType(answer));
  };

  // Treats the renewal in the purchase store as a message to be used once: it is noted, reset to
  // 'none', then applied. Without the reset a later visit would choose renewal again. With isDask
  // false, 'renewal' becomes HOUSING_RENEWAL.
  const begin = useEffectEvent(() => {
    const isRenewal = purchase.processType === 'renewal';
    purchase.setProcessType('none');
    if (isRenewal) choose(isDask ? DASK_RENEWAL : HOUSING_RENEWAL);
  });
  // The empty dependencies tie this to mounting. A later change of the purchase store must not
  // answer again over the user's own choice.
  useEffect(() => begin(), []);

  // Decides which product is chosen at each focus. The callback below changes only with the area
  // or this code; without useCallback the focus effect would run again after every render.
  const { extCode } = isDask ? products.dask : products.housing;
  // He may come back from the earthquake insurance that his home needs.
  useFocusEffect(useCallback(() => chooseProduct(area, extCode), [area, extCode]));

  // Both number fields drop whatever is not a digit while the user types. The area then keeps its
  // first three digits: '1.250' becomes '1250' and then '125'. A fault in tckn locks the choice of
  // process type, and the picture gives way once a type is chosen.
  return (
    <FirstStep
      form={form}
      action={() => leaveFirstStep(area, form.now(), navigation)}
      control="continue"
      picture={
        !processType && <Picture group="DaskAndHouse" name="illustration" style={styles.picture} />
      }
    >
      <ChoiceField
        control="processType"
        label="İşlem Tipi"
        choices={isDask ? daskAnswers : housingAnswers}
        value={processType}
        onChoose={({ value }) => choose(value)}
        disabled={form.fault('tckn') !== undefined}
      />
      {processType === HOUSING_RENEWAL && (
        <TextInputHoveringLabel
          {...identify('policyNumber')}
          label="Poliçe Numarası"
          {...form.field('policyNumber')}
          onChangeText={(text) => form.set({ policyNumber: text.replace(/\D/g, '') })}
          keyboardType="number-pad"
        />
      )}
      {(processType === NEW_HOUSING || processType === NEW_DASK) && (
        <TextInputHoveringLabel
          {...identify('grossArea')}
          label="Brüt Yüz Ölçümü (m2)"
          {...form.field('brut')}
          isCheckedLive
          onChangeText={(text) => form.set({ brut: text.replace(/\D/g, '').slice(0, 3) })}
          keyboardType="number-pad"
        />
      )}
      {processType === NEW_DASK && (
        <CheckBoxWithExplanation
          {...identify('checkBoxComponent')}
          isRequired
          value={isAreaDeclared}
          handleValue={() => form.set({ isAreaDeclared: !isAreaDeclared })}
          explanation="Vermiş olduğum m2 bilgisinin doğru olduğunu beyan ederim."
        />
      )}
      {(processType === NEW_HOUSING || processType === HOUSING_RENEWAL) && (
        <ChoiceField
          control="constructionBuildYear"
          label="Bina İnşaat Yılı*"
          choices={constructionYears()}
          value={buildingConstructionYear}
          onChoose={({ value }) => form.set({ buildingConstructionYear: value })}
        />
      )}
    </FirstStep>
  );
}

/**
 * Typed as ProcessAnswer so that onChoose can pass the value to choose without a cast.
 */
const housingAnswers: { value: ProcessAnswer }[] = [
  { value: NEW_HOUSING },
  { value: HOUSING_RENEWAL },
];
const daskAnswers: { value: ProcessAnswer }[] = [{ value: DASK_RENEWAL }, { value: NEW_DASK }];

/**
 * The earliest year on offer, itself included through the + 1 in the length below.
 */
const OLDEST = 1900;

/**
 * Counts back from the current year, newest first, as strings. In the year 2000 the length is 2000
 * - 1900 + 1 = 101: age 0 gives '2000' and age 100 gives '1900'. The year is read at each call, so
 * a new year appears without a restart.
 */
function constructionYears() {
  const thisYear = new Date().getFullYear();
  return Array.from({ length: thisYear - OLDEST + 1 }, (_, age) => ({
    value: String(thisYear - age),
  }));
}

const styles = StyleSheet.create({ picture: { width: 209, height: 128 } });
