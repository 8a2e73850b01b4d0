import { AlertController, LoadingController } from '../../controllers/overlayControllers';
import { go, leaveSignIn, overHome } from '../../navigation';
import { KORMO_SALES_CHANNEL } from '../../services/agencyAndChannel';
import { refusal } from '../../services/client/backend.types';
import { sameSession } from '../../services/client/lateAnswers';
import { tellFailure } from '../../services/client/tellFailure';
import { appToAppUserInfo, type IAppToAppAnswer } from '../../services/login';
import { getContactQuietly } from '../../services/profile';
import { signedInTckn, waitAllServices } from '../../services/sessionStart';
import { useAuth, useContact, useSalesChannel, useUtilStore } from '../../stores';
import { noArea } from '../../stores/areas';
import { redirectProduct } from './targets';

/**
 * Signs in the customer whom the partner bank's app sent over, and opens what its link names. The
 * link's one-time pair stands for the SMS code: the back-end alone can tell whether it is good.
 */
export function signInFromBankApp(state: string, authCode: string, segment: string) {
  const { activeChannel, setActiveChannel } = useSalesChannel.getState();
  return comeFromBank(async () => {
    const visitor = await appToAppUserInfo(state, authCode);
    const enter = async () => {
      if (!(await takeUpSession(visitor))) return;
      leaveSignIn();
      await redirectProduct(segment);
    };
    const customer = signedInTckn();
    if (!customer || customer === visitor.userName) return enter();

    setActiveChannel(activeChannel);
    const names = await Promise.all([customer, visitor.userName].map(nameOf));
    askWhoseAccount(names, () => comeFromBank(enter));
  });
}

async function nameOf(tckn: string) {
  const contact = await getContactQuietly({ tckn }).catch(() => undefined);
  return [contact?.name, contact?.lastName].filter(Boolean).join(' ') || tckn;
}

/** Anybody can send a customer a link of his own, and she would type her data into his account. */
const askWhoseAccount = ([customer, owner]: string[], change: () => void) =>
  new AlertController().warning(
    'Hesap Değişikliği',
    `${customer} olarak giriş yaptınız. Açtığınız bağlantı ise ${owner} için. Hesabı değiştirirseniz gireceğiniz bilgiler o hesaba kaydedilir.`,
    [
      { label: 'Hesabımda Kal', action: () => undefined },
      { label: 'Hesabı Değiştir', action: change },
    ],
  );

const loading = new LoadingController();

async function comeFromBank(enter: () => Promise<void>) {
  useSalesChannel.getState().setActiveChannel(KORMO_SALES_CHANNEL);
  const isSameSession = sameSession();
  // The page in front closes with the session before: the veil belongs to none.
  loading.present();
  try {
    await enter();
  } catch (failure) {
    if (refusal(failure).exceptionMsg?.includes('REGISTER')) {
      useUtilStore.getState().setFromTulvarBank(true);
      redirectRegister();
    } else tellFailure(failure, isSameSession);
  }
  loading.dismiss();
}

/** Tells whether the customer is still the one who is signed in when all about him is loaded. */
async function takeUpSession({
  token,
  refreshToken,
  userName,
  ownerBranchCode,
  ownerBranchName,
}: IAppToAppAnswer): Promise<boolean> {
  useAuth.getState().logout();
  useAuth.getState().login(token, refreshToken);
  const isSameSession = sameSession();
  await waitAllServices(noArea, userName);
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
