import { createStore } from './createStore';
import { REFRESH_TOKEN_KEY, storage, TOKEN_KEY } from './storage';
import { useAgency } from './useAgency';
import { useBrandCampaingLegalCheckbox } from './useBrandCampaingLegalCheckbox';
import { useChatBot } from './useChatBot';
import { useContact } from './useContact';
import { useDaskStore } from './useDaskStore';
import { useDataApproval } from './useDataApproval';
import { useHousingAndDaskStore } from './useHousingAndDaskStore';
import { useNotifications } from './useNotifications';
import { usePayment } from './usePayment';
import { usePolicies } from './usePolicies';
import { useProposal } from './useProposal';
import { useTarvoCascoKmNotifications } from './useTarvoCascoKmNotifications';
import { useTempCascoStore } from './useTempCascoStore';
import { useTempGreenCardStore } from './useTempGreenCardStore';
import { useTempPetStore } from './useTempPetStore';
import { useTempPhoneStore } from './useTempPhoneStore';
import { useTempSerdoStore } from './useTempSerdoStore';
import { useTempTrafficStore } from './useTempTrafficStore';
import { useTempTravelStore } from './useTempTravelStore';
import { useUserBadgeStore } from './useUserBadgeStore';

export interface LoginCredentials {
  tckn: string;
  phoneNumber: string;
}

interface Session {
  isUserLoggedIn: boolean;
  /** The bearer token of back-end calls. */
  authToken: string;
  refreshToken: string;
  /** What was last typed for a sign-in; a new code is asked for with it. */
  loginCredentials: LoginCredentials;
  /** Another one after each sign-in and sign-out. Renewed tokens continue the same session. */
  sessionNumber: number;
}

export const useAuth = createStore(
  'useAuth',
  (): Session => ({
    isUserLoggedIn: false,
    authToken: '',
    refreshToken: '',
    loginCredentials: { tckn: '', phoneNumber: '' },
    sessionNumber: 0,
  }),
  ({ get, set }) => {
    const changeSession = (session: Partial<Session>) =>
      set({ ...session, sessionNumber: get().sessionNumber + 1 });

    return {
      login: (authToken: string, refreshToken: string) => {
        usePolicies.getState().clearPolicyStore();
        changeSession({ isUserLoggedIn: true, authToken, refreshToken });
      },

      /** The code was right, but the customer's identity is not verified yet. */
      loggedoutFlow: (authToken: string, refreshToken: string) => {
        usePolicies.getState().clearPolicyStore();
        changeSession({ isUserLoggedIn: false, authToken, refreshToken });
      },

      setLoginCredentials: (tckn: string, phoneNumber: string) =>
        set({ loginCredentials: { tckn, phoneNumber } }),

      logout: () => {
        forgetCustomer();
        changeSession({ isUserLoggedIn: false, authToken: '' });
      },
    };
  },
);

/** Leaves nothing behind, here or on the device, of the customer who signs out. */
function forgetCustomer() {
  storage.delete(TOKEN_KEY);
  storage.delete(REFRESH_TOKEN_KEY);
  useTempGreenCardStore.getState().clearGreenCardObject();
  useTempSerdoStore.getState().clearSerdoObject();
  useTempPetStore.getState().clearPetObject();
  useTempTrafficStore.getState().clearTrafficObject();
  useTempCascoStore.getState().clearCascoObject();
  useTempPhoneStore.getState().clearPhoneObject();
  useTempTravelStore.getState().clearTravelObject();
  useDaskStore.getState().clearDask();
  useHousingAndDaskStore.getState().clearHousingDask();
  useBrandCampaingLegalCheckbox.getState().clearDrawCampaign();
  usePolicies.getState().clearPolicyStore();
  useNotifications.getState().setNotifications([]);
  useContact.getState().clearContactStore();
  useContact.getState().setCampaignList([]);
  useAgency.getState().clearAgencyStore();
  useTarvoCascoKmNotifications.getState().clearTarvoCascoStore();
  useChatBot.getState().setMessages([]);
  useChatBot.getState().setSelectedMessageIdList([]);
  useDataApproval.getState().clearApprovals();
  useUserBadgeStore.getState().clearUserBadge();
  useProposal.getState().resetProposal();
  usePayment.getState().clearPiggyBank();
}
