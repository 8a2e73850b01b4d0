import { publish } from '../../controllers/eventBus';
import { AlertController } from '../../controllers/overlayControllers';
import { deviceId } from '../../platform/device';
import { useAuth, useContact } from '../../stores';
import { isRefusal } from './backend.types';
import { exchange, isSuccess } from './exchange';
import { sameSession } from './lateAnswers';
import { path } from './path';
import { maybe, record, text } from './schemas';

let renewal: Promise<void> | undefined;

/**
 * Resolves when no renewal is under way any more, or the session that it was for has ended. Fails with
 * nothing, like a call, when no answer has come to it.
 */
export const renewalEnd = async () => renewal;

/**
 * After it a request that was refused with the given token is worth sending once more, if the session
 * is still the same. One renewal serves all requests that were refused with the same token, and fails them
 * all with nothing when no answer has come. The next one that is refused renews again.
 */
export async function refreshAuthLogic(refusedToken: string): Promise<void> {
  const { authToken, refreshToken } = useAuth.getState();
  const isStillInUse = authToken !== '' && authToken === refusedToken;
  if (!isStillInUse || refreshToken === '') return;

  renewal ??= untilSessionEnds(retrieveToken()).finally(() => {
    renewal = undefined;
  });
  await renewal;
}

/** Whoever comes next need not wait for what was asked for somebody else. */
function untilSessionEnds(coming: Promise<void>): Promise<void> {
  const isSameSession = sameSession();
  return new Promise((resolve, reject) => {
    const stop = useAuth.subscribe(() => {
      if (!isSameSession()) resolve();
    });
    coming.then(resolve, reject).finally(stop);
  });
}

/**
 * Renews the customer's tokens. The session ends only if the back-end says so: without an answer the
 * customer stays at his bank, or in the middle of a form.
 */
async function retrieveToken(): Promise<void> {
  const isSameSession = sameSession();
  const { refreshToken, ...session } = useAuth.getState();
  const externalContactNumber =
    session.externalContactNumber || useContact.getState().externalContactNumber;
  const renewed = await exchange(
    {
      method: 'POST',
      path: path`/login/refreshToken`,
      headers: {},
      body: { deviceId, refreshToken, externalContactNumber },
      isAnonymous: true,
    },
    record({ token: text, refreshToken: maybe(text, refreshToken) }),
  );

  // Signed out, or in as somebody else, while the answer was on its way.
  if (!isSameSession()) return;

  if (renewed.isRead) {
    const { token, refreshToken } = renewed.content;
    useAuth.setState({ authToken: token, refreshToken });
  } else if (renewed.answer && (isSuccess(renewed.answer) || isRefusal(renewed.answer))) {
    endSession();
  } else {
    return Promise.reject();
  }
}

function endSession() {
  useAuth.getState().logout();
  new AlertController().lastingWarning(
    'Uyarı',
    'Oturum süreniz sonlanmıştır. Lütfen tekrar giriş yapınız.',
    [{ label: 'Tamam', action: () => publish('sign-in-wanted', undefined) }],
  );
}
