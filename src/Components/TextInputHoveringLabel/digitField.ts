/*
 * Supplies the input props for fields that hold digits, and tells when a field has reached its
 * length.
 */
import type { TextInputProps } from 'react-native';
import type { FieldProps } from './field.types';
import { PHONE_LENGTH, phoneNumberIn } from './phoneNumberIn';

type Typing = Pick<FieldProps, 'inputType' | 'value' | 'maxLength' | 'onChangeText'>;

const digitsIn = (text: string) => text.replace(/\D/g, '');

/** What is typed or pasted is rid of all other signs before it is cut. */
export function digitField({
  inputType,
  value = '',
  maxLength,
  onChangeText,
}: Typing): TextInputProps {
  const isPhone = inputType === 'phone';
  const read = isPhone ? phoneNumberIn : digitsIn;
  const length = isPhone ? PHONE_LENGTH : maxLength;
  return {
    keyboardType: 'number-pad',
    onChangeText(text) {
      const digits = read(text);
      // One sign more counts as a key press. At a full length of 11, a digit typed in the middle
      // is refused; cutting would push out the last one instead.
      const isOneKey = text.length === value.length + 1;
      const isTooLong = length !== undefined && digits.length > length;
      if (isOneKey && (isTooLong || digits === read(value))) return;
      onChangeText(digits.slice(0, length));
    },
  };
}

/**
 * Without a maxLength, only a phone can be full.
 */
export const isFull = ({ inputType, value = '', maxLength }: Omit<Typing, 'onChangeText'>) =>
  inputType === 'phone'
    ? value.length === PHONE_LENGTH
    : (inputType === 'digits' ? digitsIn(value) : value).length === maxLength;
