import dayjs from 'dayjs';
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';

/** As the service writes the times that it is compared with. */
export const CLOCK_TEXT = 'hh:mm A';

export const formatRecordDay = (day: AttendanceDayRecord | undefined) =>
  dayjs(day?.date).format('dddd  DD, MMM YYYY');
