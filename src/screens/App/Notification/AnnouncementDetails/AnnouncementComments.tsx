/*
 * Shows the actions below an announcement and, once opened, its comments with a field for a new
 * one. useAnnouncementComments holds the list and its loading state; this component turns that
 * state into buttons, spinner and failure message. A newly written comment goes back to the hook
 * through `add`.
 */
import { StyleSheet, View } from 'react-native';
import { useAnnouncementComments } from '@/components/fields/AnnouncementReplies/useAnnouncementComments';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { ActivityIndicator } from '@/design-system/ActivityIndicator/ActivityIndicator';
import { Badge } from '@/design-system/Badge/Badge';
import { Button } from '@/design-system/Button/Button';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { AnnouncementCommentItem } from './AnnouncementCommentItem';
import { AnnouncementReactionButton } from './AnnouncementReactionButton';
import { NewComment } from './NewComment';

type Props = { announcement: AnnouncementRecord; announcementRecipientId: number };

/**
 * The comments on an announcement and the reaction to it. Comments are loaded when somebody opens
 * them.
 */
export function AnnouncementComments({ announcement, announcementRecipientId }: Props) {
  const { t } = useTranslation();
  // `allow_comment` hides only the comment button; the reaction stays available. A count of 0
  // leaves the button without a badge.
  const { id, allow_comment, comments_count, reaction } = announcement;
  // `showMore` serves both the comment button and the one for further comments, so the hook
  // decides what a press does in the current state.
  const { comments, error, hasMore, isBusy, isOpen, isOpening, showMore, retry, add } =
    useAnnouncementComments(announcement);

  // Spinner and failure stand below the comments, so those in the list stay visible alongside
  // them. After an error the button for more is hidden even if `hasMore` is set, which leaves
  // `retry` as the one way to go on from there. The field for a new comment waits until
  // `isOpening` has ended.
  return (
    <View style={styles.block}>
      <View style={styles.actions}>
        {allow_comment ? (
          <Button
            variant="secondary"
            iconLeading={IconEnum.Message}
            accessibilityLabel={t('comments')}
            accessibilityState={{ expanded: isOpen }}
            onPress={showMore}
          >
            {comments_count ? <Badge size="s" text={comments_count} /> : null}
          </Button>
        ) : null}
        <AnnouncementReactionButton
          announcementId={id}
          announcementReaction={reaction ?? null}
          announcementRecipientId={announcementRecipientId}
        />
      </View>
      {isOpen ? (
        <>
          {comments.map((comment) => (
            <AnnouncementCommentItem key={comment.id} comment={comment} />
          ))}
          {isBusy ? <ActivityIndicator size="small" /> : null}
          {error ? <LoadFailure isSmall error={error} onRetry={retry} /> : null}
          {hasMore && !error ? (
            <Button
              variant="tertiary"
              text={t('action.view_more_comments')}
              onPress={showMore}
              style={styles.more}
            />
          ) : null}
          {isOpening ? null : (
            <NewComment
              announcementId={id}
              announcementRecipientId={announcementRecipientId}
              onWritten={add}
            />
          )}
        </>
      ) : null}
    </View>
  );
}

/**
 * `more` is centred by itself, as children of `block` otherwise stretch to its full width.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  actions: { flexDirection: 'row', gap: 8 },
  more: { alignSelf: 'center' },
});
