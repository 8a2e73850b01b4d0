import type { INotificationItem } from '../stores';
import { del, path, post, put } from './client';
import {
  anything,
  blankOr,
  flag,
  key,
  list,
  maybe,
  moment,
  number,
  record,
  text,
} from './client/schemas';

export interface INotificationOwner {
  /** The customer's TCKN. */
  nationalId: string;
  externalContactNumber: string;
}

export interface INotificationAnswer {
  notificationList: INotificationItem[];
  /** Something arrived that the customer has not seen. */
  newNotification: boolean;
}

/** With all that the insurer has said of it, for he gets it back whole. */
const notification = record<INotificationItem>({
  id: key,
  text,
  createdAt: moment,
  read: blankOr(number, 0),
  seen: blankOr(number, 0),
  active: blankOr(number, 0),
  externalContactNumber: text,
  classType: maybe(text),
  policyNumber: maybe(text),
  proposalNumber: maybe(text),
  proposalNo: maybe(text),
  policyCode: maybe(key),
  productType: maybe(text),
  disablePolicyRenewal: blankOr(flag),
  claimNumber: maybe(text),
  category: maybe(text),
});

export const checkNotifications = (owner: INotificationOwner) =>
  post(
    path`/notifications/checkNotifications`,
    owner,
    record<INotificationAnswer>({
      notificationList: list(notification),
      newNotification: blankOr(flag, false),
    }),
    { isQuiet: true },
  );

export const markAsRead = (notification: INotificationItem) =>
  put(path`/notifications/markAsRead`, notification, anything);

export const markAsSeen = (owner: INotificationOwner) =>
  put(path`/notifications/markAsSeen`, owner, anything);

export const removeNotification = (notification: INotificationItem) =>
  del(path`/notifications/remove`, notification, anything);

export const getAllNotifications = (request: object) =>
  post(path`/notifications/allNotifications`, request, anything);

/** Newest first. The given list itself is sorted. */
export const sortNotificationsByDate = (notifications: INotificationItem[]) =>
  notifications.sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));
