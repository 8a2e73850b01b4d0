import { useEffect } from 'react';
import { logPurchaseStep } from '../controllers/purchaseLog';
import { useOwnArea } from '../stores/areas';

/** Counts a step that the customer has come to. One without a name is not counted. */
export function usePurchaseStep(step?: string, event?: string) {
  const inOwnArea = useOwnArea();
  useEffect(() => {
    if (step) inOwnArea(() => logPurchaseStep(step, event));
  }, [step, event, inOwnArea]);
}
