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
export async function waitGetContact(area: Area, tckn: string) {
  const isSameSession = sameSession();
  const contact = await answerOrNothing(getContactByIdentifier({ tckn }));
  if (!isSameSession()) return;
  keepContact(area, contact);
  if (!contact) {
    unlessKnown('failed');
    return;
  }

  loadPhotoAndPolicies(tckn).then((photoAndPolicies) => {
    if (isSameSession()) keepPhotoAndPolicies(photoAndPolicies);
  });
}

/** A customer is looked up once more whose record could not be loaded, or not after a change. */
export async function loadMissingCustomer() {
  const { isMissing, isOutdated, tckn } = useContact.getState();
  const isWanted = isMissing || isOutdated;
  if (!useAuth.getState().isUserLoggedIn || !isWanted || !tckn) return;
  unlessKnown('loading');
  await waitGetContact(noArea, tckn);
}

/**
 * The customer as the insurer knows him, for what goes out in his name. He is looked up once more where his
 * record has not come, or has changed since. Fails without it: he has been told why, and nothing goes out.
 */
export async function knownCustomer(): Promise<KnownPerson> {
  const before = useContact.getState();
  if (isKnown(before)) return before;
  if (before.tckn) await waitGetContact(noArea, before.tckn);
  const now = useContact.getState();
  return isKnown(now) ? now : Promise.reject();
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
  const policies = await loadPolicies(signedInTckn());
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
