import type { IPickerItem } from './SearchableSelectPicker';
import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import { useProductIdentifier } from './useIdentifier';

interface ChoiceFieldProps<Item extends IPickerItem> {
  control: string;
  label: string;
  choices: Item[];
  value?: string;
  onChoose: (choice: Item) => void;
  disabled?: boolean;
  /** What there is to choose from is still to come. */
  loading?: boolean;
  /** For choices that could not be read: a press on the field asks for them once more. */
  askAgain?: () => void;
}

/** For a purchase: chooses one of several things. Cannot be opened while there is none. */
export function ChoiceField<Item extends IPickerItem>({
  control,
  label,
  choices,
  value = '',
  onChoose,
  disabled = false,
  loading,
  askAgain,
}: ChoiceFieldProps<Item>) {
  const identify = useProductIdentifier();
  return (
    <TextInputHoveringLabel
      {...identify(control)}
      inputType="searchable"
      label={label}
      placeHolder="Ara"
      data={choices}
      value={value}
      // The whole item says more than its text.
      onChangeText={() => undefined}
      onChangeData={onChoose}
      loading={loading}
      onTouch={askAgain}
      forceDisabled={disabled || (choices.length === 0 && !askAgain)}
    />
  );
}
