/*
 * Holds what the correction form has loaded. Each of the two loads replaces its own field, so one
 * can be repeated without touching the other. The submissions are followed without a `keep`, so
 * nothing here copies their answers into the state.
 */
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import { createRequestReducer, type RequestTypeSliceState } from '../slices/createRequestReducer';
import * as actions from './correctionRequestActions';

type CorrectionRequestState = RequestTypeSliceState & {
  shiftsResponse: AttendanceDayRecord[];
  attendanceLog: { attendance_logs?: AttendanceLog[] };
};

const INITIAL: CorrectionRequestState = { fetching: false, shiftsResponse: [], attendanceLog: {} };

export const correctionRequestReducer = createRequestReducer(INITIAL, (follow) => {
  follow(actions.getShiftRecordsData, {
    // An answer without `data` empties the list, so shifts from an earlier question don't remain.
    keep: (state, { data }) => {
      state.shiftsResponse = data ?? [];
    },
  });
  follow(actions.getPunchRecords, {
    keep: (state, { data }) => {
      state.attendanceLog = data ?? {};
    },
  });
  follow(actions.submitCorrectionRequest);
  follow(actions.updateCorrectionRequest);
});
