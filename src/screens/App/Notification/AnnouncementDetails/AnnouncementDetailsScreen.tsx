import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { ScreenLayout } from '@/components/frames/ScreenLayout/ScreenLayout';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import { useMarkAnnouncementThreadRead } from '@/data/announcements/announcementMutations';
import { useAnnouncementDetails } from '@/data/announcements/announcementQueries';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { Separator } from '@/design-system/Separator/Separator';
import { keyboard } from '@/platform/keyboard';
import { stripHtml } from '@/utils/stripHtml';
import { AnnouncementDetailsCard } from './AnnouncementDetailsCard';
import { AnnouncementDetailsSkeleton } from './AnnouncementDetailsSkeleton';

/** An announcement with its follow-ups. Opening the screen marks all of them as read. */
export default function AnnouncementDetailsScreen({
  route,
}: ScreenProps<'AnnouncementDetailsScreen'>) {
  const { announcementRecipient: listed } = route.params;
  const { paddingBottomGrow } = useSafeAreaStyles();
  const { data: thread, error, refetch } = useAnnouncementDetails(listed.id);
  const { announcement } = thread ?? listed;
  const followUps = announcement.follow_ups ?? [];
  const hasUnread =
    !!thread && [thread, announcement, ...followUps].some(({ is_read }) => is_read === false);
  // A follow-up is shown only once its thread has loaded: the original announcement comes above it
  // and would move its buttons.
  const isAwaited = !thread && !error && listed.announcement.is_follow_up === true;
  useThreadRead(hasUnread, { announcementId: announcement.id, announcementRecipientId: listed.id });

  return (
    <ScreenLayout topBarLabel={stripHtml(listed.announcement.title ?? '')}>
      <keyboard.Body fieldRoom={48} style={paddingBottomGrow}>
        {isAwaited ? (
          <AnnouncementDetailsSkeleton />
        ) : (
          [announcement, ...followUps].map((record, index) => (
            <Fragment key={record.id}>
              {index > 0 ? <Separator /> : null}
              <AnnouncementDetailsCard announcement={record} announcementRecipientId={listed.id} />
            </Fragment>
          ))
        )}
        {error && !thread ? (
          <LoadFailure isSmall error={error} onRetry={() => void refetch()} />
        ) : null}
      </keyboard.Body>
    </ScreenLayout>
  );
}

type Target = { announcementId: number; announcementRecipientId: number };

/** Marks the thread as read once per visit, as soon as a part of it is known to be unread. */
function useThreadRead(hasUnread: boolean, target: Target) {
  const { mutate } = useMarkAnnouncementThreadRead(target);
  const [isMarked, setIsMarked] = useState(false);
  const mark = useEffectEvent(() => {
    setIsMarked(true);
    void mutate();
  });
  useEffect(() => {
    if (hasUnread && !isMarked) mark();
  }, [hasUnread, isMarked]);
}
