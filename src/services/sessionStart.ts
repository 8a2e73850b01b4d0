import {
  type IContact,
  REFRESH_TOKEN_KEY,
  storage,
  TOKEN_KEY,
  tcknOf,
  useAuth,
  useContact,
  useLookedUp,
  usePolicies,
} from '../stores';
import { sameSession } from './client/lateAnswers';
import { getActivePolicies, getPassivePolicies } from './policy';
import { getContactByIdentifier, getProfilePhotoUrl } from './profile';
import { addNotificationOpenedHandler } from './pushRegistration';

/** Takes up the sign-in that the customer asked this device to remember, if any. It serves once. */
export async function autoLoginWithTokens() {
  const token = storage.getString(TOKEN_KEY) ?? '';
  const refreshToken = storage.getString(REFRESH_TOKEN_KEY);
  storage.delete(TOKEN_KEY);
  storage.delete(REFRESH_TOKEN_KEY);

  const tckn = tcknOf(token);
  if (!refreshToken || tckn === undefined) {
    addNotificationOpenedHandler();
    return;
  }

  useAuth.getState().login(token, refreshToken);
  await waitAllServices(tckn);
}

/** Nothing when nobody has proven who he is. */
export const signedInTckn = () => tcknOf(useAuth.getState().authToken);

/** The customer's, also while his record is missing: his token names him. */
export const customerTckn = () => signedInTckn() || useContact.getState().tckn;

/** Loads everything about the customer who signed in. What cannot be loaded stays as it was. */
export async function waitAllServices(tckn: string) {
  const isSameSession = sameSession();
  const [contact, photoAndPolicies] = await Promise.all([
    answerOrNothing(getContactByIdentifier({ tckn })),
    loadPhotoAndPolicies(tckn),
  ]);
  if (!isSameSession()) return;
  keepContact(contact);
  keepPhotoAndPolicies(photoAndPolicies);
}

/** Loads who the customer is. His photo and policies follow by themselves. */
export async function waitGetContact(tckn: string) {
  const isSameSession = sameSession();
  const contact = await answerOrNothing(getContactByIdentifier({ tckn }));
  if (!isSameSession()) return;
  keepContact(contact);
  if (!contact) {
    unlessKnown('failed');
    return;
  }

  loadPhotoAndPolicies(tckn).then((photoAndPolicies) => {
    if (isSameSession()) keepPhotoAndPolicies(photoAndPolicies);
  });
}

/** A customer whose record could not be loaded is looked up once more. His token names him. */
export async function loadMissingCustomer() {
  if (!useAuth.getState().isUserLoggedIn || !useContact.getState().isMissing) return;
  const tckn = signedInTckn();
  if (!tckn) return;
  unlessKnown('loading');
  await waitGetContact(tckn);
}

/** Policies that could not be loaded before are asked for once more. */
export async function loadMissingPolicies() {
  if (usePolicies.getState().isIncomplete) await reloadPolicies();
}

export async function reloadPolicies() {
  const isSameSession = sameSession();
  unlessKnown('loading');
  const policies = await loadPolicies(customerTckn());
  if (isSameSession()) keepPolicies(policies);
  return policies;
}

function keepContact(contact?: IContact) {
  if (useAuth.getState().isUserLoggedIn) {
    useContact.setState({ ...contact, isMissing: !contact });
  } else if (contact) {
    // A visitor has given his code for a purchase.
    useLookedUp.inFront().changePerson(contact);
  }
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
  if (photo !== '' && useAuth.getState().isUserLoggedIn)
    useContact.setState({ profilePhoto: photo });
  keepPolicies(policies);
}

async function loadPolicies(tckn: string) {
  const [current, others] = await Promise.all([
    answerOrNothing(getActivePolicies(tckn)),
    answerOrNothing(getPassivePolicies(tckn)),
  ]);
  return { current, others };
}

/** Policies that have come once stay on the screen, whatever becomes of a later question. */
function unlessKnown(state: 'loading' | 'failed') {
  const { activeState, otherState, setActiveState, setOtherState } = usePolicies.getState();
  if (activeState !== 'ready') setActiveState(state);
  if (otherState !== 'ready') setOtherState(state);
}

/** A list that could not be loaded stays as it was. */
function keepPolicies({ current, others }: Awaited<ReturnType<typeof loadPolicies>>) {
  const {
    setActivePolicies,
    setPassivePolicies,
    setFuturePolicies,
    setOtherState,
    setIsIncomplete,
  } = usePolicies.getState();
  if (current) setActivePolicies(current.activePoliciesMap ?? {});
  if (others?.passivePoliciesMap) setPassivePolicies(others.passivePoliciesMap);
  if (others?.futurePoliciesMap) setFuturePolicies(others.futurePoliciesMap);
  if (others) setOtherState('ready');
  unlessKnown('failed');
  setIsIncomplete(!current || !others);
}
