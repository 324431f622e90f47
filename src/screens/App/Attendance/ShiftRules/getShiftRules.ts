/*
 * Builds the titled groups of rules for a shift from its times and translated fragments. An open
 * shift gets one group with a single range of time; other shifts get one group for clocking in and
 * one for clocking out. The times are text from the record and are neither parsed nor compared.
 */
import type { AttendanceShiftRecord } from '@/data/attendance/AttendanceRecordsData';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { getOpenShiftLabel } from '../getShiftLine';

/** Plain and emphasised parts alternate. The first part is plain. */
export type RuleLine = readonly string[];

export function getShiftRules(
  shift: AttendanceShiftRecord,
  t: Translate,
): { title: string; lines: RuleLine[] }[] {
  const { clocking_in_start_time: from, clocking_out_end_time: to } = shift;
  // A missing time becomes empty text, so the word "undefined" never reaches the screen. `span`
  // does the same for each end but keeps the dash.
  const time = (text?: string | null) => keepLeftToRight(text ?? '');
  const span = (start?: string | null, end?: string | null) =>
    keepLeftToRight(`${start ?? ''} — ${end ?? ''}`);
  // An open shift has one range, from the start of clocking in to the end of clocking out. The
  // ends in between are not mentioned.
  if (shift.open_shift_type) {
    const type = getOpenShiftLabel(shift.open_shift_type, t);
    // The empty first part moves `type` to the second place, where it is emphasised.
    return [
      {
        title: t('clock_in_rule'),
        lines: [
          ['', type, t('open_shift')],
          [
            t('employees_will_be_able_to_clock_in_anytime_from'),
            `${time(from)} ${t('to')} ${time(to)}`,
          ],
          [t('open_shift_text')],
        ],
      },
    ];
  }
  const within = t('within_this_window_will_be_automatically_recorded_as');
  // Places count from 0 and odd ones are emphasised: in the line on late punches these are the
  // allowed time (1) and the resulting status (3). Adding or removing one part in front would swap
  // the emphasis of all that follow.
  return [
    {
      title: t('clock_in_rule'),
      lines: [
        [t('clock_in_window'), span(from, shift.clocking_in_end_time)],
        [t('the'), t('first_punch'), within, t('clock_in')],
        [
          t('clocking_after'),
          time(shift.allowed_delay_time),
          t('will_be_recorded_as'),
          t('status.late_in'),
        ],
      ],
    },
    {
      title: t('clock_out_rule'),
      lines: [
        [t('clock_out_window'), span(shift.clocking_out_start_time, to)],
        [t('the'), t('last_punch'), within, t('clock_out')],
        [
          t('clocking_before'),
          time(shift.allowed_shortage_time),
          t('will_be_recorded_as'),
          t('ealry_out'),
        ],
      ],
    },
  ];
}
