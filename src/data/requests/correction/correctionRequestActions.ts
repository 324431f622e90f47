/*
 * Loads the shift records and punches that a correction is based on, and sends the correction to
 * an address built from the employee's id.
 */
import { fetchAttendanceLogs, fetchDayRecords } from '@/data/attendance/dayRecordCalls';
import { createRequestLoad, createSubmissionPair } from '../slices/createRequestAction';

export const getShiftRecordsData = createRequestLoad(
  'correctionRequest/getShiftRecordsData',
  fetchDayRecords,
  { isQuiet: true },
);

/**
 * Takes the id of one day record; unlike the load above, it isn't marked quiet.
 */
export const getPunchRecords = createRequestLoad(
  'correctionRequest/getPunchRecords',
  ({ record_id }: { record_id: number | string }) => fetchAttendanceLogs(record_id),
);

export const [submitCorrectionRequest, updateCorrectionRequest] = createSubmissionPair<{
  missing_punch_request: object;
}>(
  {
    create: 'correctionRequest/submitCorrectionRequest',
    update: 'correctionRequest/updateCorrectionRequest',
  },
  (employeeId) => `/attendance/employees/${employeeId}/missing_punch_requests`,
);
