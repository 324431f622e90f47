import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import {
  DOCUMENT_TYPES,
  useAttachmentPicker,
} from '@/components/fields/Attachments/useAttachmentPicker';
import type { CommentAttachmentFile } from '@/data/requests/CommentAttachmentFile';
import { ensureFileNameExtension, getSafeFileName } from '@/utils/safeFileNames';

const COMMENT_DOCUMENT_TYPES = [
  ...DOCUMENT_TYPES,
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'text/csv',
  'image/*',
];

const toCommentFile = (picked: PickedAttachment): CommentAttachmentFile => ({
  uri: picked.uri,
  name: ensureFileNameExtension(getSafeFileName(picked.fileName), picked.type),
  size: picked.fileSize,
  mimeType: picked.type || undefined,
  data: picked.base64,
});

/** One photograph or document for a comment. */
export const useCommentAttachmentPicker = (onPicked: (file: CommentAttachmentFile) => void) =>
  useAttachmentPicker(([picked]) => picked && onPicked(toCommentFile(picked)), false, {
    documentTypes: COMMENT_DOCUMENT_TYPES,
    failureName: 'Comment attachment pick error',
  });
