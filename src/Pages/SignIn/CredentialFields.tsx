/*
 * Draws the inputs for the identity number and the phone number, and holds no state of its own.
 * Each keystroke goes to the parent as a whole new pair, and the checks run again on the pair that
 * comes back.
 */
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import { useIdentifier } from '../../Components/useIdentifier';
import type { LoginCredentials } from '../../stores';
import { faults, isPhoneNumber, isTckn, TCKN_LENGTH } from './credentials';

interface CredentialFieldsProps {
  entered: LoginCredentials;
  /**
   * Receives both values, the untouched one copied from the current pair.
   */
  onChange: (entered: LoginCredentials) => void;
}

/** Who the customer is: what the sign-in asks for, and the registration first of all. */
export function CredentialFields({ entered, onChange }: CredentialFieldsProps) {
  const identify = useIdentifier();
  // These are the error texts for the two inputs, not what was typed; the typed values stay in
  // entered.
  const { tckn, phoneNumber } = faults(entered);
  return (
    <>
      <TextInputHoveringLabel
        {...identify('tckn')}
        label="TC Kimlik Numarası"
        value={entered.tckn}
        onChangeText={(text) => onChange({ ...entered, tckn: text })}
        error={tckn}
        isIncomplete={!isTckn(entered)}
        inputType="digits"
        maxLength={TCKN_LENGTH}
      />
      <TextInputHoveringLabel
        {...identify('phoneNumber')}
        label="Telefon Numarası"
        value={entered.phoneNumber}
        onChangeText={(text) => onChange({ ...entered, phoneNumber: text })}
        error={phoneNumber}
        isIncomplete={!isPhoneNumber(entered)}
        inputType="phone"
        placeholder="5xxxxxxxxx"
        placeholderTextColor="#c7c7cd"
      />
    </>
  );
}
