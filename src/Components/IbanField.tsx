/*
 * Shows an IBAN in groups of four while its owner keeps it without blanks. The country is fixed:
 * the field reports digits, and `onChange` receives them with "TR" in front.
 */
import { TextInputHoveringLabel } from './TextInputHoveringLabel';
import type { Identifier } from './useIdentifier';

/** All accounts are in Turkey. */
export const IBAN_COUNTRY = 'TR';

/**
 * Two letters and 24 digits. The field's `maxLength` is therefore 24, as it counts the digits
 * alone.
 */
export const IBAN_LENGTH = 26;

/** "TR33 0006 1005" */
export const inGroups = (text: string) => text.replace(/.{4}(?=.)/g, '$& ');

interface IbanFieldProps extends Partial<Identifier> {
  /** Without blanks. Begins with the country. */
  value: string;
  /**
   * Gets "TR33" for the digits "33", and "TR" rather than an empty text when there are none.
   */
  onChange: (iban: string) => void;
}

export const IbanField = ({ value, onChange, ...identifier }: IbanFieldProps) => (
  <TextInputHoveringLabel
    {...identifier}
    label="IBAN"
    value={inGroups(value)}
    isIncomplete={value.length !== IBAN_LENGTH}
    inputType="digits"
    onChangeText={(digits) => onChange(IBAN_COUNTRY + digits)}
    maxLength={IBAN_LENGTH - IBAN_COUNTRY.length}
  />
);
