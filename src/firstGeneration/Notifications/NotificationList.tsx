import { StyleSheet } from 'react-native';
import { PagedList } from '@/components/lists/PagedList/PagedList';
import type { useNotificationsInfiniteQuery } from '@/data/notifications/notificationQueries';
import { images } from '@/design-system/images/images';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { NotificationDetailModal } from './NotificationDetailModal';
import { NotificationItem } from './NotificationItem';
import { useNotificationPress } from './useNotificationPress';

type Props = { query: ReturnType<typeof useNotificationsInfiniteQuery> };

/** The list in each tab of the inbox that has no tab for announcements. */
export function NotificationList({ query }: Props) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const { press, detail } = useNotificationPress();
  return (
    <>
      <PagedList
        // A tab that has not been opened yet shows placeholders, not the empty state: its query is
        // disabled and therefore never "loading".
        query={{ ...query, isLoading: query.isPending }}
        rows={query.data}
        getKey={({ id }) => String(id)}
        renderRow={(item) => <NotificationItem notificationData={item} onPress={press} />}
        placeholder={<Skeleton borderRadius="s" width="100%" style={styles.placeholder} />}
        empty={{ picture: images.emptyNotification, title: t('no_notifications').trim() }}
        gap={0}
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
      <NotificationDetailModal {...detail} heading={t('announcements')} />
    </>
  );
}

const styles = StyleSheet.create({
  rows: { paddingTop: 15 },
  placeholder: { height: 64, marginBottom: 8 },
});
