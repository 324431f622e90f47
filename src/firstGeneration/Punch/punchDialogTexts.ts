import dayjs from 'dayjs';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';

/** The service's time format. Times in this format are compared with those of the shifts. */
export const CLOCK_TEXT = 'hh:mm A';

export const formatRecordDay = (day: AttendanceDayRecord | undefined) =>
  dayjs(day?.date).format('dddd  DD, MMM YYYY');
