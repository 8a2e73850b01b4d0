import type { StackScreenProps } from '@react-navigation/stack';
import { Picture } from '../../Components/Picture';
import { useForm } from '../../Components/useForm';
import { fireBaseController } from '../../controllers/fireBaseController';
import type { PetRoutes } from '../../navigation/routes/pet';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, userFields } from '../../Purchase/userFields';
import { useTempPetStore, useUtilStore } from '../../stores';
import { useArea } from '../../stores/areas';

/** Whose cat or dog is to be insured. */
export function PetOwnerInformation({
  navigation,
}: StackScreenProps<PetRoutes, 'PetInsuranceInfo' | 'PetOwnerInformation'>) {
  const area = useArea();
  const form = useForm(UserFieldSchema, userFields);

  const goOn = () => {
    const { app2appProcess } = useUtilStore.getState();
    const { setPetCard, setProcessType } = useTempPetStore.in(area);
    setProcessType('NEW_POLICY');
    if (app2appProcess) fireBaseController().logEvents('sorva_card_selection', { status: 'no' });
    setPetCard(false);
    navigation.navigate('PetDetails');
  };

  return <FirstStep form={form} action={goOn} picture={<Picture group="catalogue" name="pet" />} />;
}
