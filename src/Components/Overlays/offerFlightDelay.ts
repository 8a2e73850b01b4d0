import { go, navigationRef } from '../../navigation';

const isHome = () => navigationRef.getCurrentRoute()?.name === 'Home';
const open = () => go('SerdoAfterBuyTravel');

/**
 * Opens the offer over the home screen. A customer who closes the message of his payment quickly
 * has not been taken there yet, and that would sweep the offer away.
 */
export function offerFlightDelay() {
  if (isHome()) return open();
  const stop = navigationRef.addListener('state', () => {
    if (!isHome()) return;
    stop();
    open();
  });
}
