import { go, leaveSignIn, overHome } from '../../navigation';
import { KORMO_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { refusal } from '../../services/client/backend.types';
import { sameSession } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import { appToAppUserInfo } from '../../services/login';
import { waitAllServices } from '../../services/sessionStart';
import { useAuth, useContact, useSalesChannel, useUtilStore } from '../../stores';
import { awaited } from '../../stores/areas';
import { redirectProduct } from './targets';

/**
 * Signs in the customer whom the partner bank's app sent over, and opens what its link names. The
 * link's one-time pair stands for the SMS code: the back-end alone can tell whether it is good.
 */
export const signInFromBankApp = (state: string, authCode: string, segment: string) =>
  awaited(async () => {
    useSalesChannel.getState().setActiveChannel(KORMO_SALES_CHANNEL);
    const isSameSession = sameSession();
    try {
      if (!(await takeUpSession(state, authCode))) return;
      leaveSignIn();
      await redirectProduct(segment);
    } catch (failure) {
      if (refusal(failure).exceptionMsg?.includes('REGISTER')) {
        useUtilStore.getState().setFromTulvarBank(true);
        redirectRegister();
      } else tellFailure(failure, isSameSession);
    }
  });

/** Tells whether the customer is still the one who is signed in when all about him is loaded. */
async function takeUpSession(state: string, authCode: string): Promise<boolean> {
  const { token, refreshToken, userName, ownerBranchCode, ownerBranchName } =
    await appToAppUserInfo(state, authCode);

  useAuth.getState().logout();
  useAuth.getState().login(token, refreshToken);
  const isSameSession = sameSession();
  await waitAllServices(userName);
  if (!isSameSession()) return false;

  if (ownerBranchCode && ownerBranchName) useUtilStore.getState().setFromTulvarBank(true);
  useContact.getState().setOnlyTckn(userName);
  // A branch code that is not empty makes every later purchase one of that branch.
  useContact.getState().setKormoBranch({
    branchCode: ownerBranchCode ?? '',
    branchName: ownerBranchName ?? '',
  });
  return true;
}

/** The bank knows the customer, the insurer does not yet. */
function redirectRegister() {
  const fromPage = { root: 'SideMenu', flow: overHome('Home') };
  go('AuthFlow', { screen: 'Registration', params: { isFromAnotherPage: true, fromPage } });
}
