/*
 * Loads the notifications of one segment and shows them grouped by day, with an optional banner on
 * top and a detail sheet beside the list. A press on a row goes to useNotificationPress, which
 * either navigates to the target or fills the props of the sheet. Whether the banner was dismissed
 * is owned by the parent, while this component works out from the preferences whether it is needed
 * at all.
 */
import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getNotificationType } from '@/data/notifications/notificationCategories';
import { useNotificationPreferences } from '@/data/notifications/notificationPreferences';
import { useNotificationsInfiniteQuery } from '@/data/notifications/notificationQueries';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { DayList } from '../widgets/DayList/DayList';
import { DisabledNotificationBanner } from './DisabledNotificationBanner';
import { NotificationDetailModal } from './NotificationDetailModal';
import { NotificationTabsItem } from './NotificationTabsItem';
import type { NotificationTab } from './notificationTabs';
import { useNotificationPress } from './useNotificationPress';

/**
 * The fields of NotificationTab are spread in by the screen. The three below link this list to
 * state that the screen holds.
 */
type Props = NotificationTab & {
  isBannerDismissed: boolean;
  onDismissBanner: () => void;
  onPressSettingIcon: () => void;
};

/** The list in one tab of the inbox. */
export function NotificationTabList({
  segment,
  tabType,
  options,
  emptyPicture,
  isBannerDismissed,
  onDismissBanner,
  onPressSettingIcon,
}: Props) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { paddingBottom } = useSafeAreaStyles();
  // There is no enabled flag here: mounting the component is what starts the loading, so the
  // parent must mount it only once its tab is wanted.
  const query = useNotificationsInfiniteQuery(segment, { inbox: 'tabs' });
  const { data: preferences } = useNotificationPreferences();
  // Stays undefined until the preferences have arrived, so the banner does not flash up during
  // loading. For the options requests_and_tasks and updates, one setting that is on makes this
  // false. An empty options list would make it true.
  const isSilent = preferences && options.every((option) => !preferences[option]);
  // One handler serves all rows, so the list needs only a single detail sheet.
  const { press, detail } = useNotificationPress();
  return (
    <>
      <DayList
        query={query}
        rows={query.data}
        getKey={({ id }) => String(id)}
        getDate={({ created_at }) => created_at}
        renderRow={(item) => (
          <NotificationTabsItem
            notificationData={item}
            tabType={tabType ?? getNotificationType(item.category)}
            onPress={press}
          />
        )}
        placeholder={<Skeleton borderRadius="s" width="100%" style={styles.placeholder} />}
        empty={{
          picture: emptyPicture,
          title: t('empty_state.no_notifications_yet'),
          description: t('description.no_notifications_yet'),
        }}
        header={
          isSilent && !isBannerDismissed ? (
            <DisabledNotificationBanner
              onOpenSettings={onPressSettingIcon}
              onDismiss={onDismissBanner}
            />
          ) : undefined
        }
        gap={12}
        onRefresh={() =>
          queryClient.invalidateQueries({ queryKey: QueryKeys.notifications.unread })
        }
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
      <NotificationDetailModal {...detail} />
    </>
  );
}

/**
 * The side padding is set on the content of the list, so it applies to the banner and the rows
 * alike.
 */
const styles = StyleSheet.create({
  rows: { paddingTop: 16, paddingHorizontal: 16 },
  placeholder: { height: 60 },
});
