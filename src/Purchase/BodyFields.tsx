/*
 * Draws the two number fields for height and weight and supplies the empty values and rules for
 * the form that owns them. The texts live in that form; the fields only bind to it by name.
 */
import { TextInputHoveringLabel } from '../Components/TextInputHoveringLabel';
import { type Form, MISSING, type Rules } from '../Components/useForm';
import { useProductIdentifier } from '../Components/useIdentifier';

/** What the insurer must know of who buys some health insurances: centimetres and kilograms. */
export interface BodySize {
  height: string;
  weight: string;
}

/**
 * A function, so each form starts with an object of its own.
 */
export const unknownSize = (): BodySize => ({ height: '', weight: '' });

/**
 * Digits only, and more than zero: "175" passes, while "", "0", "1.75" and "-5" do not.
 */
const isWholeNumber = (text: string) => /^\d+$/.test(text) && Number(text) > 0;

export const bodyRules: Rules<BodySize> = {
  height: ({ height }) => !isWholeNumber(height) && MISSING,
  weight: ({ weight }) => !isWholeNumber(weight) && MISSING,
};

interface BodyFieldsProps {
  form: Form<BodySize>;
  /** The labels say in what they are measured, too. */
  hasUnitsInLabels?: boolean;
  isLocked?: boolean;
}

/**
 * `as const` keeps the names as literal types, which `form.field` needs to accept them.
 */
const fields = [
  { name: 'height', label: 'Boy', unit: 'cm' },
  { name: 'weight', label: 'Kilo', unit: 'kg' },
] as const;

/**
 * Counted in characters, so the largest number that fits is 999.
 */
const LONGEST = 3;

export function BodyFields({ form, hasUnitsInLabels = false, isLocked = false }: BodyFieldsProps) {
  const identify = useProductIdentifier();
  return fields.map(({ name, label, unit }) => (
    <TextInputHoveringLabel
      key={name}
      {...identify(name)}
      label={hasUnitsInLabels ? `${label} (${unit})` : label}
      {...form.field(name)}
      placeholder={unit}
      keyboardType="number-pad"
      maxLength={LONGEST}
      forceDisabled={isLocked}
      editable={!isLocked}
    />
  ));
}
