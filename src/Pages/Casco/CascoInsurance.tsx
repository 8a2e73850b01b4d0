/*
 * Shows the first step of a casco purchase, where the customer chooses between a vehicle with or
 * without a plate and between a renewal and a new policy. The form starts from the route
 * parameters, and its current values decide which further fields appear. On continuing,
 * beginPurchase turns the form values into the fields that the way on is chosen by: renewal,
 * straight to ActiveCascoPolicy, or a check for an existing proposal first.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import { checkHasCascoProposal } from '../../journeys/existingProposal';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { FirstStep } from '../../Purchase/FirstStep';
import { BlueCar } from '../../Purchase/Vehicle/BlueCar';
import { CityCodeField, PlateFields } from '../../Purchase/Vehicle/PlateFields';
import { useArea } from '../../stores/areas';
import { beginPurchase } from './beginPurchase';
import {
  afterProcessType,
  type CascoFields,
  cascoFields,
  cascoRules,
  NEW_POLICY,
  RENEWAL,
} from './cascoFields';
import { LicenseFields } from './LicenseFields';
import { renewCasco } from './renewCasco';

const processTypes: { value: CascoFields['processType'] }[] = [
  { value: 'Plakam Yok' },
  { value: 'Plakam Var' },
];
/**
 * Asked only of a vehicle with a plate. The same two constants are compared in goOn and in the
 * rendering below, so the choices and the branches cannot drift apart.
 */
const processTypesWithPlate = [{ value: RENEWAL }, { value: NEW_POLICY }];

/** Who buys a casco, and for which vehicle. */
export function CascoInsurance({
  navigation,
  route,
}: StackScreenProps<CascoRoutes, 'CascoInsurance'>) {
  const area = useArea();
  const identify = useProductIdentifier();
  const form = useForm(cascoRules, () => cascoFields(route.params));
  const { processType, processTypeWithPlate } = form.values;
  const hasPlate = processType === 'Plakam Var';
  // The vehicle fields that receive this flag stay locked for as long as the form finds a fault in
  // the identity number.
  const isLocked = form.fault('tckn') !== undefined;

  const goOn = () => {
    // Takes the values at the moment of the press. The branches below go by what beginPurchase
    // returns, not by the values of the last rendering.
    const fields = beginPurchase(area, form.now());
    // Comes before the look at isChecked, so a renewal goes its own way even if the route says
    // that the check has been made.
    if (fields.processTypeWithPlate === RENEWAL) return renewCasco(area, fields, navigation);
    // With isChecked set, the search for an existing proposal is skipped and its target screen is
    // opened directly.
    if (route.params?.isChecked) return navigation.navigate('ActiveCascoPolicy');
    return checkHasCascoProposal(area, fields.tckn, 'ActiveCascoPolicy');
  };

  return (
    <FirstStep form={form} action={goOn} picture={<BlueCar />}>
      <TextInputHoveringLabel
        {...identify('processType')}
        inputType="searchable"
        label="İşlem Tipi"
        data={processTypes}
        {...form.field('processType')}
        onChangeData={({ value }) => {
          if (value !== processType) form.set(afterProcessType(value));
        }}
        forceDisabled={isLocked}
      />
      {processType === 'Plakam Yok' && <CityCodeField form={form} isLocked={isLocked} />}
      {hasPlate && (
        <>
          <TextInputHoveringLabel
            {...identify('processTypeWithPlate')}
            inputType="searchable"
            label="Poliçe Bilgisi"
            data={processTypesWithPlate}
            {...form.field('processTypeWithPlate')}
            forceDisabled={isLocked}
          />
          <PlateFields form={form} isLocked={isLocked} />
        </>
      )}
      {hasPlate && processTypeWithPlate === NEW_POLICY && <LicenseFields form={form} />}
    </FirstStep>
  );
}
