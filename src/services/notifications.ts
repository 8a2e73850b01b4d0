/*
 * Exchanges a customer's notifications with the backend and sorts them by date. Checking and
 * marking as seen go by the owner, while marking as read and removing go by a single item and send
 * back its `asItCame`.
 */
import { newestFirst } from '../dayjs';
import type { INotificationItem } from '../stores';
import { del, path, post, put } from './client';
import {
  anything,
  flag,
  key,
  list,
  maybe,
  moment,
  number,
  record,
  returnable,
  text,
} from './client/schemas';

export interface INotificationOwner {
  /** The customer's TCKN. */
  nationalId: string;
  externalContactNumber: string;
}

interface INotificationAnswer {
  notificationList: INotificationItem[];
  /** Something arrived that the customer has not seen. */
  newNotification: boolean;
}

/**
 * An entry needs its `id`, `text` and `externalContactNumber`. Without `read`, `seen` or `active`
 * it gets 0, and without a date an empty text, which is what the sort then compares.
 */
const notification = returnable<INotificationItem>({
  id: key,
  text,
  createdAt: maybe(moment, ''),
  read: maybe(number, 0),
  seen: maybe(number, 0),
  active: maybe(number, 0),
  externalContactNumber: text,
  classType: maybe(text),
  policyNumber: maybe(text),
  proposalNumber: maybe(text),
  proposalNo: maybe(text),
  policyCode: maybe(key),
  productType: maybe(text),
  disablePolicyRenewal: maybe(flag),
  claimNumber: maybe(text),
  category: maybe(text),
});

export const checkNotifications = (owner: INotificationOwner) =>
  post(
    path`/notifications/checkNotifications`,
    owner,
    record<INotificationAnswer>({
      notificationList: list(notification),
      newNotification: maybe(flag, false),
    }),
    { isQuiet: true },
  );

/**
 * The item itself would carry the defaults filled in above, so `asItCame` is sent in its place.
 */
export const markAsRead = ({ asItCame }: INotificationItem) =>
  put(path`/notifications/markAsRead`, asItCame, anything);

export const markAsSeen = (owner: INotificationOwner) =>
  put(path`/notifications/markAsSeen`, owner, anything);

export const removeNotification = ({ asItCame }: INotificationItem) =>
  del(path`/notifications/remove`, asItCame, anything);

/**
 * Its answer does not pass through the `notification` schema, unlike that of `checkNotifications`.
 */
export const getAllNotifications = (request: object) =>
  post(path`/notifications/allNotifications`, request, anything);

/** Newest first. The given list itself is sorted. */
export const sortNotificationsByDate = (notifications: INotificationItem[]) =>
  notifications.sort((a, b) => newestFirst(a.createdAt, b.createdAt));
