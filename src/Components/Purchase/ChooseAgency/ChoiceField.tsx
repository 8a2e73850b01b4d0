/*
 * Offers a list of choices in a searchable field and hands the chosen one to `onChoose`. Typed
 * text is not passed on: the handler for it is empty, and the value shown is the one that the
 * parent gives.
 */
import type { IChoice } from '../../../services/address';
import { TextInputHoveringLabel } from '../../TextInputHoveringLabel';
import { useProductIdentifier } from '../../useIdentifier';

interface ChoiceFieldProps {
  control: string;
  label: string;
  choices: IChoice[];
  /**
   * Left out while nothing is chosen; the field then gets an empty text.
   */
  value?: string;
  onChoose: (choice: IChoice) => void;
}

/** Cannot be opened while there is nothing to choose. */
export function ChoiceField({ control, label, choices, value = '', onChoose }: ChoiceFieldProps) {
  const identify = useProductIdentifier();
  return (
    <TextInputHoveringLabel
      {...identify(control)}
      inputType="searchable"
      label={label}
      placeHolder="Ara"
      data={choices}
      value={value}
      onChangeText={() => {}}
      onChangeData={onChoose}
      forceDisabled={choices.length === 0}
    />
  );
}
