import { useEffect, useState } from 'react';
import { useOneAtATime } from '../../Components/useOneAtATime';
import { usePayment } from '../../stores';
import { awaited } from '../../stores/areas';
import { type Bill, isOfThisSession } from './bill';
import type { Change } from './discounts';
import { openingPrice } from './price';
import { progressOf } from './progress';

/** The price as the customer makes it with his choices. */
export function usePrice(bill: Bill) {
  const [price, setPrice] = useState(() => openingPrice(bill));
  const [isAsking, setIsAsking] = useState(false);
  const run = useOneAtATime();

  // Read where the analytics are told that somebody begins to type his card.
  const { setPayment } = usePayment();
  useEffect(() => {
    setPayment({ ...bill.summary, price: price.total });
  }, [bill, price.total, setPayment]);

  /** Asks for a discount. Tells whether the customer has got it. */
  const ask = async (question: () => Promise<Change>): Promise<boolean> => {
    let hasChanged = false;
    await run(async () => {
      if (!isOfThisSession(bill) || progressOf(bill)) return;
      setIsAsking(true);
      try {
        setPrice(await awaited(question));
        hasChanged = true;
      } catch {
        // The customer has been told why, and the price stays.
      }
      setIsAsking(false);
    });
    return hasChanged;
  };

  return { price, setPrice, ask, isAsking };
}
