/*
 * Builds the store's slice for overtime requests. Each `follow` ties an action to the slice, and
 * its `keep`, where there is one, replaces what an earlier answer left in the state.
 */
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { createRequestReducer, type RequestTypeSliceState } from '../slices/createRequestReducer';
import * as actions from './overtimeRequestActions';

type OvertimeRequestState = RequestTypeSliceState & {
  records_data: AttendanceDayRecord[];
  request_policies: actions.OvertimePolicies;
  request_compensation: actions.OvertimeCompensation;
};

const INITIAL: OvertimeRequestState = {
  fetching: false,
  records_data: [],
  request_policies: {},
  request_compensation: {},
};

export const overtimeRequestReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.getRecordsDetail, {
    // An answer without `data` empties the list, so the records loaded before don't stay.
    keep: (state, { data }) => {
      state.records_data = data ?? [];
    },
  });
  follow(actions.getRequestPolicies, {
    // Stored with its `data` wrapper, so the flags are read from `request_policies.data`.
    keep: (state, answer) => {
      state.request_policies = answer;
    },
  });
  follow(actions.getOvertimeRequestCompensation, {
    keep: (state, answer) => {
      state.request_compensation = answer;
    },
  });
  follow(actions.submitOvertimeRequest);
  follow(actions.editOvertimeRequest);
});
