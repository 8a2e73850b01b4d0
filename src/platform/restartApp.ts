import { reloadAppAsync } from 'expo';

/** Starts the app's own code anew, in builds from the store as well. */
export const restartApp = (): void => {
  reloadAppAsync();
};
