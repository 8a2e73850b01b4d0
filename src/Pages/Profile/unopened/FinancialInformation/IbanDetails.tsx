/*
 * Asks for an IBAN and a name for it, and goes on once both pass their rules. The form holds the
 * values until saving.
 */
import { IBAN_COUNTRY, IBAN_LENGTH, IbanField } from '../../../../Components/IbanField';
import { TextInputHoveringLabel } from '../../../../Components/TextInputHoveringLabel';
import { MISSING, type Rules, useForm } from '../../../../Components/useForm';
import { useIdentifier } from '../../../../Components/useIdentifier';
import { EntryPage } from './EntryPage';

interface Account {
  ibanName: string;
  iban: string;
}

/**
 * Builds a fresh empty form. The IBAN starts with the country code rather than blank, so the field
 * opens with "TR".
 */
const account = (): Account => ({ ibanName: '', iban: IBAN_COUNTRY });

const rules: Rules<Account> = {
  ibanName: ({ ibanName }) => ibanName.length < 3 && 'IBAN Adı 3 karakterden az olamaz',
  // Checks the length only, not the check digits.
  iban: ({ iban }) => iban.length !== IBAN_LENGTH && MISSING,
};

export function IbanDetails({ onSave }: { onSave: () => void }) {
  const identify = useIdentifier();
  const form = useForm(rules, account);

  // Resets first, then leaves, so nothing typed remains when the page is shown again.
  const save = () => {
    form.set(account());
    onSave();
  };

  return (
    <EntryPage description="IBAN" isComplete={form.isValid} onSave={save}>
      <TextInputHoveringLabel
        {...identify('ibanName')}
        label="IBAN Adı"
        {...form.field('ibanName')}
        maxLength={40}
      />
      <IbanField
        {...identify('iban')}
        value={form.values.iban}
        onChange={(iban) => form.set({ iban })}
      />
    </EntryPage>
  );
}
