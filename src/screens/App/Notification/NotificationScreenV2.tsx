/*
 * Puts the inbox together: a top bar with the title, "mark all as read", settings and menu, and
 * the tabs below it. One `inbox` object from `useInbox` is shared by the bar and the tabs.
 * Focusing a tab updates `inbox.tab`, which in turn decides whether the button appears and which
 * mutation it starts. A modal covers the screen while either mutation runs.
 */
import { StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { TopBar } from '@/components/frames/ScreenLayout/TopBar';
import { TopBarButton } from '@/components/frames/ScreenLayout/TopBarButton';
import { LoadingModal } from '@/components/messages/LoadingModal/LoadingModal';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { getPath } from '@/core/telemetry/getPath';
import { useMarkAllAnnouncementRead } from '@/data/announcements/announcementMutations';
import { useMarkAllNotificationsRead } from '@/data/notifications/notificationQueries';
import { useCurrentUser } from '@/data/session/useCurrentUser';
import { usePageView } from '@/data/session/usePageView';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { IS_NARROW_SCREEN } from '@/design-system/layout/screenSize';
import { TOP_BAR_ROW_HEIGHT } from '@/design-system/layout/topBarSizes';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { InboxTabs } from './InboxTabs';
import { MarkAllButton } from './MarkAllButton';
import { useInbox } from './useInbox';

/** The inbox, with a tab for notifications and one for announcements. */
export default function NotificationScreenV2({ route }: ScreenProps<'NotificationScreenV2'>) {
  const { t } = useTranslation();
  // The user id is read by a hook inside the argument list, which is fine as long as this call
  // stays unconditional.
  usePageView(
    'NotificationScreenV2',
    getPath.NotificationScreen,
    useCurrentUser((user) => user?.id),
  );
  const navigation = useAppNavigation();
  // Call `useInbox` once and pass its result down. With a second call, the button and the tabs
  // could each follow a different state.
  const inbox = useInbox(route.params);
  // Both mutations exist on every render, whichever tab is open. Each has its own busy flag, and
  // the modal checks both, so it stays up even if the tab changes during a request.
  const notifications = useMarkAllNotificationsRead({ onError: toastFailure });
  const announcements = useMarkAllAnnouncementRead({ onError: toastFailure });

  // Uses the same test as `MarkAllButton`, so a press marks the kind of item that made the button
  // appear. Any tab other than "announcements" counts as notifications.
  const markAll = inbox.tab === 'announcements' ? announcements : notifications;

  // The title takes the width that the buttons leave, so it gains room when `MarkAllButton`
  // renders nothing. On a wide screen the style condition yields false, which React Native ignores
  // in a style array.
  return (
    <ScreenLayout
      topBarElement={
        <TopBar
          style={[styles.bar, IS_NARROW_SCREEN && layoutSharedStyles.gap8]}
          labelElement={
            // The title is too long for one line beside the buttons.
            <Typography
              variant={IS_NARROW_SCREEN ? 'labelSmall' : 'titleSmall'}
              accessibilityRole="header"
              aria-level={1}
              numberOfLines={2}
              style={layoutSharedStyles.flex}
            >
              {t('label.notifications_and_announcements')}
            </Typography>
          }
        >
          <MarkAllButton inbox={inbox} onPress={() => void markAll.mutate()} />
          <TopBarButton
            icon={IconEnum.Gear}
            accessibilityLabel={t('notifications_settings')}
            onPress={() => navigation.navigate('NotificationSettingsScreen')}
          />
          <TopBarButton
            icon={IconEnum.Bars}
            accessibilityLabel={t('label.more')}
            onPress={() => navigation.navigate('MoreScreen')}
          />
        </TopBar>
      }
    >
      <InboxTabs inbox={inbox} />
      <LoadingModal loading={notifications.isBusy || announcements.isBusy} />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  // Two Arabic lines are a little higher than the bar. If it grew with them, the tabs would move
  // whenever "Mark all as read" appears or disappears.
  bar: { height: TOP_BAR_ROW_HEIGHT },
});
