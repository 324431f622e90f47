import type { OvertimeDay } from './OvertimeFacts';

/** The minutes requested for a day. Some requests contain only a text such as "1:30". */
export function getDayMinutes({ duration, overtime_hours }: OvertimeDay): number {
  if (duration !== undefined && duration !== null) return Number(duration);
  const [hours, minutes = 0] = String(overtime_hours ?? '').split(':');
  return Math.round(Number(hours) * 60 + Number(minutes));
}
