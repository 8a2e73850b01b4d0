import { useEffect } from 'react';
import { logPurchaseStep } from '../controllers/purchaseLog';
import { useArea } from '../stores/areas';

/** Counts a step that the customer has come to. One without a name is not counted. */
export function usePurchaseStep(step?: string, event?: string) {
  const area = useArea();
  useEffect(() => {
    if (step) logPurchaseStep(area, step, event);
  }, [step, event, area]);
}
