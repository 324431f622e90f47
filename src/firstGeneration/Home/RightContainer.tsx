/*
 * Draws the three buttons at the end of home's header: announcements, notifications and profile.
 * Two queries say whether there is something unread, and a marked button gets a different icon
 * colour and a dot. Shortly after mounting, the unread state of the notifications is invalidated
 * once through the query client. The support sheet is mounted here too, with its visibility held
 * in local state.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useHasUnreadAnnouncements } from '@/data/announcements/announcementQueries';
import { useUnreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { KelvoSupportBottomSheet } from './KelvoSupportBottomSheet';
import { styles } from './styles';

/**
 * Milliseconds. Delays the request for unread notifications, so that home's own requests are sent
 * first.
 */
const UNREAD_DELAY = 700;

export function RightContainer() {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { headerButton, unreadDot } = styles(theme);
  const navigation = useAppNavigation();
  const queryClient = useQueryClient();
  // Compared with true, so that a query still loading or failed without data counts as nothing
  // unread and shows no dot. The next line does the same for notifications.
  const hasNews = useHasUnreadAnnouncements().data === true;
  const isUnread = useUnreadNotificationsQuery().data?.data?.unread === true;
  const [isSupportOpen, setIsSupportOpen] = useState(false);

  useEffect(() => {
    // Invalidating marks the cached answer as stale and fetches it again for the components that
    // use it, including this one.
    const reload = () =>
      void queryClient.invalidateQueries({ queryKey: QueryKeys.notifications.unread });
    const timer = setTimeout(reload, UNREAD_DELAY);
    // Leaving home within the delay cancels the reload, so a short visit sends nothing from here.
    return () => clearTimeout(timer);
  }, [queryClient]);

  // The array order is the order on screen. It is built on each render, so the labels follow the
  // language and the marks follow the queries.
  const buttons = [
    {
      id: 'announcements-button',
      label: t('announcements'),
      icon: IconEnum.Bullhorn,
      isMarked: hasNews,
      onPress: () => navigation.navigate('AnnouncementScreen'),
    },
    {
      id: 'notification-button',
      label: t('notifications'),
      icon: IconEnum.Bell,
      isMarked: isUnread,
      onPress: () => navigation.navigate('NotificationScreenV2', { category_type: '' }),
    },
    {
      id: 'profile-button',
      label: t('profile'),
      icon: IconEnum.User,
      isMarked: false,
      onPress: () => navigation.navigate('ProfileScreen'),
    },
  ];
  // The id serves both as React key and as test id, so it must be unique among the buttons. The
  // hitSlop of 6 on each side fills the gap of 12 between neighbours without overlap. The state
  // setter fits closeBottomSheet directly, since the sheet calls it with false.
  return (
    <View style={own.row}>
      {buttons.map(({ id, label, icon, isMarked, onPress }) => (
        <Pressable
          key={id}
          testID={id}
          role="button"
          aria-label={label}
          hitSlop={6}
          onPress={onPress}
          style={headerButton}
        >
          <Icon
            icon={icon}
            size={null}
            appearance={null}
            style={[own.icon, { color: isMarked ? theme.WATER_BLUE : theme.UtilityGray500 }]}
          />
          {isMarked ? <View style={unreadDot} /> : null}
        </Pressable>
      ))}
      {/* No button on home opens this sheet yet. */}
      <KelvoSupportBottomSheet isVisible={isSupportOpen} closeBottomSheet={setIsSupportOpen} />
    </View>
  );
}

/**
 * Icon gets null as its size, and the font size is set here. The equal line height adds no space
 * above or below the glyph.
 */
const own = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  icon: { fontSize: 18, lineHeight: 18 },
});
