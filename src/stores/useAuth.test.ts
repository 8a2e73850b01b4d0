import { deleteCopies } from '../platform/files';
import * as index from '.';
import { useUser } from './placeholders/useUser';
import { useAuth } from './useAuth';
import { useChatBot } from './useChatBot';
import { usePolicies } from './usePolicies';

jest.mock('../platform/files');

const { selectedPolicy } = usePolicies.getState();

type AnyStore = { getState(): object; setState(change: object): void };

const isStore = (value: unknown): value is AnyStore =>
  typeof value === 'function' && 'getState' in value;

const fieldsOf = (store: AnyStore) =>
  Object.entries(store.getState()).filter(([, value]) => typeof value !== 'function');

test('a sign-out leaves nothing of the customer to the next one', () => {
  const others = { useChatBot, useUser };
  const all: Record<string, unknown> = { ...index, ...others };
  const stores = Object.entries(all).flatMap(([name, value]) =>
    isStore(value) ? [{ name, store: value }] : [],
  );
  const OLD = 'of the last customer';
  for (const { store } of stores) {
    store.setState(Object.fromEntries(fieldsOf(store).map(([field]) => [field, OLD])));
  }
  useAuth.setState({ sessionNumber: 7 });
  useAuth.getState().logout();

  const left = stores.flatMap(({ name, store }) =>
    fieldsOf(store).flatMap(([field, value]) => (value === OLD ? [`${name}.${field}`] : [])),
  );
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
    'useUtilStore.fromLink',
    'useUtilStore.isFromAnotherLink',
    'useUtilStore.fromPage',
  ]);
  expect(deleteCopies).toHaveBeenCalled();
  expect(useAuth.getState()).toMatchObject({ isUserLoggedIn: false, sessionNumber: 8 });
});

test.each(['login', 'loggedoutFlow'] as const)(
  '%s starts without the policies of whoever confirmed a code before',
  (signIn) => {
    usePolicies.getState().setActivePolicies({ PET: [selectedPolicy] });
    useAuth.getState()[signIn]('token', 'refresh');

    expect(usePolicies.getState().activePolicies.PET).toEqual([]);
    expect(useAuth.getState().isUserLoggedIn).toBe(signIn === 'login');
  },
);
