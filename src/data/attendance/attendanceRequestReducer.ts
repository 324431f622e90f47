/*
 * Keeps the latest answers of the attendance request thunks in the store. Every new answer
 * replaces the former one, whichever employee or record it belongs to.
 */
import type { ApplicableRequestType } from '@/data/requests/RequestDetails';
import {
  createRequestReducer,
  type RequestTypeSliceState,
} from '@/data/requests/slices/createRequestReducer';
import type { AttendanceLog } from './AttendanceLog';
import * as actions from './attendanceRequestActions';

export type AttendanceRequestState = RequestTypeSliceState & {
  /**
   * Separate from `fetching`, so that loading punches can be shown on its own.
   */
  fetching_punches: boolean;
  /** Of the employee asked about last. */
  applicable_Requests: ApplicableRequestType[];
  punches_record: AttendanceLog[];
  requests_statics: { data?: actions.RequestStatistics };
};

const INITIAL: AttendanceRequestState = {
  fetching: false,
  fetching_punches: false,
  applicable_Requests: [],
  punches_record: [],
  requests_statics: {},
};

export const attendanceRequestReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.getApplicableRequests, {
    keep: (state, { data }) => {
      // An answer without types empties the list, so those of the employee asked about before
      // don't linger.
      state.applicable_Requests = data?.request_types ?? [];
    },
  });
  follow(actions.getPunchesRecord, {
    flag: 'fetching_punches',
    keep: (state, { data }) => {
      state.punches_record = data?.attendance_logs ?? [];
    },
  });
  // With `flag` null, loading the statistics is tied to no loading flag.
  follow(actions.getRequestsStatistics, {
    flag: null,
    keep: (state, { data }) => {
      state.requests_statics.data = data;
    },
  });
});
