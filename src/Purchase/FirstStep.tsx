import { type PropsWithChildren, type ReactNode, useLayoutEffect } from 'react';
import type { Form } from '../Components/useForm';
import { useAgency, useInsurance, usePayment } from '../stores';
import { InsuranceCommonFields } from './InsuranceCommonFields';
import { MarketingAuth } from './MarketingAuth';
import { PurchaseStep } from './PurchaseStep';
import { useIdentity } from './useIdentity';
import type { UserFields } from './userFields';

interface FirstStepProps extends PropsWithChildren {
  /** Holds the fields of the product beside those of the customer. */
  form: Form<UserFields>;
  /** Goes on with the purchase, once it is certain who buys. Reads the fields by `form.now()`. */
  action: () => unknown;
  /** Stands above the fields. */
  banner?: ReactNode;
  /** Not before the customer has said what he wants to have insured. */
  asksConsents?: boolean;
  /** Of the consents, for a screen with more boxes of their name. */
  consentPosition?: number;
  /** Has the first word on "Devam": he identifies himself once it calls `goOn`. */
  beforehand?: (goOn: () => unknown) => unknown;
  /** Stands over the button where the form leaves room. */
  picture?: ReactNode;
  /** The name of the button, for tests and screen readers. */
  control?: string;
}

/** Where every purchase begins: who buys, what the product asks first, and the two consents. */
export function FirstStep({
  form,
  action,
  banner,
  asksConsents = true,
  consentPosition,
  beforehand = (goOn) => goOn(),
  picture,
  control,
  children,
}: FirstStepProps) {
  const identity = useIdentity(form, action);
  const { setPolicyTransactionType } = useInsurance();
  const { clearAgencyStore } = useAgency();
  const { setPaymentCardPackageTitle } = usePayment();
  // A purchase that begins again knows nothing of what was chosen before. An ordinary effect would come
  // too late: the step would be counted with the old choice.
  useLayoutEffect(() => {
    setPolicyTransactionType(undefined);
    clearAgencyStore();
    setPaymentCardPackageTitle('');
  }, [setPolicyTransactionType, clearAgencyStore, setPaymentCardPackageTitle]);
  return (
    <PurchaseStep
      step="Genel Bilgiler"
      control={control}
      canContinue={form.isValid || identity.lookUpAgain !== undefined}
      onContinue={identity.lookUpAgain ?? (() => beforehand(identity.confirm))}
      picture={picture}
    >
      {banner}
      <InsuranceCommonFields form={form} identity={identity} />
      {children}
      {asksConsents && <MarketingAuth form={form} position={consentPosition} />}
    </PurchaseStep>
  );
}
