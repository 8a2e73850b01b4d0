/*
 * Shows the customer's notifications, loading them unless the store already has active ones, and
 * lets him refresh, open and delete them. The rows are worked out at each render from the latest
 * answer, less those of other contacts and those deleted here. Unseen notifications are reported
 * as seen while the page has focus, and an unread one as read when it is opened. A loaded list
 * also goes back into the store for other users of it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FlatList } from 'react-native';
import { MissingRecord } from '../../Components/MissingRecord';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { ReadingNotice } from '../../Components/ReadingNotice';
import { useOwnPage } from '../../Components/useOwnPage';
import { useReading } from '../../Components/useReading';
import { RefreshControl } from '../../platform/refreshControl';
import { sameSession } from '../../services/client/lateAnswers';
import {
  checkNotifications,
  markAsRead,
  markAsSeen,
  removeNotification,
  sortNotificationsByDate,
} from '../../services/notifications';
import { hasRecord, type INotificationItem, useContact, useNotifications } from '../../stores';
import { useArea } from '../../stores/areas';
import { handleNotificationAction } from './handleNotificationAction';
import { NotificationRow } from './NotificationRow';

/** What the insurer has told the customer, the newest first. */
export default function Notifications() {
  const { isOwn } = useOwnPage(undefined);
  const isKnown = hasRecord(useContact());
  // Nothing is drawn until the page counts as the customer's own; without a record there is no
  // contact number to load by.
  return isOwn && (isKnown ? <NotificationList /> : <MissingRecord />);
}

function NotificationList() {
  const area = useArea();
  const { externalContactNumber } = useContact();
  // The function itself is passed, so the store is read at the first render only and later changes
  // to it do not alter the starting list.
  const [atOpening] = useState(activeNotifications);
  const reading = useReading(
    readNotifications,
    externalContactNumber,
    // The home screen has loaded them already, if it could.
    atOpening.length > 0 ? atOpening : undefined,
  );
  // Holds ids instead of changing the answer, so undoing a deletion only means taking the id out
  // again.
  const [deleted, setDeleted] = useState<INotificationItem['id'][]>([]);
  // Set only by pulling the list down; the reload after marking as read shows no spinner.
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [openRow, setOpenRow] = useState<INotificationItem['id']>();

  // False as long as there is no answer. A notification without the field counts as unseen.
  const isAnyNew = reading.answer?.some(({ seen }) => seen !== 1) ?? false;
  useFocusEffect(
    useCallback(() => {
      // The callback changes only with isAnyNew, so other renders do not send the mark again;
      // coming back to the page does, if something is still unseen.
      if (isAnyNew) ignoreFailure(markAsSeen(owner()));
    }, [isAnyNew]),
  );

  const refreshNotificationList = async () => {
    setIsRefreshing(true);
    await reading.again();
    setIsRefreshing(false);
  };

  const open = (notification: INotificationItem) => {
    // The list is loaded again only after the mark has arrived, since an earlier answer could
    // still call it unread. The opening below does not wait for either.
    if (notification.read === 0) ignoreFailure(markAsRead(notification).then(reading.again));
    handleNotificationAction(area, notification);
  };

  const deleteNotification = (notification: INotificationItem) => {
    // Builds on the current ids, so two deletions in quick succession do not overwrite each other.
    setDeleted((ids) => [...ids, notification.id]);
    // It leaves at once, and comes back if the insurer has kept it.
    removeNotification(notification).catch(() =>
      setDeleted((ids) => ids.filter((id) => id !== notification.id)),
    );
  };

  const rows = sortNotificationsByDate(
    (reading.answer ?? []).filter(
      (notification) =>
        notification.externalContactNumber === externalContactNumber &&
        !deleted.includes(notification.id),
    ),
  );
  // Also true while loading or after a failure, which is why the notice gets the whole reading and
  // not just the text for an empty list.
  if (rows.length === 0) {
    return (
      <PageContainer edges={['bottom']}>
        <ReadingNotice
          of={reading}
          nothing="Bildiriminiz bulunmamaktadır."
          picture={<Picture group="notifications" name="none" />}
        />
      </PageContainer>
    );
  }
  return (
    <PageContainer noHorizontalPadding edges={['bottom']}>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        refreshControl={
          <RefreshControl refreshing={isRefreshing} onRefresh={refreshNotificationList} />
        }
        extraData={openRow}
        renderItem={({ item, index }) => (
          <NotificationRow
            notification={item}
            position={index}
            onPress={() => open(item)}
            onDelete={() => deleteNotification(item)}
            isOpen={item.id === openRow}
            onMoved={(isOpen) =>
              setOpenRow((current) => {
                if (isOpen) return item.id;
                // When row B opens while A is open, A may report its closing after B has been
                // noted. A then no longer is the current one, and B stays open.
                return current === item.id ? undefined : current;
              })
            }
          />
        )}
      />
    </PageContainer>
  );
}

const activeNotifications = () =>
  useNotifications.getState().notificationList.filter(({ active }) => active === 1);

async function readNotifications() {
  // Taken before the request, so that it stands for the session which asked.
  const isSameSession = sameSession();
  const { notificationList } = await checkNotifications(owner());
  // An answer that arrives after the session has changed must not fill the next customer's store.
  if (isSameSession()) useNotifications.getState().setNotifications(notificationList);
  return notificationList;
}

/**
 * Reads the store at the time of the call, not of the last render.
 */
function owner() {
  const { tckn, externalContactNumber } = useContact.getState();
  return { nationalId: tckn, externalContactNumber };
}

/** The customer has heard of it, where he needs to. */
const ignoreFailure = (call: Promise<unknown>) => call.catch(() => {});
