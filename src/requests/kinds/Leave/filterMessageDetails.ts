/*
 * Decides from a day's attendance record whether a half-day leave can be taken, and names the two
 * halves of the shift. `filterMessageDetails` gives the verdict with its texts. `getHalves` makes
 * no such check and reads just the first shift, so its result is meaningful only for a day that
 * passed.
 */
import type { AttendanceDayRecord } from '@/data/attendance/AttendanceDayRecord';
import type { Translate } from '@/i18n/i18n';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import {
  convertTimeStringToMinutes,
  getHalfDaySplitPointMinutes,
  TimeInMinutesToString,
} from '@/utils/shiftTimes';

export type DayCheck = {
  /** Only a day with exactly one shift can be halved. */
  isPossible: boolean;
  /**
   * The short finding about the day; `detailsMsg` gives the reason for a refusal or, on a possible
   * day, the shift's times.
   */
  message: string;
  detailsMsg: string;
};

/** Whether a half-day leave is possible on this day, with the text that says so. */
export function filterMessageDetails(t: Translate, day: AttendanceDayRecord | undefined): DayCheck {
  // A missing day or a missing shift list becomes an empty array, which leaves `shift` undefined
  // and `others` empty.
  const [shift, ...others] = day?.employee_shifts ?? [];
  // Comes first, so a day off is reported as such even if shifts are recorded on it.
  if (day?.is_day_off) {
    return {
      isPossible: false,
      message: t('Your_off_on_this_day'),
      detailsMsg: t(
        'cant_submit_half_day_leave_on_an_off_day_either_select_another_day_or_cancel_and_go_back',
      ),
    };
  }
  // With two shifts, `others` holds the second one, so its length is 1 and the day is refused.
  if (others.length > 0) {
    return {
      isPossible: false,
      message: t('you_have_Two_shifts_on_this_day'),
      detailsMsg: t('half_day_leave_not_available_on_days_with_more_than_one_shift__'),
    };
  }
  // Also catches a day without a record.
  if (!shift) {
    return {
      isPossible: false,
      message: t('no_shifts_scheduled_on_this_day'),
      detailsMsg: t(
        'Cant_submit_half_day_leave_on_unscheduled_day_either_select_another_day_or_cancel_and_go_back',
      ),
    };
  }
  // A missing time becomes an empty text below, and the day still counts as possible.
  const { shift_start_time: start, shift_end_time: end } = shift;
  return {
    isPossible: true,
    message: t('you_have_a_shift_on_this_day'),
    detailsMsg: [
      t('your_shift_is'),
      t('from'),
      keepLeftToRight(start ?? ''),
      t('to'),
      keepLeftToRight(end ?? ''),
    ].join(' '),
  };
}

/** The two halves of the day's shift. */
export function getHalves(t: Translate, day: AttendanceDayRecord | undefined) {
  const [shift] = day?.employee_shifts ?? [];
  const start = convertTimeStringToMinutes(shift?.shift_start_time);
  const end = convertTimeStringToMinutes(shift?.shift_end_time);
  // Both halves share this point. With a start of 540, an end of 1020 and a middle of 780 minutes,
  // the first runs from 540 to 780 and the second from 780 to 1020.
  const middle = getHalfDaySplitPointMinutes(start, end);
  const name = (half: string, ...times: number[]) =>
    `${half} (${times.map((time) => TimeInMinutesToString(time)).join(' - ')})`;
  return [
    { id: 1, name: name(t('one_st_half'), start, middle), value: 'first_half' as const },
    { id: 2, name: name(t('two_st_half'), middle, end), value: 'second_half' as const },
  ];
}
