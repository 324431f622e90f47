/*
 * Lays out one comment as a row: the author's avatar at the start, and beside it the name with the
 * time, then the attachment, then the text. Attachment and text are each left out when the comment
 * has none, so a comment may consist of a file alone.
 */
import { StyleSheet, View } from 'react-native';
import { AttachmentView } from '@/components/fields/Attachments/AttachmentView';
import type { RequestComment } from '@/data/requests/RequestDetails';
import { UserAvatar } from '@/design-system/images/UserAvatar';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { writeFileSize } from '@/utils/fileSizes';
import { getLocalizedFullName } from '@/utils/personNames';

/** A comment on a request. */
export function CommentItem({ comment }: { comment: RequestComment }) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // The URL alone decides whether the attachment appears; its file name and size only label it,
  // and a missing name becomes an empty text.
  const { employee, content, display_time, attachment_url: url } = comment;
  return (
    <View testID="comment-item" style={styles.row}>
      <UserAvatar url={employee?.avatar_thumb} style={styles.avatar} />
      <View style={styles.said}>
        <View style={styles.head}>
          <CustomText
            numberOfLines={1}
            text={getLocalizedFullName(employee)}
            style={[text.textMedium14GRAY700, styles.name]}
          />
          <CustomText text={display_time} style={[text.textRegular12Gray600, styles.time]} />
        </View>
        {url ? (
          <AttachmentView
            name={comment.attachment_file_name ?? ''}
            size={writeFileSize(comment.attachment_file_size)}
            url={url}
            paddingStyle={styles.file}
          />
        ) : null}
        {content ? (
          <View style={[styles.bubble, { backgroundColor: theme.GRAY100 }]}>
            <CustomText text={content} style={text.textRegular16Gray600} />
          </View>
        ) : null}
      </View>
    </View>
  );
}

/**
 * In the head the name shrinks and the time doesn't, so a long name is cut before it can push the
 * time out. The bubble is as wide as its text up to the full column, and its square corner is on
 * the avatar's side in both writing directions.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  said: { flex: 1, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flexShrink: 1 },
  time: { flexShrink: 0 },
  file: { padding: 12 },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    borderTopStartRadius: 0,
  },
});
