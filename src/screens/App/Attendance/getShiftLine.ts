/*
 * Writes the times of a shift as one line, with the kind of shift in front if it is an open one.
 */
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { keepTogether } from '@/utils/keepTogether';

/**
 * Only the exact value 'Timeframe' has its own label; each other type is called flexible.
 */
export const getOpenShiftLabel = (type: string, t: Translate) =>
  t(type === 'Timeframe' ? 'timeframe' : 'flexible');

/** "08:00 AM — 04:00 PM". The times keep the service's format. */
export const getShiftSpan = ({ shift_start_time, shift_end_time }: AttendanceShiftRecord) =>
  keepLeftToRight(keepTogether(`${shift_start_time ?? ''} — ${shift_end_time ?? ''}`));

/** "Flexible : 08:00 AM — 04:00 PM" */
export function getShiftLine(shift: AttendanceShiftRecord, t: Translate): string {
  const { open_shift_type } = shift;
  const times = getShiftSpan(shift);
  // Without an `open_shift_type` the line is just the times, with no colon in front.
  return open_shift_type ? `${getOpenShiftLabel(open_shift_type, t)} : ${times}` : times;
}
