/*
 * Shows an announcement and its follow-ups as one scrolling column of cards, with a button below
 * it while something is unread. The title and the id come from the route, so the header is there
 * at once, while the thread itself is loaded by that id. When a follow-up was opened, its card
 * reports its position on layout; that starts a short timer, and the timer scrolls to it. This
 * happens once for each thread that is shown.
 */
import { type ComponentRef, Fragment, useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '@/components/fields/CustomButton/CustomButton';
import { CustomHeader } from '@/components/frames/CustomHeader/CustomHeader';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import { toastFailure } from '@/components/messages/toastFailure';
import type { ScreenProps } from '@/core/navigation/ScreenProps';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import { useMarkAnnouncementThreadRead } from '@/data/announcements/announcementMutations';
import { useAnnouncementDetails } from '@/data/announcements/announcementQueries';
import { checks } from '@/design-system/images/glyphs/arrows';
import { BOTTOM_NAVIGATION_SPACING } from '@/design-system/layout/layoutConstants';
import { useSafeAreaStyles } from '@/design-system/layout/SafeAreaStylesProvider';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Separator } from '@/design-system/Separator/Separator';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { keyboard } from '@/platform/keyboard';
import { stripHtml } from '@/utils/stripHtml';
import { AnnouncementDetailsCardV1 } from './AnnouncementDetailsCardV1';

/** An announcement with its follow-ups. They stay unread until the employee marks them as read. */
export default function AnnouncementDetailsScreenV1({
  route,
}: ScreenProps<'AnnouncementDetailsScreen'>) {
  // The entry that was passed along serves only for the title and the id. Everything in the cards
  // comes from the loaded thread.
  const { announcementRecipient: listed } = route.params;
  const { textBold18Blackish } = TextStyles(useAppContext().theme);
  const { data: thread, error, refetch } = useAnnouncementDetails(listed.id);
  // Data goes before the error: if a later request fails, a thread that was already loaded stays
  // on screen. The key makes React mount a new `Thread` for another id, so its scroll state starts
  // afresh.
  return (
    <View style={styles.screen}>
      <CustomHeader
        canGoBack
        underLine={false}
        title={stripHtml(listed.announcement.title ?? '')}
        titleStyle={[textBold18Blackish, styles.title]}
      />
      {thread ? (
        <Thread key={listed.id} thread={thread} />
      ) : error ? (
        <LoadFailure error={error} onRetry={() => void refetch()} />
      ) : (
        <View style={styles.loading}>
          <Loader size={24} />
        </View>
      )}
    </View>
  );
}

/** Milliseconds. The layout may still change after the card to scroll to has been measured. */
const SETTLING = 250;

function Thread({ thread }: { thread: AnnouncementRecipient }) {
  const { t } = useTranslation();
  const { paddingBottom } = useSafeAreaStyles();
  const { id, announcement, current_announcement_id: currentId } = thread;
  const followUps = announcement.follow_ups ?? [];
  // For the announcement itself only an explicit false counts as unread, so a missing value
  // doesn't. For the thread and the follow-ups a missing value does count: with `is_read` missing
  // on the announcement, true on the thread and missing on one follow-up, the button is shown.
  const hasUnread =
    announcement.is_read === false || [thread, ...followUps].some(({ is_read }) => !is_read);
  const { mutate: markAll, isBusy } = useMarkAnnouncementThreadRead({
    announcementId: announcement.id,
    announcementRecipientId: id,
  });

  // Scrolls to the follow-up that was opened. The announcement itself is already at the top.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // Undefined means not measured yet. A check for a falsy value wouldn't do, as 0 is a position
  // too.
  const [currentTop, setCurrentTop] = useState<number>();
  const hasScrolled = useRef(false);
  useEffect(() => {
    // After the one scroll, later layout changes must not pull the reader back to this card.
    if (currentTop === undefined || hasScrolled.current) return undefined;
    // Each new position cancels the timer before it, so the wait counts from the last change. With
    // a top of 600 at 0 ms and 720 at 100 ms, there is one scroll, to 720, at 350 ms.
    const timer = setTimeout(() => {
      // Set here and not when the timer starts. Otherwise a cancelled timer would count as a
      // scroll, and the next position would be ignored.
      hasScrolled.current = true;
      scroll.current?.scrollTo({ x: 0, y: currentTop, animated: true });
    }, SETTLING);
    // Runs on unmount as well, so no timer outlives the thread.
    return () => clearTimeout(timer);
  }, [currentTop]);

  // The separator is outside the measured view, so the scroll ends at the card and not at the line
  // above it. Follow-ups can always take action; the first record can unless `can_take_action` is
  // explicitly false. The button is outside the scrolling body and stays in view.
  return (
    <>
      <keyboard.Body fieldRoom={48} scrollRef={scroll} style={styles.content}>
        {[announcement, ...followUps].map((record, index) => (
          <Fragment key={record.id}>
            {index > 0 ? <Separator /> : null}
            <View
              onLayout={({ nativeEvent }) => {
                // Setting the same position again doesn't restart the timer, because the effect
                // depends on the value.
                if (index > 0 && record.id === currentId) setCurrentTop(nativeEvent.layout.y);
              }}
            >
              <AnnouncementDetailsCardV1
                announcementDetails={record}
                announcementRecipientId={id}
                canTakeAction={index > 0 || record.can_take_action !== false}
              />
            </View>
          </Fragment>
        ))}
      </keyboard.Body>
      {hasUnread ? (
        <View style={[styles.footer, paddingBottom]}>
          <CustomButton
            text={t('action.mark_all_as_read')}
            Icon={checks}
            isLoading={isBusy}
            onPress={() => void markAll(undefined, { onError: toastFailure })}
          />
        </View>
      ) : null}
    </>
  );
}

/**
 * The footer has no bottom padding here, since that comes from the safe area at run time.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: appColors.BackgroundV2 },
  // Leaves room for the back arrow.
  title: { maxWidth: '76%' },
  loading: { padding: 24 },
  content: { paddingBottom: 50 },
  footer: { paddingHorizontal: 16, paddingTop: BOTTOM_NAVIGATION_SPACING },
});
