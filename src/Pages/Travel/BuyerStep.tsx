import { useForm } from '../../Components/useForm';
import { FirstStep } from '../../Purchase/FirstStep';
import { UserFieldSchema, type UserFields, userFields } from '../../Purchase/userFields';
import { Plane } from './Plane';

interface BuyerStepProps {
  /** Goes on with the purchase, once it is certain who buys. */
  onKnown: (buyer: UserFields) => unknown;
}

/** Who buys: both insurances for travellers ask for nothing else at first. */
export function BuyerStep({ onKnown }: BuyerStepProps) {
  const form = useForm(UserFieldSchema, userFields);
  return (
    <FirstStep
      form={form}
      action={() => onKnown(form.now())}
      picture={<Plane />}
      control="continue"
    />
  );
}
