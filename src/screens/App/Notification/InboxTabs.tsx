import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useEffect, useEffectEvent } from 'react';
import { Badge } from '@/design-system/Badge/Badge';
import { TabBar } from '@/design-system/TabBar/TabBar';
import { renderTabPage } from '@/design-system/TabBar/TabPage';
import { tabsOptions, tabsStyle } from '@/design-system/TabBar/tabsStyle';
import { useTranslation } from '@/i18n/useTranslation';
import { AnnouncementsTab } from './AnnouncementsTab';
import { useAnnouncementUnreadCount, useNotificationUnreadCount } from './inboxCounts';
import { NotificationsTab } from './NotificationsTab';
import type { Inbox, InboxTab } from './useInbox';

const ROUTES = {
  notifications: 'NotificationsV2NotificationsTab',
  announcements: 'NotificationsV2AnnouncementsTab',
} as const satisfies Record<InboxTab, string>;

const Tab = createMaterialTopTabNavigator<Record<(typeof ROUTES)[InboxTab], undefined>>();

export function InboxTabs({ inbox }: { inbox: Inbox }) {
  const { t } = useTranslation();
  return (
    <Tab.Navigator
      style={tabsStyle}
      keyboardDismissMode="on-drag"
      screenOptions={tabsOptions}
      initialRouteName={ROUTES[inbox.tab]}
      // A pressed push message may open the second tab, and "Back" would then show the first one.
      backBehavior="none"
      screenLayout={renderTabPage}
      tabBar={(props) => <InboxTabBar {...props} inbox={inbox} />}
    >
      <Tab.Screen
        name={ROUTES.notifications}
        options={{
          tabBarLabel: t('notifications'),
          tabBarBadge: () => <NotificationsBadge inbox={inbox} />,
        }}
        listeners={{ focus: () => inbox.setTab('notifications') }}
      >
        {() => <NotificationsTab inbox={inbox} />}
      </Tab.Screen>
      <Tab.Screen
        name={ROUTES.announcements}
        component={AnnouncementsTab}
        options={{
          tabBarLabel: t('label.announcements'),
          tabBarBadge: () => <AnnouncementsBadge />,
        }}
        listeners={{ focus: () => inbox.setTab('announcements') }}
      />
    </Tab.Navigator>
  );
}

/**
 * When a tab is opened, `inbox.tab` follows. The tab follows `inbox.tab` only when a pressed push
 * message opens the inbox: if each always followed the other, they could switch to and fro without
 * end while the inbox lies below another screen.
 */
function InboxTabBar({ inbox, ...props }: MaterialTopTabBarProps & { inbox: Inbox }) {
  const show = useEffectEvent(() => {
    const { routes, index } = props.state;
    const wished = routes.find(({ name }) => name === ROUTES[inbox.tab]);
    if (wished && wished !== routes[index]) props.jumpTo(wished.key);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs only for a pressed push message
  useEffect(() => show(), [inbox.opening]);
  return <TabBar {...props} />;
}

const TabBadge = ({ count }: { count: number }) =>
  count > 0 ? <Badge variant="secondary" appearance="success" text={count} /> : null;

const NotificationsBadge = ({ inbox }: { inbox: Inbox }) => (
  <TabBadge count={useNotificationUnreadCount(inbox)} />
);

const AnnouncementsBadge = () => <TabBadge count={useAnnouncementUnreadCount()} />;
