/*
 * Keeps one day record for the forms that need its shifts, and follows both excuse submissions
 * without storing their answers.
 */
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import { createRequestReducer, type RequestTypeSliceState } from '../slices/createRequestReducer';
import * as actions from './excuseRequestActions';

type ExcuseRequestState = RequestTypeSliceState & {
  /** The day asked for last, by the excuse form or the leave form. */
  shiftsResponse: AttendanceDayRecord | null;
};

const INITIAL: ExcuseRequestState = { fetching: false, shiftsResponse: null };

export const excuseRequestReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.attendanceSchedulerRecordsDaily, {
    keep: (state, { data }) => {
      // The answer is a list, of which the first record counts; an empty or missing one clears the
      // earlier day.
      state.shiftsResponse = data?.[0] ?? null;
    },
  });
  follow(actions.createExcuseRequest);
  follow(actions.updateExcuseRequest);
});
