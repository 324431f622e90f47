/*
 * Turns the attendance record of one day into titled sections of rows, each row with a label and a
 * text. Minutes go through `getAttendanceDurationText`, so a missing or zero count gives an empty
 * text, and clock times go through `keepLeftToRight`. The rows for arrival, departure and worked
 * time can also carry a badge, which depends on the sign of a matching number in the record.
 */
import type { BadgeAppearance, BadgeVariant } from '@/design-system/Badge/badgeText';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight, writeSigned } from '@/utils/keepLeftToRight';
import { getAttendanceDurationText } from './getAttendanceDurationText';

/**
 * May arrive as a text, so the comparisons below convert it with `Number` first.
 */
type Minutes = number | string | null;
type Time = string | null;

/** The attendance record of the day that a request is about. */
export type RequestedShift = {
  shift_start_time?: Time;
  shift_end_time?: Time;
  /**
   * "Timeframe" is an open shift with a start and an end, any other text one with only a duration.
   * Fixed shifts have no type.
   */
  open_shift_type?: string | null;
  open_shift_duration?: Minutes;
  in_time?: Time;
  out_time?: Time;
  break_duration?: Minutes;
  shift_duration?: Minutes;
  delay?: Minutes;
  shortage?: Minutes;
  actual_work_duration?: Minutes;
  work_difference?: Minutes;
  total_overtime?: Minutes;
  deductable?: Minutes;
};

/**
 * The badge fields are absent, not empty, on a row with nothing to point out.
 */
export type AttendanceRecordItem = {
  id?: string;
  label: string;
  text: string;
  badgeText?: string;
  badgeAppearance?: BadgeAppearance;
  badgeVariant?: BadgeVariant;
};

export type AttendanceRecordSection = { id: string; title: string; items: AttendanceRecordItem[] };

/** Returns the planned hours, the worked hours and the overtime of the day. */
export function getAttendanceRecordSections(
  shift: RequestedShift | null | undefined,
  t: Translate,
): AttendanceRecordSection[] {
  // One of the two times is enough to go on. A missing record, or one with neither time, gives no
  // sections at all.
  if (!shift?.shift_start_time && !shift?.shift_end_time) return [];
  const { open_shift_type, delay, shortage, work_difference } = shift;
  const duration = (minutes: Minutes | undefined) => getAttendanceDurationText(minutes, t);
  const time = (text: Time | undefined) => keepLeftToRight(text ?? '');
  // Decides on the start and end rows, while the duration row depends on any type being set. A
  // fixed shift thus gets two rows, a "Timeframe" shift three, and a shift of another type only
  // the duration.
  const hasHours = !open_shift_type || open_shift_type === 'Timeframe';

  // Spreading `false` adds no fields, and a missing number becomes NaN or 0, which isn't above 0,
  // so such rows get no badge. A `work_difference` of 90 adds a badge with a plus sign to the
  // worked time; -90 adds none and appears only in the difference row, with its minus sign.
  return [
    {
      id: 'shift',
      title: t('shift'),
      items: [
        ...(hasHours
          ? [
              { label: t('start'), text: time(shift.shift_start_time) },
              { label: t('end'), text: time(shift.shift_end_time) },
            ]
          : []),
        ...(open_shift_type
          ? [{ label: t('duration'), text: duration(shift.open_shift_duration) }]
          : []),
      ],
    },
    {
      id: 'working-time',
      title: t('label.working_time_summary'),
      items: [
        {
          label: t('label.first_in'),
          text: time(shift.in_time),
          ...(Number(delay) > 0 && {
            badgeText: t('status.late_in'),
            badgeAppearance: 'danger' as const,
          }),
        },
        {
          label: t('label.last_out'),
          text: time(shift.out_time),
          ...(Number(shortage) > 0 && {
            badgeText: t('label.early_out'),
            badgeAppearance: 'danger' as const,
          }),
        },
        {
          label: t('worked'),
          text: duration(shift.actual_work_duration),
          ...(Number(work_difference) > 0 && {
            badgeText: writeSigned('+', duration(work_difference)),
            badgeAppearance: 'warning' as const,
            badgeVariant: 'primary' as const,
          }),
        },
      ],
    },
    {
      id: 'overtime',
      title: t('label.overtime_summary'),
      items: [
        { label: t('difference'), text: duration(work_difference) },
        { label: t('approved_ot'), text: duration(shift.total_overtime) },
        { label: t('deductable'), text: duration(shift.deductable) },
      ],
    },
  ];
}
