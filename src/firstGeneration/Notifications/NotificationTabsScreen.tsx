/*
 * Shows the inbox as a bar of tabs over a stack of lists and owns the state they share: the
 * current tab, the tabs opened so far, the dismissed banners and the settings sheet. Both a press
 * on the bar and new route params change the current tab. A tab that becomes current for the first
 * time is added to opened, which mounts its list and so starts its query. Tabs are identified by
 * their position in NOTIFICATION_TABS throughout.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { QueryKeys } from '@/core/query/QueryKeys';
import { getPath } from '@/core/telemetry/getPath';
import { useMarkAllNotificationsRead } from '@/data/notifications/notificationQueries';
import { useUnreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { direction } from '@/platform/direction';
import { outOfSight } from '@/platform/outOfSight';
import { InboxHeader } from '../widgets/InboxHeader/InboxHeader';
import { PushSettingsModal } from '../widgets/PushSettingsModal/PushSettingsModal';
import { TabsBar } from '../widgets/TopTabs/TabsBar';
import { NotificationTabList } from './NotificationTabList';
import { NOTIFICATION_TABS } from './notificationTabs';

/**
 * The values are positions in NOTIFICATION_TABS. For example, requests opens position 1, and a
 * missing or unlisted category_type opens position 0.
 */
const OPENINGS: Partial<Record<string, number>> = { requests: 1, admin_announcement: 2, events: 2 };

const SETTINGS = [
  ['requests_and_tasks', 'label.requests_and_tasks'],
  ['updates', 'label.celebrations'],
] as const;

/** The inbox with a tab for announcements. */
export default function NotificationTabsScreen({ route }: ScreenProps<'NotificationScreenV2'>) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  usePageView(
    'NotificationScreen',
    getPath.NotificationScreen,
    useCurrentUser((user) => user?.id) ?? 0,
  );

  // Computed on every render but applied only at mount and when the params change, so it does not
  // undo a tab the user has picked since.
  const wished = OPENINGS[route.params?.category_type ?? ''] ?? 0;
  const [tab, setTab] = useState(wished);
  // The params that were last acted on. They are compared by identity, so a new params object
  // switches the tab even when its category_type is the same as before.
  const [opening, setOpening] = useState(route.params);
  // A pressed push message may find the screen open already. It then switches to its own tab.
  if (opening !== route.params) {
    // React renders again at once after these calls, before anything is shown. Storing the params
    // is what ends the repetition: without it the condition would hold on every pass.
    setOpening(route.params);
    setTab(wished);
  }
  // Tabs that were opened stay mounted and keep their scroll position and loaded pages.
  const [opened, setOpened] = useState<readonly number[]>([tab]);
  // With opened [0] and a switch to tab 1, this pass stores [0, 1] and the next one finds 1 and
  // stops. The check also keeps duplicates out.
  if (!opened.includes(tab)) setOpened([...opened, tab]);
  const [showSettings, setShowSettings] = useState(false);
  // Positions of the tabs whose banner was closed. Each tab is dismissed separately, and the
  // choice lasts until this screen unmounts.
  const [dismissed, setDismissed] = useState<readonly number[]>([]);

  const { data: unread } = useUnreadNotificationsQuery();
  // After a failure the unread state is fetched again, so that the header shows what the server
  // holds.
  const { mutate: markAll, isBusy } = useMarkAllNotificationsRead({
    onError: (failure) => {
      toastFailure(failure);
      void queryClient.invalidateQueries({ queryKey: QueryKeys.notifications.unread });
    },
  });
  const openSettings = () => setShowSettings(true);
  return (
    <View style={styles.screen}>
      <InboxHeader
        title={t('label.notifications')}
        hasUnread={unread?.data?.unread === true}
        isMarking={isBusy}
        onMarkAll={() => void markAll()}
        onPressSettingsIcon={openSettings}
      />
      <View style={styles.tabs}>
        <TabsBar
          tabs={NOTIFICATION_TABS.map(({ title }, key) => ({ key, title }))}
          activeIndex={tab}
          onTabPress={setTab}
          scrollable={!direction.isRTL}
        />
      </View>
      <View style={styles.lists}>
        {NOTIFICATION_TABS.map((item, place) =>
          opened.includes(place) ? (
            <View key={item.segment} style={[styles.list, place !== tab && outOfSight]}>
              <NotificationTabList
                {...item}
                isBannerDismissed={dismissed.includes(place)}
                onDismissBanner={() => setDismissed([...dismissed, place])}
                onPressSettingIcon={openSettings}
              />
            </View>
          ) : null,
        )}
      </View>
      <PushSettingsModal
        isVisible={showSettings}
        onClose={() => setShowSettings(false)}
        title="label.notifications"
        subtitle="description.turn_notifications_on_or_off_as_required"
        options={SETTINGS}
      />
    </View>
  );
}

/**
 * The lists lie on top of one another in the same area, so the ones that are not current need the
 * outOfSight style.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.BackgroundV2 },
  tabs: { backgroundColor: appColors.WHITE },
  lists: { flex: 1, overflow: 'hidden' },
  list: StyleSheet.absoluteFill,
});
