import type { StackScreenProps } from '@react-navigation/stack';
import { CheckBoxWithExplanation } from '../../Components/CheckBoxWithExplanation';
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { MISSING, type Rules, useForm } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';
import dayjs from '../../dayjs';
import type { CascoRoutes } from '../../navigation/routes/casco';
import { PurchaseStep } from '../../Purchase/PurchaseStep';
import { VehicleFields } from '../../Purchase/VehicleChoice';
import {
  choiceOf,
  isChosen,
  type VehicleChoice,
  type VehicleOffer,
} from '../../Purchase/VehicleChoice/catalogue';
import { useVehicleChoice } from '../../Purchase/VehicleChoice/useVehicleChoice';
import { DIGITAL_AGENCY } from '../../services/agency';
import { type IPolicyAssetDetails, useAgency, useTempCascoStore } from '../../stores';
import { agentRulesFor } from './agentRules';
import { isUsageBased, useHandleCascoNavigation } from './useHandleCascoNavigation';
import { warn } from './warn';

/** What is written in the registration document. */
interface Registration {
  /** "DD/MM/YYYY" */
  registrationDate: string;
  chassisNumber: string;
  engineNumber: string;
}

interface CarFields extends Registration {
  isUndamaged: boolean;
}

const rules: Rules<CarFields> = {
  registrationDate: ({ registrationDate }) => !registrationDate && MISSING,
  chassisNumber: ({ chassisNumber }) => !chassisNumber.trim() && MISSING,
  engineNumber: ({ engineNumber }) => !engineNumber.trim() && MISSING,
  isUndamaged: ({ isUndamaged }) => !isUndamaged && MISSING,
};

const PASSENGER_CAR = '01';
const VAN = '06';
const PRIVATE_VAN = '1000018';
const TAXI = '15000000';

const insurable: VehicleOffer = {
  productTypeId: 1000032,
  oldestVehicle: 15,
  isOffered: (level, { extCode }, { useType }) => {
    if (level === 'useType') return [PASSENGER_CAR, VAN].includes(extCode);
    if (level !== 'usageType') return true;
    return useType.extCode === VAN ? extCode === PRIVATE_VAN : extCode !== TAXI;
  },
  choosesByItself: 'usageType',
};

/** The vehicle as the registries know it, to be completed and confirmed. */
export function CarInfo({ navigation, route }: StackScreenProps<CascoRoutes, 'CarInfo'>) {
  const { renewal = false } = route.params ?? {};
  const identify = useProductIdentifier();
  const { policyAssetDetails: known } = useTempCascoStore();
  const { handleVehicleValue } = useHandleCascoNavigation();
  const vehicle = useVehicleChoice(insurable, () => choiceOf(known));
  const form = useForm(rules, () => ({
    ...registrationOf(known),
    registrationDate: registrationOf(known).registrationDate || dayjs().format('DD/MM/YYYY'),
    isUndamaged: false,
  }));

  const goOn = async () => {
    const car = carOf(known, vehicle.choice, form.now());
    if (!isUsageBased()) {
      const agentRules = await agentRulesFor(known, renewal);
      if (!navigation.isFocused()) return;
      if (agentRules?.showAgentScreen) {
        const policyDetail: [IPolicyAssetDetails] = [car];
        navigation.navigate('ProcessChannelSelectionNew', { policyDetail, agentRules, renewal });
        return;
      }
    }
    useAgency.getState().setSelectedAgency(DIGITAL_AGENCY);
    const warning = await handleVehicleValue(car, DIGITAL_AGENCY);
    if (warning) warn(warning);
  };

  return (
    <PurchaseStep
      step="Araç Bilgileri"
      canContinue={vehicle.isComplete && form.isValid}
      onContinue={goOn}
    >
      <VehicleFields
        {...vehicle}
        choose={(level, item) => {
          vehicle.choose(level, item);
          // What was typed belongs to the vehicle chosen before.
          if (level !== 'modelDetail') form.set(registrationOf(known));
        }}
      />
      {isChosen(vehicle.choice.modelDetail) && (
        <>
          <TextInputHoveringLabel
            {...identify('registrationDate')}
            {...form.field('registrationDate')}
            inputType="dateTimePicker"
            label="Tescil Tarihi"
            maxDateValue={new Date()}
          />
          <TextInputHoveringLabel
            {...identify('chassisNumber')}
            {...form.field('chassisNumber')}
            label="Şasi Numarası"
          />
          <TextInputHoveringLabel
            {...identify('engineNumber')}
            {...form.field('engineNumber')}
            label="Motor Numarası"
          />
        </>
      )}
      <CheckBoxWithExplanation
        {...identify('checkBoxComponent')}
        value={form.values.isUndamaged}
        handleValue={(isUndamaged = !form.values.isUndamaged) => form.set({ isUndamaged })}
        explanation="Aracımda hasar olmadığını beyan ediyorum."
      />
    </PurchaseStep>
  );
}

const registrationOf = (vehicle: IPolicyAssetDetails): Registration => ({
  registrationDate: vehicle.ownershipDocumentDate.replaceAll('-', '/'),
  chassisNumber: vehicle.vinNumber,
  engineNumber: vehicle.motorNumber,
});

/** The vehicle as the customer has confirmed it. */
function carOf(
  { referencePolicy: _, ...known }: IPolicyAssetDetails,
  choice: VehicleChoice,
  registration: Registration,
): IPolicyAssetDetails {
  return {
    ...known,
    modelYear: Number(choice.modelYear.value),
    make: choice.brand,
    mainVehicleType: choice.useType,
    vehicleType: choice.usageType,
    mainModel: choice.model,
    model: choice.modelDetail,
    ownershipDocumentDate: registration.registrationDate,
    vinNumber: registration.chassisNumber,
    motorNumber: registration.engineNumber,
  };
}
