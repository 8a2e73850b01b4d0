import { createStore } from './createStore';

export interface INotificationItem {
  id: number | string;
  text: string;
  createdAt: string;
  read: number;
  seen: number;
  active: number;
  externalContactNumber: string;
  /** "DEBT", "PROPOSAL", "RENEWAL", "MISSING_DOC" or another: decides which of the rest is sent. */
  classType?: string;
  policyNumber?: string;
  proposalNumber?: string;
  proposalNo?: string;
  policyCode?: number | string;
  productType?: string;
  disablePolicyRenewal?: boolean;
  claimNumber?: string;
  category?: string;
  /** The insurer gets it back like this. */
  asItCame: object;
}

interface Notifications {
  notificationList: INotificationItem[];
  /** The back-end reported one that the customer has not seen: the header's bell shows a dot. */
  isNewNotification: boolean;
}

export const useNotifications = createStore(
  { name: 'useNotifications', belongsTo: 'customer' },
  (): Notifications => ({ notificationList: [], isNewNotification: false }),
  ({ set }) => ({
    setNotifications: (notificationList: INotificationItem[]) => set({ notificationList }),
  }),
);
