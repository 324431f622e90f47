import { hashKey } from '@tanstack/react-query';
import type { QueryParams } from '@/core/http/encodeQuery';
import type { RequestApprovalItem } from '../RequestApprovalItem';
import { createRequestReducer, type RequestTypeSliceState } from '../slices/createRequestReducer';
import * as actions from './requestsListActions';

/** What the first generation's request lists share. Home has a flag of its own. */
type RequestsListState = RequestTypeSliceState & {
  /** Of the period and status asked for last: read them with `selectTeamLeaveRequests`. */
  teamLeaveRequests: RequestApprovalItem[];
  teamLeaveRequestsQuery: QueryParams | null;
  teamLeaveRequestsFetching: boolean;
  homeScreenActionFetching: boolean;
  /** Whether the last rejection or return for correction was done. */
  isRequestRejectedSuccessed: boolean | null;
  request_types: actions.CustomRequestKind[];
};

const INITIAL: RequestsListState = {
  fetching: false,
  teamLeaveRequests: [],
  teamLeaveRequestsQuery: null,
  teamLeaveRequestsFetching: false,
  homeScreenActionFetching: false,
  isRequestRejectedSuccessed: null,
  request_types: [],
};

export const requestsListReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.getTeamLeaveRequestsList, {
    flag: 'teamLeaveRequestsFetching',
    keep: (state, { data }, query) => {
      state.teamLeaveRequests = data?.requests ?? [];
      state.teamLeaveRequestsQuery = query;
    },
  });
  follow(actions.resetTeamLeaveRequestsList, {
    flag: null,
    keep: (state) => {
      state.teamLeaveRequestsFetching = true;
    },
  });
  follow(actions.onApproveAction);
  for (const action of [actions.onRejectAction, actions.returnCorrection]) {
    follow(action as typeof actions.onRejectAction, {
      keep: (state, { success }) => {
        state.isRequestRejectedSuccessed = success ?? null;
      },
    });
  }
  follow(actions.onApproveActionHomeScreen, { flag: 'homeScreenActionFetching' });
  follow(actions.onRejectActionHomescreen, { flag: 'homeScreenActionFetching' });
  follow(actions.getRequestTypes, {
    flag: null,
    keep: (state, { data }) => {
      state.request_types = [
        ...(data?.request_types ?? []),
        ...(data?.archived_request_types ?? []),
      ];
    },
  });
});

/**
 * The team's leaves that answer a question. Those of another tab or period are shown only while
 * the new ones load: after a failure there are none.
 */
export const selectTeamLeaveRequests =
  (query: QueryParams) =>
  ({ requestsList }: { requestsList: RequestsListState }): RequestApprovalItem[] | undefined => {
    const { teamLeaveRequests, teamLeaveRequestsQuery, teamLeaveRequestsFetching } = requestsList;
    const isAnswer = hashKey([query]) === hashKey([teamLeaveRequestsQuery]);
    return isAnswer || teamLeaveRequestsFetching ? teamLeaveRequests : undefined;
  };
