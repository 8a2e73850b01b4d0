import { settings } from '../../settings';
import { storage } from '../../stores';

export const ENVIRONMENT_KEY = 'env';

interface EnvironmentRecord {
  API: string;
  ONESIGNAL_APP_ID: string;
}

const { api, push } = settings;

const environments = {
  uat: { API: api.uat, ONESIGNAL_APP_ID: push.others },
  prod: { API: api.prod, ONESIGNAL_APP_ID: push.prod },
  dev: { API: api.dev, ONESIGNAL_APP_ID: push.others },
  prep: { API: api.prep, ONESIGNAL_APP_ID: push.others },
  // Stored names are lower-cased by Turkish rules, which turn "INT" into this.
  ınt: { API: api.int, ONESIGNAL_APP_ID: push.others },
  local: { API: api.local, ONESIGNAL_APP_ID: push.others },
  devocp: { API: api.devocp, ONESIGNAL_APP_ID: push.others },
} satisfies Record<string, EnvironmentRecord>;

type EnvironmentName = keyof typeof environments;

const isKnown = (name: string): name is EnvironmentName => Object.hasOwn(environments, name);

export const BUILD_ENVIRONMENT = settings.buildEnvironment;

function storedEnvironment(): EnvironmentName | undefined {
  if (BUILD_ENVIRONMENT === 'prod') return undefined;
  const stored = storage.getString(ENVIRONMENT_KEY);
  if (stored) return isKnown(stored) ? stored : 'dev';
  storage.set(ENVIRONMENT_KEY, 'dev');
  return 'dev';
}

/** The environment that a tester chose on this device; nothing in a production build. */
export const envFromStorage = storedEnvironment();

/** Where this run of the app finds its services. */
export const environmentConfig: EnvironmentRecord = environments[envFromStorage ?? 'prod'];

/** What testers can choose from: never the customers' own. */
export const testEnvironments = [
  'dev',
  'uat',
  'prep',
  'ınt',
  'local',
  'devocp',
] satisfies EnvironmentName[];

/** Takes effect at the next start. */
export const chooseEnvironment = (name: (typeof testEnvironments)[number]) =>
  storage.set(ENVIRONMENT_KEY, name);

export const getBaseUrl = () => environmentConfig.API;
