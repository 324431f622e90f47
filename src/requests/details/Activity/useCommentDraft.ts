import { useDraft } from '@/core/session/useDraft';

/** What is being written about a request, alone or beside a file. */
export const useCommentDraft = (requestId: number | string) =>
  useDraft(`comment on request ${requestId}`, '');
