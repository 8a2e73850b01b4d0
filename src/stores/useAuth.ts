import { deleteCopies } from '../platform/files';
import { createStore, forgetCustomer } from './createStore';
import { REFRESH_TOKEN_KEY, storage, TOKEN_KEY } from './storage';
import { useContact } from './useContact';
import { usePolicies } from './usePolicies';

export interface LoginCredentials {
  tckn: string;
  phoneNumber: string;
}

interface Session {
  isUserLoggedIn: boolean;
  /** The bearer token of back-end calls. */
  authToken: string;
  refreshToken: string;
  /** The insurer's number of whoever the tokens are for, where it came before his record. */
  externalContactNumber: string;
  /** What was last typed for a sign-in; a new code is asked for with it. */
  loginCredentials: LoginCredentials;
  /** Another one after each sign-in and sign-out. Renewed tokens continue the same session. */
  sessionNumber: number;
}

/**
 * Whom a token names; nothing when it cannot be read. Nothing checks it here: the back-end does, at
 * each call.
 */
export function tcknOf(token: string): string | undefined {
  try {
    const [, payload = ''] = token.split('.');
    const { tckn } = JSON.parse(atob(payload.replaceAll('-', '+').replaceAll('_', '/')));
    return String(tckn ?? '');
  } catch {
    return undefined;
  }
}

export const useAuth = createStore(
  {
    name: 'useAuth',
    belongsTo: 'customer',
    // Who signs in again need not type everything anew. Sessions go on being counted.
    outlivesCustomer: ['refreshToken', 'loginCredentials', 'sessionNumber'],
  },
  (): Session => ({
    isUserLoggedIn: false,
    authToken: '',
    refreshToken: '',
    externalContactNumber: '',
    loginCredentials: { tckn: '', phoneNumber: '' },
    sessionNumber: 0,
  }),
  ({ get, set }) => {
    const changeSession = (session: Partial<Session>) =>
      set({ ...session, sessionNumber: get().sessionNumber + 1 });

    return {
      login: (authToken: string, refreshToken: string, externalContactNumber = '') => {
        usePolicies.getState().clearPolicyStore();
        changeSession({ isUserLoggedIn: true, authToken, refreshToken, externalContactNumber });
        const tckn = tcknOf(authToken);
        if (tckn) useContact.getState().setOnlyTckn(tckn);
      },

      /** The code was right, but the customer's identity is not verified yet. */
      loggedoutFlow: (authToken: string, refreshToken: string, externalContactNumber = '') => {
        const tckn = tcknOf(authToken);
        if (tckn && tckn === tcknOf(get().authToken)) {
          // He has proven for another purchase that he is the same. A new session would have the first
          // one begin again.
          set({ authToken, refreshToken });
          return;
        }
        usePolicies.getState().clearPolicyStore();
        changeSession({ isUserLoggedIn: false, authToken, refreshToken, externalContactNumber });
      },

      setLoginCredentials: (tckn: string, phoneNumber: string) =>
        set({ loginCredentials: { tckn, phoneNumber } }),

      /** Leaves nothing behind, here or on the device, of the customer who signs out. */
      logout: () => {
        storage.delete(TOKEN_KEY);
        storage.delete(REFRESH_TOKEN_KEY);
        forgetCustomer();
        deleteCopies();
        changeSession({});
      },
    };
  },
);
