import type { StackScreenProps } from '@react-navigation/stack';
import { Picture } from '../../Components/Picture';
import { useForm } from '../../Components/useForm';
import { stillWanted } from '../../navigation/heard';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, userFields } from '../../Purchase/userFields';
import { getDorvanAgency } from '../../services/phone';
import { useTempPhoneStore } from '../../stores';

/** Who insures his phone, and the agency that sells to him: that of his link, or else his own. */
export function Dravo({
  navigation,
  route: { params },
}: StackScreenProps<PhoneRoutes, 'DravoFlow'>) {
  const form = useForm(UserFieldSchema, userFields);

  const checkContactDorvanAgency = async () => {
    if (params?.ac) {
      sellThrough({ extCode: params.ac, value: params.an });
    } else {
      const isWanted = stillWanted(() => form.now().contactNumber);
      const agency = await getDorvanAgency(form.now().contactNumber).catch(() => undefined);
      if (!isWanted()) return;
      if (agency) sellThrough(agency);
    }
    navigation.navigate('PhoneModel');
  };

  return (
    <FirstStep
      form={form}
      action={checkContactDorvanAgency}
      picture={<Picture group="Dravo" name="illustration" />}
      control="continue"
    />
  );
}

function sellThrough({ extCode = '', value = '' }) {
  const agency = { extCode, value };
  useTempPhoneStore.setInFront({ currentAgency: agency, dorvanAgency: agency });
}
