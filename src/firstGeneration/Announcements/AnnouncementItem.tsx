/*
 * Renders one announcement of the list as a card with a pressable heading and a row of actions
 * below it. Pressing the heading or the comment button opens the details screen, which receives
 * the whole recipient record as its parameter. The read state comes from that record and decides
 * the background, the shadow and the colour of the attachment icon.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import type { AnnouncementRecipient } from '@/data/announcements/AnnouncementRecipient';
import { fileImage, paperclip } from '@/design-system/images/glyphs/documents';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { isAttachmentTypeImage } from '@/utils/isAttachmentTypeImage';
import { AnnouncementActions } from './AnnouncementActions';
import { AnnouncementHeading } from './AnnouncementHeading';

type Props = { announcementRecipient: AnnouncementRecipient };

/** An announcement in the list. Unread ones have a white background. */
export function AnnouncementItem({ announcementRecipient }: Props) {
  const navigation = useAppNavigation();
  const { announcement, is_read } = announcementRecipient;
  // Only the first attachment chooses the icon: with a document followed by a picture, the
  // paperclip is shown. Without attachments there is no icon.
  const first = announcement.attachments?.[0];
  const open = () => navigation.navigate('AnnouncementDetailsScreen', { announcementRecipient });
  return (
    <View style={[styles.card, !is_read && styles.unread]}>
      <Pressable
        role="button"
        onPress={open}
        style={({ pressed }) => [styles.heading, pressed && styles.pressed]}
      >
        <AnnouncementHeading announcement={announcement}>
          {first ? (
            <IconCreator
              Icon={isAttachmentTypeImage(first.content_type) ? fileImage : paperclip}
              size={22}
              color={is_read ? appColors.UtilityGray500 : appColors.PRIMARY600}
            />
          ) : null}
        </AnnouncementHeading>
      </Pressable>
      <AnnouncementActions announcementRecipient={announcementRecipient} onComment={open} />
    </View>
  );
}

/**
 * The card has no top padding because the heading brings its own 16, which makes that area part of
 * the pressable surface.
 */
const styles = StyleSheet.create({
  card: { padding: 16, paddingTop: 0, borderRadius: 12 },
  unread: {
    backgroundColor: appColors.WHITE,
    boxShadow: '0px 2px 3.84px rgba(16, 24, 40, 0.09)',
  },
  heading: { paddingVertical: 16 },
  pressed: { opacity: 0.6 },
});
