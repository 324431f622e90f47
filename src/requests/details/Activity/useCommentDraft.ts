import { namePart } from '@/core/session/drafts';
import { useDraft } from '@/core/session/useDraft';
import type { CommentAttachmentFile } from '@/data/requests/CommentAttachmentFile';

export const nameComment = (requestId: number | string) => `comment on request ${requestId}`;

export const nameCommentFile = (requestId: number | string) =>
  namePart(nameComment(requestId), 'file');

/** The unsent comment on a request. The screen for comments with files shares it. */
export const useCommentDraft = (requestId: number | string) => useDraft(nameComment(requestId), '');

export const useCommentFile = (requestId: number | string) =>
  useDraft<CommentAttachmentFile | undefined>(nameCommentFile(requestId), undefined);
