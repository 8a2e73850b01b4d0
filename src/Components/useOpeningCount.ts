import { useState } from 'react';

/**
 * Stacks go back to a route that is open, whatever it is opened for this time. A screen that has to
 * begin anew then takes the number of its opening as a key:
 *
 *   return <BillToPay key={useOpeningCount(route.params)} params={route.params} />;
 */
export function useOpeningCount(params: object | undefined) {
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return opening.count;
}
