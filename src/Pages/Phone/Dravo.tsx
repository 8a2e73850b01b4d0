/*
 * Runs the first step of the phone purchase: takes the customer's data in a form, settles the
 * selling agency and goes on to PhoneModel. A code in the route params wins without a request;
 * otherwise the agency is looked up by contact number.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { Picture } from '../../Components/Picture';
import { useForm } from '../../Components/useForm';
import { stillWanted } from '../../navigation/heard';
import type { PhoneRoutes } from '../../navigation/routes/phone';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, userFields } from '../../Purchase/userFields';
import { getDorvanAgency } from '../../services/phone';
import { useTempPhoneStore } from '../../stores';
import { type Area, useArea } from '../../stores/areas';

/** Who insures his phone, and the agency that sells to him: that of his link, or else his own. */
export function Dravo({
  navigation,
  route: { params },
}: StackScreenProps<PhoneRoutes, 'DravoFlow'>) {
  const area = useArea();
  const form = useForm(UserFieldSchema, userFields);

  const checkContactDorvanAgency = async () => {
    if (params?.ac) {
      sellThrough(area, { extCode: params.ac, value: params.an });
    } else {
      // Created before the lookup and asked after it; when the answer is no longer wanted, nothing
      // is stored and no screen opens.
      const isWanted = stillWanted(() => form.now().contactNumber);
      // A failed lookup counts as no answer: the agency in the store stays and the purchase goes
      // on.
      const agency = await getDorvanAgency(form.now().contactNumber).catch(() => undefined);
      if (!(await isWanted())) return;
      if (agency) sellThrough(area, agency);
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

/**
 * The defaults turn an answer of {} into two empty strings, which later screens read as having no
 * agency.
 */
function sellThrough(area: Area, { extCode = '', value = '' }) {
  const agency = { extCode, value };
  useTempPhoneStore.setIn(area, { currentAgency: agency, dorvanAgency: agency });
}
