/*
 * Shows the announcements grouped in a `DayList` under a header that can mark all of them as read
 * and open the notification settings. The rows come from an infinite query, while the unread state
 * of the header comes from a query of its own. The two therefore have to be refreshed together,
 * which `onRefresh` takes care of. The only local state is whether the settings are open.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import { QueryKeys } from '@/core/query/QueryKeys';
import { useRenewedRows } from '@/core/query/useRenewedRows';
import { useMarkAllAnnouncementRead } from '@/data/announcements/announcementMutations';
import {
  useAnnouncementInfiniteQuery,
  useHasUnreadAnnouncements,
} from '@/data/announcements/announcementQueries';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { appColors } from '@/design-system/palette/appColors';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { useTranslation } from '@/i18n/useTranslation';
import { DayList } from '../widgets/DayList/DayList';
import { InboxHeader } from '../widgets/InboxHeader/InboxHeader';
import { PushSettingsModal } from '../widgets/PushSettingsModal/PushSettingsModal';
import { AnnouncementItem } from './AnnouncementItem';

/**
 * Pairs of a setting and the translation key of its label. Kept outside the component so that the
 * modal gets the same array on every render.
 */
const SETTINGS = [['announcements', 'label.announcements']] as const;

/** The list of all announcements. */
export default function AnnouncementScreen() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  // Goes into the list's content and not onto the screen, so rows scroll through the bottom inset
  // while the last one can still be scrolled clear of it.
  const { paddingBottom } = useSafeAreaStyles();
  const query = useRenewedRows(useAnnouncementInfiniteQuery(), true);
  // False until the query has answered, so the header doesn't claim unread announcements while
  // loading.
  const { data: hasUnread = false } = useHasUnreadAnnouncements();
  // `isBusy` goes to the header as `isMarking`, and a failure is reported as a toast.
  const { mutate: markAll, isBusy } = useMarkAllAnnouncementRead({ onError: toastFailure });
  const [showSettings, setShowSettings] = useState(false);
  // `onRefresh` invalidates only the unread state, as the list is handed its own query. The
  // promise is returned, so the caller can wait for it. The modal stays mounted and is shown
  // through `isVisible`; its title, subtitle and option labels are passed as translation keys,
  // whereas the header gets translated text.
  return (
    <View style={styles.screen}>
      <InboxHeader
        title={t('label.announcements')}
        testIdPrefix="announcement"
        hasUnread={hasUnread}
        isMarking={isBusy}
        onMarkAll={() => void markAll()}
        onPressSettingsIcon={() => setShowSettings(true)}
      />
      <DayList
        query={query}
        rows={query.data}
        getKey={({ id }) => String(id)}
        getDate={({ created_at }) => created_at}
        renderRow={(item) => <AnnouncementItem announcementRecipient={item} />}
        placeholder={<Skeleton borderRadius="s" width="100%" style={styles.placeholder} />}
        empty={{
          icon: IconEnum.Bullhorn,
          title: t('no_announcements_yet'),
          description: t('Once announcements are published, theyll appear here'),
        }}
        onRefresh={() =>
          queryClient.invalidateQueries({
            queryKey: QueryKeys.announcements.hasUnreadAnnouncements(),
          })
        }
        contentContainerStyle={[styles.rows, paddingBottom]}
      />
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

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.BackgroundV2 },
  rows: { paddingTop: 15, paddingHorizontal: 16 },
  placeholder: { height: 130 },
});
