/*
 * Keeps one request in the store, the last one loaded, and adds new comments to it. Because the
 * next load replaces it, `selectRequestDetails` and the `keep` of a comment both compare ids
 * before they use it.
 */
import type { RequestDetails } from '../RequestDetails';
import { createRequestReducer, type RequestTypeSliceState } from '../slices/createRequestReducer';
import * as actions from './requestsDetailsActions';

type RequestDetailsState = RequestTypeSliceState & {
  /** The request loaded last: read it with `selectRequestDetails`. */
  requestDetailsRespons: RequestDetails;
};

const INITIAL: RequestDetailsState = { fetching: false, requestDetailsRespons: {} };

export const requestDetailsReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.requestDetails, {
    keep: (state, { data }) => {
      // Without `data` the state becomes an empty object, which has no `id` and so is never
      // selected.
      state.requestDetailsRespons = data ?? {};
    },
  });
  follow(actions.postNewComment, {
    keep: ({ requestDetailsRespons: shown }, { data }, { comment }) => {
      // Another request may have been loaded while the comment was on its way, and must not
      // receive it.
      if (!data?.comment || shown.id !== comment.commentable_id) return;
      shown.comments = [data.comment, ...(shown.comments ?? [])];
    },
  });
  follow(actions.updateOvertimeRequest);
  follow(actions.updateCompensation);
  follow(actions.rejectRequest);
  follow(actions.bypassApprovalRequest);
  follow(actions.bypassApprovalNotify);
});

/** The stored request if it is the one that is open: nobody may act on another person's. */
export const selectRequestDetails =
  (requestId: number | string | undefined) =>
  ({ requestDetails }: { requestDetails: RequestDetailsState }): RequestDetails | undefined => {
    const { requestDetailsRespons: stored } = requestDetails;
    // The id may be text: '9' becomes 9 and matches, while undefined becomes NaN, which equals
    // nothing.
    return stored.id !== undefined && stored.id === Number(requestId) ? stored : undefined;
  };
