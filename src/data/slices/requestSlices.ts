/*
 * Holds one request with its comments. Loading details replaces it, and a posted comment is merged
 * into it by `addComment`, which puts the newest first and otherwise returns the stored object
 * itself.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';
import type { RequestComment, RequestDetails } from '../requests/RequestDetails';

/** A new comment is added to the stored request only if it was written for that request. */
const addComment = (
  { data }: { data?: { comment?: RequestComment } },
  stored: RequestDetails,
  { comment }: { comment: { commentable_id: number } },
): RequestDetails =>
  data?.comment && stored.id === comment.commentable_id
    ? { ...stored, comments: [data.comment, ...(stored.comments ?? [])] }
    : stored;

/**
 * The request starts as `{}`, whose `id` is undefined and equals no `commentable_id`; a comment
 * that arrives before any details is therefore not added.
 */
export const requestDetails = createAnswerReducer(
  { fetching: false, requestDetailsRespons: {} as RequestDetails },
  {
    'requestsDetails/requestDetails': { keep: { requestDetailsRespons: 'data' } },
    'requestsDetails/postNewComment': { keep: { requestDetailsRespons: addComment } },
    'requestsDetails/updateOvertimeRequest': {},
    'requestsDetails/updateCompensation': {},
    'requestsDetails/rejectRequest': {},
    'requestsDetails/bypassApprovalRequest': {},
    'requestsDetails/bypassApprovalNotify': {},
  },
);
