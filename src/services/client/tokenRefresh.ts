import { publish } from '../../controllers/eventBus';
import { AlertController } from '../../controllers/overlayControllers';
import { deviceId } from '../../platform/device';
import { useAuth, useContact } from '../../stores';
import { exchange } from './exchange';
import { sameSession } from './lateAnswers';
import { path } from './path';
import { maybe, record, text } from './schemas';

let renewal: Promise<void> | undefined;

/** Resolves when no renewal is under way any more, or the session that it was for has ended. */
export const renewalEnd = async () => renewal;

/**
 * After it a request that was refused with the given token is worth sending once more, if the session
 * is still the same. One renewal serves all requests that were refused with the same token.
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
  return new Promise((resolve) => {
    const stop = useAuth.subscribe(() => {
      if (!isSameSession()) end();
    });
    const end = () => {
      stop();
      resolve();
    };
    coming.then(end, end);
  });
}

/** Renews the customer's tokens. When the back-end no longer does, the session is over. */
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
  } else {
    endSession();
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
