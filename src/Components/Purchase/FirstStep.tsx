import type { PropsWithChildren } from 'react';
import type { Form } from '../useForm';
import { PurchaseStep } from './PurchaseStep';
import type { UserFields } from './userFields';

interface FirstStepProps extends PropsWithChildren {
  /** Holds the fields of the product beside those of the customer. */
  form: Form<UserFields>;
  /** Goes on with the purchase, once it is certain who buys. Reads the fields by `form.now()`. */
  action: () => unknown;
}

/** Where every purchase begins: who buys, what the product asks first, and the two consents. */
export function FirstStep({ form, action, children }: FirstStepProps) {
  return (
    <PurchaseStep step="Genel Bilgiler" canContinue={form.isValid} onContinue={action}>
      {children}
    </PurchaseStep>
  );
}
