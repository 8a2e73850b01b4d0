import { useEffect } from 'react';
import { redirectProduct } from '../../journeys/links/targets';
import { chooseProduct } from '../../journeys/purchases';
import { goHome, leaveSignIn } from '../../navigation';
import { openPage } from '../../navigation/areas';
import type { ILoginRouteParams } from '../../navigation/routes/signIn';
import { useUtilStore } from '../../stores';

/**
 * A link or a notification may lead to a page for signed-in customers. It opens the sign-in then,
 * and the customer gets there after the code.
 */
export function useContinuation({ isFromAnotherPage, fromPage }: ILoginRouteParams = {}) {
  useEffect(() => {
    if (!isFromAnotherPage || !fromPage) return;
    const { setIsFromAnotherLink, setFromPage } = useUtilStore.getState();
    setIsFromAnotherLink(true);
    setFromPage(fromPage);
  }, [isFromAnotherPage, fromPage]);
}

export async function continueAfterSignIn() {
  const { isFromAnotherLink, fromPage } = useUtilStore.getState();
  if (!isFromAnotherLink) {
    goHome();
    return;
  }
  // A later sign-in may be another customer's.
  useUtilStore.setState({ isFromAnotherLink: false });
  if (fromPage.link) {
    await redirectProduct(fromPage.link);
    leaveSignIn();
    return;
  }
  openPage(fromPage, (area) => fromPage.purchase && chooseProduct(area, fromPage.purchase));
}
