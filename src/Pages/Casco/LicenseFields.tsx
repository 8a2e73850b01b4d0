/*
 * Draws the two inputs for the code and number of a registration document, bound to a form that
 * the caller owns.
 */
import { TextInputHoveringLabel } from '../../Components/TextInputHoveringLabel';
import type { Form } from '../../Components/useForm';
import { useProductIdentifier } from '../../Components/useIdentifier';

interface LicenseFieldsProps {
  /**
   * Asks only for these two fields, so a larger form that contains them, such as the one of
   * CascoInsurance, can be passed as well.
   */
  form: Form<{ licenseCode: string; licenseNumber: string }>;
  /**
   * Unlocked if left out. When set, it blocks editing in both inputs.
   */
  isLocked?: boolean;
}

/** The registration document of a vehicle. Who has it at hand need not describe the vehicle. */
export function LicenseFields({ form, isLocked = false }: LicenseFieldsProps) {
  const identify = useProductIdentifier();
  // The code takes at most two characters and the number at most six digits.
  return (
    <>
      <TextInputHoveringLabel
        {...identify('licenseCode')}
        label="Ruhsat Kodu"
        {...form.field('licenseCode')}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={2}
        editable={!isLocked}
        forceDisabled={isLocked}
      />
      <TextInputHoveringLabel
        {...identify('licenseNumber')}
        label="Ruhsat Numarası"
        {...form.field('licenseNumber')}
        inputType="digits"
        maxLength={6}
        editable={!isLocked}
        forceDisabled={isLocked}
      />
    </>
  );
}
