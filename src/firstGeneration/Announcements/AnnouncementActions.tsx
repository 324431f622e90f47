/*
 * Renders the buttons below an announcement in a list: mark as read, react and comment. Reacting
 * is left to the reaction button and commenting to the caller, while marking as read is sent from
 * here. Which buttons appear, and in how many rows, depends on whether comments are allowed and
 * whether the announcement was unread when the component mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toastFailure } from '@/components/messages/toastFailure';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import { useMarkAnnouncementRead } from '@/data/announcements/announcementMutations';
import { checks } from '@/design-system/images/glyphs/arrows';
import { chatText } from '@/design-system/images/glyphs/documents';
import { appColors } from '@/design-system/palette/appColors';
import { useTranslation } from '@/i18n/useTranslation';
import { AnnouncementReactionButtonV1 } from './AnnouncementReactionButtonV1';
import { CardAction } from './CardAction';

type Props = {
  announcementRecipient: AnnouncementRecipient;
  onComment: () => void;
  onMarkRead?: () => void;
};

/** The actions on an announcement in a list, without opening it. */
export function AnnouncementActions({ announcementRecipient, onComment, onMarkRead }: Props) {
  const { t } = useTranslation();
  const { id, is_read, announcement } = announcementRecipient;
  const { mutate: markRead, isBusy } = useMarkAnnouncementRead({
    announcementId: announcement.id,
    announcementRecipientId: id,
  });
  // The button keeps its place after the announcement is read, so that no other button moves under
  // a second press.
  const [wasUnread] = useState(!is_read);
  // An announcement that is already read on mounting gets no button. One that was unread keeps it:
  // after `is_read` turns true, the button shows the "read" text and is disabled. It is also
  // disabled while the request runs, so a second press can't send another.
  const markReadButton = (wasUnread || !is_read) && (
    <CardAction
      icon={checks}
      text={t(is_read ? 'title.read' : 'action.mark_as_read')}
      color={appColors.WATER_BLUE}
      disabled={isBusy || Boolean(is_read)}
      onPress={() => {
        // Runs before the request is sent, so the caller is told even if marking then fails.
        onMarkRead?.();
        void markRead(undefined, { onError: toastFailure });
      }}
      style={styles.markRead}
    />
  );
  // With comments allowed there would be three buttons, so marking as read gets a row of its own
  // above the others. Without comments it takes the place of the comment button beside the
  // reaction.
  return (
    <View style={styles.rows}>
      {announcement.allow_comment && markReadButton ? (
        <View style={styles.row}>{markReadButton}</View>
      ) : null}
      <View style={styles.row}>
        <AnnouncementReactionButtonV1
          announcementId={announcement.id}
          announcementReaction={announcement.reaction ?? null}
          announcementRecipientId={id}
        />
        {announcement.allow_comment ? (
          <CardAction
            icon={chatText}
            text={t('label.comment')}
            onPress={onComment}
            style={!is_read && styles.unread}
          />
        ) : (
          markReadButton
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  markRead: { borderColor: appColors.Brand100, backgroundColor: appColors.WHITE },
  unread: { backgroundColor: appColors.WHITE },
});
