import { openStorage } from '../platform/storage';

export const TOKEN_KEY = 'plksToken';
export const REFRESH_TOKEN_KEY = 'plksRefreshToken';
/** True once the customer has seen the onboarding, or skipped it. */
export const ONBOARDING_KEY = 'hasSeenOnboarding';

/** The few values that outlive the app's process. */
export const storage = openStorage({ id: 'poliksa', secretKeys: [TOKEN_KEY, REFRESH_TOKEN_KEY] });
