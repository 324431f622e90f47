import { useDraft } from '@/core/session/useDraft';

export const nameComment = (requestId: number | string) => `comment on request ${requestId}`;

/** What is being written about a request, alone or beside a file. */
export const useCommentDraft = (requestId: number | string) => useDraft(nameComment(requestId), '');
