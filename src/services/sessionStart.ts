import { LoadingController } from '../controllers/overlayControllers';
import { REFRESH_TOKEN_KEY, storage, TOKEN_KEY, useAuth, useContact, usePolicies } from '../stores';
import { isRecord } from './client/backend.types';
import { sameSession } from './client/lateAnswers';
import { getActivePolicies, getPassivePolicies } from './policy';
import { getContactByIdentifier, getProfilePhotoUrl } from './profile';
import { addNotificationOpenedHandler } from './pushRegistration';

const loadingController = new LoadingController();

/** Takes up the sign-in that the customer asked this device to remember, if any. It serves once. */
export async function autoLoginWithTokens() {
  const token = storage.getString(TOKEN_KEY) ?? '';
  const refreshToken = storage.getString(REFRESH_TOKEN_KEY);
  storage.delete(TOKEN_KEY);
  storage.delete(REFRESH_TOKEN_KEY);

  const claims = claimsOf(token);
  if (!refreshToken || !claims) {
    addNotificationOpenedHandler();
    return;
  }

  useAuth.getState().login(token, refreshToken);
  try {
    await waitAllServices(String(claims.tckn ?? ''));
  } finally {
    loadingController.dismiss();
  }
}

/** What a token says about its owner. Nothing checks it here: the back-end does, at each call. */
function claimsOf(token: string): Record<string, unknown> | undefined {
  try {
    const [, payload = ''] = token.split('.');
    const claims: unknown = JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
    return isRecord(claims) ? claims : undefined;
  } catch {
    return undefined;
  }
}

/** Loads everything about the customer who signed in. What cannot be loaded stays as it was. */
export async function waitAllServices(tckn: string) {
  const isSameSession = sameSession();
  const [contact, photoAndPolicies] = await Promise.all([
    answerOrNothing(getContactByIdentifier({ tckn })),
    loadPhotoAndPolicies(tckn),
  ]);
  if (!isSameSession()) return;
  if (contact) useContact.setState(contact);
  keepPhotoAndPolicies(photoAndPolicies);
}

/** Loads who the customer is. His photo and policies follow by themselves. */
export async function waitGetContact(tckn: string) {
  const isSameSession = sameSession();
  const contact = await answerOrNothing(getContactByIdentifier({ tckn }));
  if (!contact || !isSameSession()) return;
  useContact.setState(contact);

  loadPhotoAndPolicies(tckn).then((photoAndPolicies) => {
    if (isSameSession()) keepPhotoAndPolicies(photoAndPolicies);
  });
}

/** Policies that could not be loaded before are asked for once more. */
export async function loadMissingPolicies() {
  if (!usePolicies.getState().isIncomplete) return;
  const isSameSession = sameSession();
  const policies = await loadPolicies(useContact.getState().tckn);
  if (isSameSession()) keepPolicies(policies);
}

const answerOrNothing = <Answer>(call: Promise<Answer>) => call.catch(() => undefined);

async function loadPhotoAndPolicies(tckn: string) {
  const [photo, policies] = await Promise.all([
    getProfilePhotoUrl({ tckn }).catch(() => null),
    loadPolicies(tckn),
  ]);
  return { photo, policies };
}

function keepPhotoAndPolicies({
  photo,
  policies,
}: Awaited<ReturnType<typeof loadPhotoAndPolicies>>) {
  if (photo !== '') useContact.getState().setProfilePhoto(photo);
  keepPolicies(policies);
}

export async function loadPolicies(tckn: string) {
  const [current, others] = await Promise.all([
    answerOrNothing(getActivePolicies(tckn)),
    answerOrNothing(getPassivePolicies(tckn)),
  ]);
  return { current, others };
}

/** A list that could not be loaded stays as it was. */
export function keepPolicies({ current, others }: Awaited<ReturnType<typeof loadPolicies>>) {
  const { setActivePolicies, setPassivePolicies, setFuturePolicies, setIsIncomplete } =
    usePolicies.getState();
  if (current?.activePoliciesMap) setActivePolicies(current.activePoliciesMap);
  if (others?.passivePoliciesMap) setPassivePolicies(others.passivePoliciesMap);
  if (others?.futurePoliciesMap) setFuturePolicies(others.futurePoliciesMap);
  setIsIncomplete(!current || !others);
}
