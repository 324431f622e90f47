import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';

export const getOpenShiftLabel = (type: string, t: Translate) =>
  t(type === 'Timeframe' ? 'timeframe' : 'flexible');

/** "Flexible : 08:00 AM — 04:00 PM"; the times are shown as the service writes them. */
export function getShiftLine(
  { open_shift_type, shift_start_time, shift_end_time }: AttendanceShiftRecord,
  t: Translate,
): string {
  const times = keepLeftToRight(`${shift_start_time ?? ''} — ${shift_end_time ?? ''}`);
  return open_shift_type ? `${getOpenShiftLabel(open_shift_type, t)} : ${times}` : times;
}
