/*
 * Shows three notification lists in tabs and loads each list only while its tab is the active one.
 * TopTabs reports a tab through activeTab. The first report of a tab enables its query, and a
 * report of the tab that is already active fetches its list again behind a loading modal. The
 * positions in OPENINGS, in lists and in the tab titles must stay in step, because one index is
 * used for all three.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { getPath } from '@/core/telemetry/getPath';
import { useNotificationsInfiniteQuery } from '@/data/notifications/notificationQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { gearSix } from '@/design-system/images/glyphs/things';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { PushSettingsModal } from '../widgets/PushSettingsModal/PushSettingsModal';
import { TopTabs } from '../widgets/TopTabs/TopTabs';
import { NotificationList } from './NotificationList';

/**
 * Maps the category_type of the route to the tab that opens first: requests gives 1, events gives
 * 2, and a missing or unlisted type falls back to 0.
 */
const OPENINGS: Partial<Record<string, number>> = { requests: 1, events: 2 };

const SETTINGS = [
  ['requests_and_tasks', 'requests_comments'],
  ['updates', 'updates'],
  ['announcements', 'announcements'],
] as const;

/** The inbox for companies without a tab for announcements. */
export default function NotificationScreen({ route }: ScreenProps<'NotificationScreen'>) {
  const { t } = useTranslation();
  usePageView(
    'NotificationScreen',
    getPath.NotificationScreen,
    useCurrentUser((user) => user?.id) ?? 0,
  );
  // Undefined until the tabs have reported the first active tab. The lists of the other tabs are
  // loaded only when they are opened.
  const [active, setActive] = useState<number>();
  const [isReloading, setIsReloading] = useState(false);
  const [showSettings, setShowSettings] = useState(false);
  // While active is undefined no tab matches, so all three queries stay disabled until the first
  // report.
  const getOptions = (tab: number) => ({ inbox: 'first' as const, enabled: active === tab });
  // The hooks run in the same order on every render, as React requires. Which list loads is
  // decided by enabled, not by leaving out a call.
  const lists = [
    useNotificationsInfiniteQuery('all', getOptions(0)),
    useNotificationsInfiniteQuery('requests', getOptions(1)),
    useNotificationsInfiniteQuery('celebrations', getOptions(2)),
  ];

  async function updateNotification(tab: number) {
    setActive(tab);
    // Here active is still the value of the render that created this function, despite the call
    // above. With active 0, a report of 1 only switches. A second report of 1 finds active 1 and
    // goes on to fetch.
    if (tab !== active) return;
    setIsReloading(true);
    await lists[tab]?.refetch();
    setIsReloading(false);
  }

  return (
    <View style={styles.screen}>
      <CustomHeader
        canGoBack
        title={t('notifications')}
        underLine={false}
        rightIcon={gearSix}
        rightIconSize={24}
        rightIconLabel={t('notifications_settings')}
        onPressRightIcon={() => setShowSettings(true)}
      />
      <TopTabs
        scrollable
        index={OPENINGS[route.params?.category_type ?? ''] ?? 0}
        activeTab={(tab) => void updateNotification(tab)}
        tabs={['all', 'requests_and_tasks', 'updates'].map((title, key) => ({
          key,
          title,
          component: <NotificationList query={lists[key] as (typeof lists)[number]} />,
        }))}
      />
      <PushSettingsModal
        isVisible={showSettings}
        onClose={() => setShowSettings(false)}
        title="push_notifications"
        options={SETTINGS}
      />
      <LoadingModal loading={isReloading} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: appColors.WHITE } });
