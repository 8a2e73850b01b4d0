import type { INotificationItem } from '../stores';
import { anything, del, path, post, put, recordWith } from './client';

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

export const checkNotifications = (owner: INotificationOwner) =>
  post(
    path`/notifications/checkNotifications`,
    owner,
    recordWith<INotificationAnswer>('notificationList'),
    {
      isQuiet: true,
    },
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
