/*
 * Wraps an envelope button for the top bar in a badge whose visibility follows the query for
 * unread notifications. Pressing the button navigates whatever the query's state is.
 */
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useUnreadNotificationsQuery } from '@/data/notifications/useUnreadNotificationsQuery';
import { ElementWithBadge } from '@/design-system/Badge/ElementWithBadge';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { TopBarButton } from '../ScreenLayout/TopBarButton';

/** Opens the inbox, with a dot while it holds unread messages. */
export function TopBarNotificationsButton() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { data } = useUnreadNotificationsQuery();
  // While the query has no data, this is false and no dot appears.
  const hasUnread = data?.data?.unread === true;
  // The wrapper is rendered in both cases and only its style changes, so the button isn't mounted
  // anew when the state flips.
  return (
    <ElementWithBadge
      dot
      size="m"
      offset={[16, 15]}
      accessibilityLabel={t('screen_reader.unread')}
      style={!hasUnread && layoutSharedStyles.hidden}
    >
      <TopBarButton
        icon={IconEnum.Envelope}
        accessibilityLabel={t('notifications')}
        onPress={() => navigation.navigate('NotificationScreenV2', { category_type: '' })}
      />
    </ElementWithBadge>
  );
}
