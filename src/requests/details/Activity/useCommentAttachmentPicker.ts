/*
 * Connects the general attachment picker to comments: it sets the accepted document types and
 * converts the picked file into the form that a comment stores.
 */
import type { PickedAttachment } from '@/components/fields/Attachments/PickedAttachment';
import {
  DOCUMENT_TYPES,
  useAttachmentPicker,
} from '@/components/fields/Attachments/useAttachmentPicker';
import type { CommentAttachmentFile } from '@/data/requests/CommentAttachmentFile';
import { useTranslation } from '@/i18n/useTranslation';
import { ensureFileNameExtension, getSafeFileName } from '@/utils/safeFileNames';

/**
 * Extends the general list with spreadsheets, CSV files and images of any format.
 */
const COMMENT_DOCUMENT_TYPES = [
  ...DOCUMENT_TYPES,
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'text/csv',
  'image/*',
];

/**
 * The name is cleaned first and then checked for an extension that fits the type. An empty type
 * becomes undefined.
 */
const toCommentFile = (picked: PickedAttachment): CommentAttachmentFile => ({
  uri: picked.uri,
  name: ensureFileNameExtension(getSafeFileName(picked.fileName), picked.type),
  size: picked.fileSize,
  mimeType: picked.type || undefined,
  data: picked.base64,
});

/** Picks one photo or document for a comment. */
export function useCommentAttachmentPicker(onPicked: (file: CommentAttachmentFile) => void) {
  const { t } = useTranslation();
  // Only the first picked file is used. If the result is empty, `picked` is undefined and
  // `onPicked` isn't called.
  return useAttachmentPicker(([picked]) => picked && onPicked(toCommentFile(picked)), false, {
    documentTypes: COMMENT_DOCUMENT_TYPES,
    acceptedText: t('label.accepted_comment_files'),
    failureName: 'Comment attachment pick error',
  });
}
