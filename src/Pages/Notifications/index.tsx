import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FlatList } from 'react-native';
import { EmptyList } from '../../Components/EmptyList';
import { PageContainer } from '../../Components/PageContainer';
import { Picture } from '../../Components/Picture';
import { RefreshControl } from '../../platform/refreshControl';
import { sameSession } from '../../services/client/lateAnswers';
import {
  checkNotifications,
  markAsRead,
  markAsSeen,
  removeNotification,
  sortNotificationsByDate,
} from '../../services/notifications';
import { type INotificationItem, useContact, useNotifications } from '../../stores';
import { handleNotificationAction } from './handleNotificationAction';
import { NotificationRow } from './NotificationRow';

/** What the insurer has told the customer, the newest first. */
export default function Notifications() {
  const { externalContactNumber } = useContact();
  const [atOpening] = useState(activeNotifications);
  const [list, setList] = useState(atOpening);
  const [isRefreshing, setIsRefreshing] = useState(false);
  const [openRow, setOpenRow] = useState<INotificationItem['id']>();

  useFocusEffect(
    useCallback(() => {
      if (atOpening.some(({ seen }) => seen !== 1)) ignoreFailure(markAsSeen(owner()));
    }, [atOpening]),
  );

  const reload = async () => {
    const isSameSession = sameSession();
    const { notificationList } = await checkNotifications(owner());
    if (!isSameSession()) return;
    useNotifications.getState().setNotifications(notificationList);
    setList(notificationList);
  };

  const refreshNotificationList = async () => {
    setIsRefreshing(true);
    await ignoreFailure(reload());
    setIsRefreshing(false);
  };

  const open = (notification: INotificationItem) => {
    if (notification.read === 0) ignoreFailure(markAsRead(notification).then(reload));
    handleNotificationAction(notification);
  };

  const deleteNotification = (notification: INotificationItem) => {
    ignoreFailure(removeNotification(notification));
    setList((current) => current.filter(({ id }) => id !== notification.id));
  };

  const rows = sortNotificationsByDate(
    list.filter((notification) => notification.externalContactNumber === externalContactNumber),
  );
  if (rows.length === 0) {
    return (
      <PageContainer edges={['bottom']}>
        <EmptyList
          picture={<Picture group="notifications" name="none" />}
          text="Bildiriminiz bulunmamaktadır."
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

function owner() {
  const { tckn, externalContactNumber } = useContact.getState();
  return { nationalId: tckn, externalContactNumber };
}

/** The customer has heard of it, where he needs to. */
const ignoreFailure = (call: Promise<unknown>) => call.catch(() => {});
