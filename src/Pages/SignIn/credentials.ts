/*
 * Judges the two entries of the sign-in form by length and by content. areComplete only counts
 * characters, areValid runs both validators, and faults joins the two checks, so that a message
 * appears only for an entry of full length that its validator rejects.
 */
import { PHONE_LENGTH } from '../../Components/TextInputHoveringLabel/phoneNumberIn';
import { ValidatorProvider } from '../../Components/ValidatorProvider';
import type { LoginCredentials } from '../../stores';

export const TCKN_LENGTH = 11;

const validator = new ValidatorProvider();

export const isTckn = ({ tckn }: LoginCredentials) => validator.tcknValidator(tckn);
export const isPhoneNumber = ({ phoneNumber }: LoginCredentials) =>
  validator.tlfnValidator(phoneNumber);

/**
 * Stops at the first failure: with a rejected tckn the phone number isn't checked.
 */
export const areValid = (entered: LoginCredentials) => isTckn(entered) && isPhoneNumber(entered);

export const areComplete = ({ tckn, phoneNumber }: LoginCredentials) =>
  tckn.length === TCKN_LENGTH && phoneNumber.length === PHONE_LENGTH;

/** What to tell the customer of each entry. While he still types, nothing. */
export const faults = (entered: LoginCredentials) => ({
  tckn:
    entered.tckn.length === TCKN_LENGTH && !isTckn(entered)
      ? 'Hatalı TC Kimlik Numarası'
      : undefined,
  phoneNumber:
    entered.phoneNumber.length === PHONE_LENGTH && !isPhoneNumber(entered)
      ? 'Hatalı Telefon Numarası'
      : undefined,
});
