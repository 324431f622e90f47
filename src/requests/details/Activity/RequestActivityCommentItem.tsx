/*
 * Shows one comment from the request's history: its author and time, then a tinted box with the
 * text and the attached file. An image is displayed in place, while any other file becomes an item
 * that opens on a press.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AttachmentItem } from '@/components/fields/Attachments/AttachmentItem';
import { AutosizeImage } from '@/components/fields/Attachments/AutosizeImage';
import { openCachedDocument } from '@/core/files/openCachedDocument';
import type { RequestComment } from '@/data/requests/RequestDetails';
import { useThemedBackgroundStyles } from '@/design-system/layout/useThemedBackgroundStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { isAttachmentTypeImage } from '@/utils/isAttachmentTypeImage';
import {
  formatRequestWorkflowTime,
  getRequestWorkflowPersonContent,
} from '../../workflow/requestWorkflowHelpers';
import { WorkflowPerson } from '../../workflow/WorkflowPerson';

type Props = { comment: RequestComment; containerStyle?: StyleProp<ViewStyle> };

/** A comment on the request. */
export function RequestActivityCommentItem({ comment, containerStyle }: Props) {
  const { themedStyles } = useThemedBackgroundStyles();
  const { content, employee, created_at, display_time } = comment;
  // Text or a file is enough for the box. With neither, or with empty strings, it is left out, so
  // no empty coloured area appears.
  const hasBody = Boolean(content || comment.attachment_url);
  // Without an employee the spread adds no props, and the person is drawn with the time alone. The
  // time formatted from `created_at` comes first; `display_time` fills in when that result is
  // empty.
  return (
    <View testID="activity-comment" style={[styles.comment, containerStyle]}>
      <WorkflowPerson
        {...(employee && getRequestWorkflowPersonContent(employee))}
        time={formatRequestWorkflowTime(created_at) || (display_time ?? '')}
        timeTestID="activity-comment-time"
      />
      {hasBody ? (
        <View style={[styles.body, themedStyles.secondaryBG]}>
          {content ? <Typography variant="bodySmall">{content}</Typography> : null}
          <CommentFile comment={comment} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Draws the attachment, or nothing for a comment without one, so the caller can place it without a
 * check of its own.
 */
function CommentFile({ comment }: { comment: RequestComment }) {
  const { attachment_url: url, attachment_content_type: contentType } = comment;
  if (!url) return null;
  // The name may be missing, but both the image's label and the file item get a string.
  const fileName = comment.attachment_file_name ?? '';
  // The content type decides, not the ending of the file's name.
  if (isAttachmentTypeImage(contentType)) {
    return (
      <AutosizeImage accessibilityLabel={fileName} source={{ uri: url }} style={styles.picture} />
    );
  }
  // The cache key uses the comment's id, because names can repeat: "scan.pdf" on comments 3 and 4
  // gives `comment-attachment-3` and `comment-attachment-4`. The document is opened only when
  // `open` is called.
  return (
    <AttachmentItem
      name={fileName}
      url={url}
      size={comment.attachment_file_size}
      open={() =>
        openCachedDocument({
          url,
          fileName,
          contentType,
          cacheKey: `comment-attachment-${comment.id}`,
        })
      }
    />
  );
}

const styles = StyleSheet.create({
  comment: { gap: 8 },
  body: { gap: 4, padding: 8, borderRadius: 8 },
  picture: { borderRadius: 8 },
});
