/*
 * Checks what sign-in and sign-out do to the stores as a whole. The first test finds the stores
 * among the exports by their shape, fills their fields with a marker, signs out and lists where
 * the marker is left. The others follow the session number and the policies through login and
 * loggedoutFlow. They share one useAuth, so the session number is compared with an earlier reading
 * rather than with a fixed start.
 */
import { deleteCopies } from '../platform/files';
import * as index from '.';
import { noArea } from './areas';
import type { AreaStore, Store } from './createStore';
import { useUser } from './placeholders/useUser';
import { useAuth } from './useAuth';
import { useChatBot } from './useChatBot';
import { noPolicy, usePolicies } from './usePolicies';

jest.mock('../platform/files');

/** One of a whole app or of an area, as the test sees it. */
interface AnyStore {
  read: () => object;
  write: (change: object) => void;
}

/**
 * Recognises a store by its methods: getState and setState for one of the whole app, in and setIn
 * for one of areas, which is then read and written in noArea. Constants and other functions give
 * an empty list and drop out of flatMap.
 */
function storeIn(value: unknown): AnyStore[] {
  if (typeof value !== 'function') return [];
  const store = value as unknown as Partial<Store<object> & AreaStore<object>>;
  if (store.getState && store.setState) return [{ read: store.getState, write: store.setState }];
  const { in: read, setIn: write } = store;
  return read && write
    ? [{ read: () => read(noArea), write: (change) => write(noArea, change) }]
    : [];
}

/**
 * Actions are left out, so that the marker does not overwrite them; logout itself is still needed
 * afterwards.
 */
const fieldsOf = (store: AnyStore) =>
  Object.entries(store.read()).filter(([, value]) => typeof value !== 'function');

test('a sign-out leaves nothing of the customer to the next one', () => {
  const others = { useChatBot, useUser };
  const all: Record<string, unknown> = { ...index, ...others };
  const stores = Object.entries(all).flatMap(([name, value]) =>
    storeIn(value).map((store) => ({ name, store })),
  );
  // One text for every field, whatever its type, so that a plain comparison finds what has
  // survived.
  const OLD = 'of the last customer';
  for (const { store } of stores) {
    store.write(Object.fromEntries(fieldsOf(store).map(([field]) => [field, OLD])));
  }
  // The marker has just replaced the number, and adding 1 to a text would only lengthen it. From
  // 7, the sign-out must lead to 8.
  useAuth.setState({ sessionNumber: 7 });
  useAuth.getState().logout();

  const left = stores.flatMap(({ name, store }) =>
    fieldsOf(store).flatMap(([field, value]) => (value === OLD ? [`${name}.${field}`] : [])),
  );
  // The complete list, in the order of the exports and their fields. A new field that survives a
  // sign-out fails the test until it is entered here. sessionNumber survives too, but holds a
  // number instead of the marker.
  expect(left).toEqual([
    'useAffinities.affinities',
    'useAuth.refreshToken',
    'useAuth.loginCredentials',
    'useCampaigns.campaigns',
    'useDevice.ipAddress',
    'useInsurance.product',
    'useInsurance.insurance',
    'usePageStore.pageName',
    'useSalesChannel.activeChannel',
    'useSalesChannel.activeAgency',
    'useSaveDeviceInfo.saveDeviceInfo',
    'useUtilStore.fromTulvarBank',
    'useUtilStore.app2appProcess',
    'useUtilStore.fromLink',
    'useUtilStore.isFromAnotherLink',
    'useUtilStore.fromPage',
  ]);
  expect(deleteCopies).toHaveBeenCalled();
  expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: false, sessionNumber: 8 });
});

// No tckn can be read from 'token', so loggedoutFlow cannot take it for the same customer and
// clears the policies as login does.
test.each(['login', 'loggedoutFlow'] as const)(
  '%s starts without the policies of whoever confirmed a code before',
  (signIn) => {
    usePolicies.getState().setActivePolicies({ PET: [noPolicy()] });
    useAuth.getState()[signIn]('token', 'refresh');

    expect(usePolicies.getState().activePolicies.PET).toEqual([]);
    expect(useAuth.getState().isUserLoggedIn).toBe(signIn === 'login');
  },
);

test('who proves for a second purchase that he is the same goes on with his first one', () => {
  // Only the middle part is read for the tckn, so any header and signature will do.
  const tokenOf = (tckn: string) => `header.${btoa(JSON.stringify({ tckn }))}.signature`;
  const proveToBe = (tckn: string) => {
    useAuth.getState().loggedoutFlow(tokenOf(tckn), 'refresh');
    return useAuth.getState().sessionNumber;
  };
  // The second proof names the same tckn and only replaces the tokens, so the number stays.
  // Another tckn begins a new session and raises it by one.
  const first = proveToBe('33333333330');
  expect(proveToBe('33333333330')).toBe(first);
  expect(proveToBe('44444444440')).toBe(first + 1);
});
