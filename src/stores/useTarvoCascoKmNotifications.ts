import { createStore } from './createStore';

/** A usage-based casco policy whose mileage is due to be reported. */
export interface IKmNotificationEntry {
  policyNumber: string;
  renewalNumber: string;
  licencePlateCityCode?: string;
  licencePlate?: string;
  /** City code and plate in one, empty for a policy without a city code. */
  plate: string;
}

export const useTarvoCascoKmNotifications = createStore(
  { name: 'useTarvoCascoKmNotifications', belongsTo: 'customer' },
  (): { tarvoCascoKmNotifications: IKmNotificationEntry[] } => ({ tarvoCascoKmNotifications: [] }),
  ({ reset }) => ({
    clearTarvoCascoStore: () => reset(),
  }),
);
