/*
 * Asks for a card and its security code on top of the shared card inputs. The form joins the
 * shared fields and rules with one more of each, and its validity decides whether EntryPage lets
 * the customer save.
 */
import {
  type CardFields,
  CardInputs,
  cardFields,
  PaymentFieldSchema,
} from '../../../../Components/CardForm';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { type Rules, useForm } from '../../../../Components/useForm';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { EntryPage } from './EntryPage';

interface CardWithCode extends CardFields {
  cardCVC: string;
}

const card = (): CardWithCode => ({ ...cardFields(), cardCVC: '' });

const rules: Rules<CardWithCode> = {
  ...PaymentFieldSchema,
  // A rule yields false when the value is fine and the message otherwise: "12" gives the message,
  // "123" and "1234" pass.
  cardCVC: ({ cardCVC }) => !/^\d{3,4}$/.test(cardCVC) && 'Hatalı Güvenlik Numarası',
};

interface CardDetailsProps {
  /** "Kredi Kartı" */
  description: string;
  onSave: () => void;
}

export function CardDetails({ description, onSave }: CardDetailsProps) {
  const identify = useIdentifier();
  const form = useForm(rules, card);

  // Empties the form before moving on, so coming back shows blank fields.
  const save = () => {
    form.set(card());
    onSave();
  };

  return (
    <EntryPage description={description} isComplete={form.isValid} onSave={save}>
      <CardInputs form={form} identify={identify}>
        <TextInputHoveringLabel
          {...identify('cardCVC')}
          label="CVV"
          {...form.field('cardCVC')}
          autoComplete="cc-csc"
          inputType="digits"
          maxLength={4}
        />
      </CardInputs>
    </EntryPage>
  );
}
