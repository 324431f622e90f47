import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import { getStatus } from '@/design-system/palette/getStatus';
import type { Palette } from '@/design-system/palette/KELVO';

/** How a shift's punches are marked: red without a punch, nothing when there is nothing to say. */
export function getBorderColor({ in_time }: AttendanceShiftRecord, theme: Palette): string {
  if (in_time?.text) return getStatus(in_time.text, theme).borderColor;
  return in_time?.text === null ? theme.RED : '#FCFCFD';
}
