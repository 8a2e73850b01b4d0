import { openStorage } from '../platform/storage';

export const TOKEN_KEY = 'plksToken';
export const REFRESH_TOKEN_KEY = 'plksRefreshToken';
/** True once the customer has seen the onboarding, or skipped it. */
export const ONBOARDING_KEY = 'hasSeenOnboarding';
/** Followed by the TCKN of the customer who has marked the proposals. */
export const MARKED_PROPOSALS_KEY = 'selectedProposals';
/** Orders that customers have taken to their banks. */
export const BANK_ORDERS_KEY = 'bankOrders';

/** The few values that outlive the app's process. */
export const storage = openStorage({
  id: 'poliksa',
  secretKeys: [TOKEN_KEY, REFRESH_TOKEN_KEY, BANK_ORDERS_KEY],
  personalKey: MARKED_PROPOSALS_KEY,
});
