import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import { getStatus } from '@/design-system/palette/getStatus';
import type { Palette } from '@/design-system/palette/KELVO';

/**
 * The colour that marks the punches of a shift: red if the punch is missing, and nearly white if
 * the service sends no status.
 */
export function getBorderColor({ in_time }: AttendanceShiftRecord, theme: Palette): string {
  if (in_time?.text) return getStatus(in_time.text, theme).borderColor;
  return in_time?.text === null ? theme.RED : '#FCFCFD';
}
