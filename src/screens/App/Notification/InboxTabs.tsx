import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
} from '@react-navigation/material-top-tabs';
import { useEffect, useEffectEvent } from 'react';
import { Badge } from '@/design-system/Badge/Badge';
import { TabBar } from '@/design-system/TabBar/TabBar';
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
      tabBar={(props) => <InboxTabBar {...props} tab={inbox.tab} />}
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

/** Follows the screen, which a pressed message can turn to another tab. */
function InboxTabBar({ tab, ...props }: MaterialTopTabBarProps & { tab: InboxTab }) {
  const show = useEffectEvent(() => {
    const { routes, index } = props.state;
    const wished = routes.find(({ name }) => name === ROUTES[tab]);
    if (wished && wished !== routes[index]) props.jumpTo(wished.key);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a turn of the screen counts
  useEffect(() => show(), [tab]);
  return <TabBar {...props} />;
}

const TabBadge = ({ count }: { count: number }) =>
  count > 0 ? <Badge variant="secondary" appearance="success" text={count} /> : null;

const NotificationsBadge = ({ inbox }: { inbox: Inbox }) => (
  <TabBadge count={useNotificationUnreadCount(inbox)} />
);

const AnnouncementsBadge = () => <TabBadge count={useAnnouncementUnreadCount()} />;
