import { apiGet } from '@/core/http/handleApi';
import type { AttendanceDayRecord } from './AttendanceDayRecord';
import type { AttendanceLog } from './AttendanceLog';

type Id = number | string;

export type DayRecordsQuestion = {
  employee_id: Id;
  /** "DD MMMM, YYYY", one day or several. */
  dates: string | string[];
  include_attendance_log_details?: boolean;
  /** The client can do without them, so a missing permission isn't shown. */
  isUnasked?: true;
};

/** The attendance records of one or several days, with their shifts. */
export const fetchDayRecords = ({
  employee_id,
  dates,
  include_attendance_log_details = false,
  isUnasked,
}: DayRecordsQuestion) =>
  apiGet<{ data?: AttendanceDayRecord[] }>(
    `/attendance/employees/${employee_id}/records`,
    { dates, include_attendance_log_details },
    undefined,
    { isUnasked },
  );

export const fetchAttendanceLogs = (recordId: Id) =>
  apiGet<{ data?: { attendance_logs?: AttendanceLog[] } }>(
    `/attendance/records/${recordId}/attendance_logs`,
  );
