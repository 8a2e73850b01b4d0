import type { IPickerItem } from './SearchableSelectPicker';
import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import { type Identifier, useProductIdentifier } from './useIdentifier';
import type { Reading } from './useReading';

interface ChoiceProps<Item extends IPickerItem> {
  label: string;
  choices: Item[];
  value?: string;
  onChoose: (choice: Item) => void;
  /** What the field says until something has been chosen. */
  hint?: string;
  error?: string;
  /** Of the list, where that is not named after its field. */
  list?: Identifier;
  disabled?: boolean;
  /** What there is to choose from is still to come. */
  loading?: boolean;
  /** For choices that could not be read: a press on the field asks for them once more. */
  askAgain?: () => void;
}

/** For choices that are read: `<ChoiceField label="Cins" {...choicesOf(breeds)} … />` */
export const choicesOf = <Item extends IPickerItem>({ state, answer, again }: Reading<Item[]>) => ({
  choices: answer ?? [],
  loading: state === 'loading',
  askAgain: state === 'failed' ? again : undefined,
});

/** Chooses one of several things. Cannot be opened while there is none. */
export const NamedChoiceField = <Item extends IPickerItem>({
  choices,
  value = '',
  onChoose,
  hint,
  disabled = false,
  askAgain,
  ...field
}: ChoiceProps<Item> & Identifier) => (
  <TextInputHoveringLabel
    {...field}
    inputType="searchable"
    data={choices}
    value={value}
    isIncomplete={value.trim() === ''}
    // The whole item says more than its text.
    onChangeText={() => undefined}
    onChangeData={onChoose}
    onTouch={askAgain}
    searchableInputPlaceHolder={askAgain ? 'Tekrar Dene' : hint}
    forceDisabled={disabled || (choices.length === 0 && !askAgain)}
  />
);

/** Chooses one of several things in a purchase, whose controls are named after its product, too. */
export function ChoiceField<Item extends IPickerItem>({
  control,
  ...choice
}: ChoiceProps<Item> & { control: string }) {
  const identify = useProductIdentifier();
  return <NamedChoiceField {...identify(control)} {...choice} />;
}
