/*
 * Answers a signed-in customer's notifications and notes what the app did with them. Each handler
 * works on the customer that `signedIn` leaves in `c.var.customer`, not on the one named in the
 * body. Changes are made directly on the found objects, so a later list call shows them.
 */
import { Hono } from 'hono';
import type { INotificationOwner } from '../src/services/notifications.ts';
import { notificationOf, notificationsOf } from './data/notifications.ts';
import { filledText, id, json, tckn } from './request.ts';
import { signedIn } from './session.ts';

const owner = json<INotificationOwner>({ nationalId: tckn, externalContactNumber: filledText });

/** A notification comes back with the ids that it went out with. */
const notification = json({ id, externalContactNumber: id });

export const notifications = new Hono()
  .post('/checkNotifications', signedIn, owner, (c) => {
    const notificationList = notificationsOf(c.var.customer);
    // One entry with `seen` at 0 is enough; an empty list gives false.
    const newNotification = notificationList.some(({ seen }) => seen === 0);
    return c.json({ notificationList, newNotification });
  })

  .post('/allNotifications', signedIn, (c) => c.json(notificationsOf(c.var.customer)))

  .put('/markAsRead', signedIn, notification, (c) => {
    const found = notificationOf(c.var.customer, c.req.valid('json').id);
    if (found) found.read = 1;
    return c.json({});
  })

  .put('/markAsSeen', signedIn, owner, (c) => {
    for (const found of notificationsOf(c.var.customer)) found.seen = 1;
    return c.json({});
  })

  .delete('/remove', signedIn, notification, (c) => {
    // Removing sets `active` to 0 instead of deleting here, and an id that is not found still gets
    // the empty answer.
    const found = notificationOf(c.var.customer, c.req.valid('json').id);
    if (found) found.active = 0;
    return c.json({});
  });
