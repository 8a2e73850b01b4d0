import { withoutFailing } from '../platform/withoutFailing';
import {
  hasRecord,
  type IContact,
  isKnown,
  type KnownPerson,
  type Person,
  REFRESH_TOKEN_KEY,
  storage,
  TOKEN_KEY,
  tcknOf,
  useAuth,
  useContact,
  useLookedUp,
  usePolicies,
} from '../stores';
import { type Area, noArea } from '../stores/areas';
import { sameSession } from './client/lateAnswers';
import { getActivePolicies, getPassivePolicies } from './policy';
import { getContactByIdentifier, getContactQuietly, getProfilePhotoUrl } from './profile';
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
  await waitAllServices(noArea, tckn);
}

/** Empty when nobody has proven who he is. */
export const signedInTckn = () => tcknOf(useAuth.getState().authToken) ?? '';

/**
 * Loads everything about who has given his code: the customer who signs in, or a visitor who buys in the
 * area. What cannot be loaded stays as it was.
 */
export async function waitAllServices(area: Area, tckn: string) {
  const isSameSession = sameSession();
  const [contact, photoAndPolicies] = await Promise.all([
    answerOrNothing(getContactByIdentifier({ tckn })),
    loadPhotoAndPolicies(tckn),
  ]);
  if (!isSameSession()) return;
  keepContact(area, contact);
  keepPhotoAndPolicies(photoAndPolicies);
}

/** Loads who he is. His photo and policies follow by themselves. */
export const waitGetContact = (area: Area, tckn: string) =>
  withoutFailing(() => loadContact(area, tckn, getContactByIdentifier));

async function loadContact(area: Area, tckn: string, lookUp: typeof getContactQuietly) {
  const isSameSession = sameSession();
  const contact = await lookUp({ tckn }).catch((failure: unknown) => {
    if (isSameSession()) {
      keepContact(area);
      unlessKnown('failed');
    }
    throw failure;
  });
  if (!isSameSession()) return;
  keepContact(area, contact);
  loadPhotoAndPolicies(tckn).then((photoAndPolicies) => {
    if (isSameSession()) keepPhotoAndPolicies(photoAndPolicies);
  });
}

/**
 * A customer is looked up once more whose record could not be loaded, or not after a change. He hears of no
 * failure before he wants something that needs it.
 */
export async function loadMissingCustomer() {
  const { isMissing, isOutdated, tckn } = useContact.getState();
  const isWanted = isMissing || isOutdated;
  if (!useAuth.getState().isUserLoggedIn || !isWanted || !tckn) return;
  unlessKnown('loading');
  await withoutFailing(() => loadContact(noArea, tckn, getContactQuietly));
}

/**
 * The customer as the insurer knows him, for what goes out in his name. He is looked up once more where his
 * record has not come, or has changed since. Fails without it: he has been told why, and nothing goes out.
 */
export const knownCustomer = () => customerBy(getContactByIdentifier);

/** The customer as the insurer knows him, for a page: it says itself that his record has not come. */
export const readCustomer = () => customerBy(getContactQuietly);

async function customerBy(lookUp: typeof getContactQuietly): Promise<KnownPerson> {
  const isSameSession = sameSession();
  const before = useContact.getState();
  if (isKnown(before)) return before;
  if (before.tckn) await loadContact(noArea, before.tckn, lookUp);
  const now = useContact.getState();
  return isKnown(now) && isSameSession() ? now : Promise.reject();
}

/** Whom the area has looked up, or else the customer. */
export const knownBuyer = async (area: Area): Promise<Person> =>
  useLookedUp.in(area).person ?? knownCustomer();

/** Policies that could not be loaded before are asked for once more. */
export async function loadMissingPolicies() {
  if (usePolicies.getState().isIncomplete) await reloadPolicies();
}

export async function reloadPolicies() {
  const isSameSession = sameSession();
  unlessKnown('loading');
  const policies = await loadPolicies(useContact.getState().tckn);
  if (isSameSession()) keepPolicies(policies);
  return policies;
}

function keepContact(area: Area, contact?: IContact) {
  if (useAuth.getState().isUserLoggedIn) {
    useContact.setState(
      contact
        ? { ...contact, isOutdated: false, isMissing: false }
        : { isMissing: !hasRecord(useContact.getState()) },
    );
  } else if (contact) {
    // A visitor has given his code for a purchase.
    useLookedUp.in(area).changePerson(contact);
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
  const { activeState, otherState, setActiveState, setOtherState, setIsIncomplete } =
    usePolicies.getState();
  if (activeState === 'ready' && otherState === 'ready') return;
  if (activeState !== 'ready') setActiveState(state);
  if (otherState !== 'ready') setOtherState(state);
  if (state === 'failed') setIsIncomplete(true);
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
