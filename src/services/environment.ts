import { settings } from '../settings';
import { storage } from '../stores';

export const ENVIRONMENT_KEY = 'env';

export interface EnvironmentRecord {
  API: string;
  ONESIGNAL_APP_ID: string;
}

const { api, push } = settings;

const environments: Record<string, EnvironmentRecord> = {
  uat: { API: api.uat, ONESIGNAL_APP_ID: push.others },
  prod: { API: api.prod, ONESIGNAL_APP_ID: push.prod },
  dev: { API: api.dev, ONESIGNAL_APP_ID: push.others },
  prep: { API: api.prep, ONESIGNAL_APP_ID: push.others },
  // Stored names are lower-cased by Turkish rules, which turn "INT" into this.
  ınt: { API: api.int, ONESIGNAL_APP_ID: push.others },
  local: { API: api.local, ONESIGNAL_APP_ID: push.others },
  devocp: { API: api.devocp, ONESIGNAL_APP_ID: push.others },
};

export const BUILD_ENVIRONMENT = settings.buildEnvironment;

function storedEnvironment(): string | undefined {
  if (BUILD_ENVIRONMENT === 'prod') return undefined;
  const stored = storage.getString(ENVIRONMENT_KEY);
  if (stored) return stored;
  storage.set(ENVIRONMENT_KEY, 'dev');
  return 'dev';
}

/** The environment that a tester chose on this device; nothing in a production build. */
export const envFromStorage = storedEnvironment();

/** Where this run of the app finds its services. Another choice takes effect at the next start. */
export const environmentConfig = recordOf(envFromStorage ?? 'prod');

export const getBaseUrl = () => environmentConfig.API;

function recordOf(name: string): EnvironmentRecord {
  const record = environments[name] ?? environments.dev;
  if (!record) throw new Error(`No environment ${name}`);
  return record;
}
