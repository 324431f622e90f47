/*
 * Shows an announcement in full, with its reaction, its comments and a field to write one.
 * `useAnnouncementComments` owns the comments and their loading; the card keeps only `focuses`,
 * which controls the comment field. The field appears through the comment button or the link to
 * more comments, and a written comment goes back to the hook through `add`. Without
 * `canTakeAction` the buttons, comments and link are all left out, so nothing can bring up the
 * field either.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnnouncementComments } from '@/components/fields/AnnouncementReplies/useAnnouncementComments';
import { Loader } from '@/components/messages/Loader/Loader';
import { LoadFailure } from '@/components/messages/LoadFailure/LoadFailure';
import type { AnnouncementRecord } from '@/data/announcements/AnnouncementRecipient';
import { chatText } from '@/design-system/images/glyphs/documents';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { Pressable } from '@/platform/pressable';
import { AnnouncementReactionButtonV1 } from '../AnnouncementReactionButtonV1';
import { CardAction } from '../CardAction';
import { AnnouncementDetailsBody } from './AnnouncementDetailsBody';
import { AnnouncementDetailsComments } from './AnnouncementDetailsComments';
import { AnnouncementDetailsHeader } from './AnnouncementDetailsHeader';
import { CommentInput } from './CommentInput';

type Props = {
  announcementDetails: AnnouncementRecord;
  announcementRecipientId: number;
  /** Whether the employee may react and comment. */
  canTakeAction: boolean;
};

/** An announcement or one of its follow-ups, with its comments. */
export function AnnouncementDetailsCardV1({
  announcementDetails,
  announcementRecipientId,
  canTakeAction,
}: Props) {
  const { t } = useTranslation();
  const text = TextStyles(useAppContext().theme);
  const { id, allow_comment, comments_count, reaction } = announcementDetails;
  const { comments, error, hasMore, isBusy, isOpen, isOpening, showMore, retry, add } =
    useAnnouncementComments(announcementDetails);
  // Counts the presses on "Comment", each of which focuses the field again. 0: the field is shown
  // without focus, because the comments were opened.
  const [focuses, setFocuses] = useState<number>();
  // One link serves to open the comments and to load more of them. With 3 comments it shows while
  // they are closed, and once open only if `hasMore` is set. A missing count becomes 0 or NaN,
  // neither of which is above 0, so there is no link. After an error the retry button takes its
  // place.
  const hasLink = canTakeAction && Number(comments_count) > 0 && (!isOpen || hasMore) && !error;
  // `focuses` is also the key of the comment field. `autoFocus` works only on mounting, so going
  // from 1 to 2 mounts a new field that takes the focus; state held inside the old one is gone. At
  // 0 the field waits until the comments have opened, whereas a press on the comment button shows
  // it at once.
  return (
    <View style={styles.card}>
      <AnnouncementDetailsHeader
        announcementDetails={announcementDetails}
        announcementRecipientId={announcementRecipientId}
      />
      <AnnouncementDetailsBody announcementDetails={announcementDetails} />
      {canTakeAction ? (
        <View style={styles.actions}>
          <AnnouncementReactionButtonV1
            announcementId={id}
            announcementReaction={reaction ?? null}
            announcementRecipientId={announcementRecipientId}
          />
          {allow_comment ? (
            <CardAction
              icon={chatText}
              text={t('label.comment')}
              onPress={() => setFocuses((focuses ?? 0) + 1)}
            />
          ) : null}
        </View>
      ) : null}
      {canTakeAction ? <AnnouncementDetailsComments comments={comments} /> : null}
      {isBusy ? <Loader size={24} /> : null}
      {error ? <LoadFailure isSmall error={error} onRetry={retry} /> : null}
      {hasLink ? (
        <Pressable
          role="button"
          onPress={() => {
            showMore();
            // Keeps the present count, so a field that is already shown keeps its key and isn't
            // mounted again. Only an undefined count becomes 0, which adds the field without
            // opening the keyboard.
            if (allow_comment) setFocuses(focuses ?? 0);
          }}
          style={({ pressed }) => [styles.more, pressed && styles.pressed]}
        >
          <CustomText text={t('action.view_more_comments')} style={text.textMedium14Primary600} />
        </Pressable>
      ) : null}
      {focuses !== undefined && (focuses > 0 || !isOpening) ? (
        <CommentInput
          key={focuses}
          autoFocus={focuses > 0}
          announcementId={id}
          announcementRecipientId={announcementRecipientId}
          onWritten={add}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  actions: { flexDirection: 'row', gap: 10 },
  more: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 32 },
  pressed: { opacity: 0.5 },
});
