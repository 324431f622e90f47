/*
 * Shows the first page of announcements as a section with an unread badge, and nests the sections
 * that come below it. A flag of the signed-in user is handed to both queries and, when
 * announcements are hidden, leaves nothing but `children`. Otherwise `HomeSection` takes over
 * loading, failure and emptiness.
 */
import type { ReactNode } from 'react';
import { homeSharedStyles } from '@/components/lists/Carousel/homeSharedStyles';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useAnalytics } from '@/core/telemetry/useAnalytics';
import {
  useAnnouncementInfiniteQuery,
  useHasUnreadAnnouncements,
} from '@/data/announcements/announcementQueries';
import { Badge } from '@/design-system/Badge/Badge';
import { useTranslation } from '@/i18n/useTranslation';
import { HomeEvents } from '../HomeEvents';
import { HomeSection } from '../HomeSection/HomeSection';
import { getUnreadBadge } from './getUnreadBadge';
import { InboxSectionItem } from './InboxSectionItem';
import { InboxSectionItemSkeleton } from './InboxSectionItemSkeleton';

/** The newest announcements, unless the company has switched them off, followed by `children`. */
export function InboxSection({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { trackEvent } = useAnalytics();
  // A missing `hide_announcement` counts as enabled, since only a truthy value hides the section.
  const isEnabled = useAppSelector(({ authUser }) => !authUser.hide_announcement);
  const { data: hasUnread } = useHasUnreadAnnouncements(isEnabled);
  const query = useAnnouncementInfiniteQuery({
    enabled: isEnabled,
    // Makes `query.data` a single page instead of a list of pages. Further pages in the cache
    // therefore add no cards to home.
    select: ({ pages }) => pages[0],
  });
  // Has to stay below the hooks, which must run in the same order on every render. Without a
  // `HomeSection` around them, `children` see the outer `AwaitedAboveContext`, so they don't wait
  // for a section that will never come.
  if (!isEnabled) return children;

  // There may be no badge at all, or one without a `text`. Only a badge with a text gets the
  // shared style. Otherwise `style` is `false`, which React Native ignores.
  const badge = getUnreadBadge(query.data, hasUnread);
  return (
    <HomeSection
      title={t('label.notifications_and_announcements')}
      badge={
        badge && (
          <Badge
            variant="secondary"
            appearance="success"
            style={'text' in badge && homeSharedStyles.badge}
            {...badge}
          />
        )
      }
      onTitlePress={() => {
        navigation.navigate('NotificationScreenV2', { category_type: 'announcements' });
        void trackEvent(HomeEvents.InboxTitleButtonClicked);
      }}
      query={query}
      items={query.data?.announcement_recipients ?? []}
      keyExtractor={({ id }) => String(id)}
      renderItem={(item, style) => <InboxSectionItem item={item} containerStyle={style} />}
      renderSkeleton={(style) => <InboxSectionItemSkeleton containerStyle={style} />}
      emptyText={t('no_announcements_yet')}
    >
      {children}
    </HomeSection>
  );
}
