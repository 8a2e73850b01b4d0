import type { ComponentProps } from 'react';
import { StepPage } from '../Components/StepPage';
import { useProductIdentifier } from '../Components/useIdentifier';
import { usePurchaseStep } from './usePurchaseStep';

interface PurchaseStepProps extends ComponentProps<typeof StepPage> {
  /** How the analytics call the step. Without a name it is not counted. */
  step?: string;
  /** The name of the button, for tests and screen readers. */
  control?: string;
}

/** A screen on the way to a policy. */
export function PurchaseStep({ step, control = 'continueButton', ...page }: PurchaseStepProps) {
  const identify = useProductIdentifier();
  usePurchaseStep(step);
  return <StepPage {...identify(control)} scroll={identify('scroll')} {...page} />;
}
