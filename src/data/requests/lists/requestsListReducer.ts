/*
 * Builds a reducer from a table keyed by action type. In each entry, `flag` names the boolean
 * field that belongs to the action, and `keep` says which state fields to fill, either from a path
 * into the answer or through a function. Rejections and returns for correction share one entry, as
 * do both decisions made on the home screen.
 */
import { createAnswerReducer } from '@/core/store/createAnswerReducer';
import type { RequestApprovalItem } from '../RequestApprovalItem';

export type CustomRequestKind = { id: number; name_i18n?: string };

/** State that the first generation's request lists share. The home screen has a flag of its own. */
type RequestsListState = {
  teamLeaveRequests: RequestApprovalItem[];
  teamLeaveRequestsFetching: boolean;
  fetching: boolean;
  homeScreenActionFetching: boolean;
  /** Whether the last rejection or return for correction succeeded. */
  isRequestRejectedSuccessed: boolean | null;
  request_types: CustomRequestKind[];
};

const FIRST: RequestsListState = {
  teamLeaveRequests: [],
  teamLeaveRequestsFetching: false,
  fetching: false,
  homeScreenActionFetching: false,
  isRequestRejectedSuccessed: null,
  request_types: [],
};

type Types = { request_types?: CustomRequestKind[]; archived_request_types?: CustomRequestKind[] };

const DECISION = { keep: { isRequestRejectedSuccessed: 'success' } };
/**
 * `as const` keeps the literal type of the field's name, which would otherwise widen to `string`.
 */
const AT_HOME = { flag: 'homeScreenActionFetching' } as const;

export const requestsListReducer = createAnswerReducer(FIRST, {
  'requestsList/getTeamLeaveRequestsList': {
    flag: 'teamLeaveRequestsFetching',
    keep: { teamLeaveRequests: 'data.requests' },
  },
  'requestsList/resetTeamLeaveRequestsList': {
    flag: null,
    keep: { teamLeaveRequestsFetching: () => true },
  },
  'requestsList/onApproveAction': {},
  'requestsList/onRejectAction': DECISION,
  'requestsList/returnCorrection': DECISION,
  'requestsList/onApproveActionHomeScreen': AT_HOME,
  'requestsList/onRejectActionHomescreen': AT_HOME,
  'requestsList/requestType': {
    flag: null,
    keep: {
      // Current types come first and archived ones last, so two current and one archived type give
      // three entries. A missing list counts as empty, and ids that occur in both lists are not
      // merged.
      request_types: ({ data }: { data?: Types }) => [
        ...(data?.request_types ?? []),
        ...(data?.archived_request_types ?? []),
      ],
    },
  },
});
