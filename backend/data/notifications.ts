import type { INotificationItem } from '../../src/stores/useNotifications.ts';
import type { Customer } from './customers.ts';

type Notification = Omit<INotificationItem, 'asItCame'>;

/** What a kind of notification adds to its text. */
type Details = Partial<Omit<Notification, 'id' | 'externalContactNumber'>> &
  Pick<Notification, 'text' | 'classType' | 'createdAt'>;

const notifications: Notification[] = [];

/** Tells a customer something. He finds it in the app's notification centre. */
export function notify({ record }: Customer, details: Details) {
  notifications.push({
    id: notifications.length + 1,
    externalContactNumber: record.externalContactNumber,
    read: 0,
    seen: 0,
    active: 1,
    ...details,
  });
}

export const notificationsOf = ({ record }: Customer) =>
  notifications.filter(
    ({ active, externalContactNumber }) =>
      active === 1 && externalContactNumber === record.externalContactNumber,
  );

export const notificationOf = (owner: Customer, id: Notification['id']) =>
  notificationsOf(owner).find((notification) => String(notification.id) === String(id));
