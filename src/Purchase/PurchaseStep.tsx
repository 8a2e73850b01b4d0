import { type PropsWithChildren, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { ScrollPageContainer } from '../Components/PageContainer';
import { RadiusButton } from '../Components/RadiusButton';
import { useProductIdentifier } from '../Components/useIdentifier';
import { logPurchaseStep } from '../controllers/purchaseLog';

interface PurchaseStepProps extends PropsWithChildren {
  /** How the analytics call the step. Without a name it is not counted. */
  step?: string;
  canContinue?: boolean;
  /** While a promise that it returned is under way, the button ignores further presses. */
  onContinue: () => unknown;
  /** What the button says in place of "Devam". */
  button?: string;
  /** The name of the button, for tests and screen readers. */
  control?: string;
}

/** A screen on the way to a policy: what it asks, and the button that leads on. */
export function PurchaseStep({
  step,
  canContinue = true,
  onContinue,
  button = 'Devam',
  control = 'continueButton',
  children,
}: PurchaseStepProps) {
  const identify = useProductIdentifier();
  useEffect(() => {
    if (step) logPurchaseStep(step);
  }, [step]);
  return (
    <ScrollPageContainer style={styles.page}>
      {children}
      <RadiusButton
        {...identify(control)}
        innerText={button}
        disabled={canContinue}
        onPress={onContinue}
        style={styles.button}
      />
    </ScrollPageContainer>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 8, paddingBottom: 40 },
  button: { marginTop: 'auto', paddingTop: 28 },
});
