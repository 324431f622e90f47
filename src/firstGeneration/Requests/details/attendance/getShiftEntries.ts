/*
 * Turns the raw minutes and clock times of a shift into six labelled texts, in the order of
 * display. Two inner helpers share the settings: write formats a duration, and remark builds the
 * note beside the first and last time.
 */
import type { Translate, TranslationKey } from '@/i18n/i18n';
import type { RequestedShift } from '@/requests/details/properties/getAttendanceRecordSections';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { writeMinutes } from '../writeMinutes';

export type ShiftEntry = {
  labelKey: TranslationKey;
  text: string;
  tone?: 'good' | 'bad';
  /** A delay or shortage that is shown beside the time. */
  remark?: { labelKey: TranslationKey; statusType?: string; text: string };
};

/**
 * Durations may arrive as text, so comparisons go through Number() first.
 */
type Minutes = number | string | null | undefined;

type Settings = {
  /** Also marks a positive difference, with a plus sign. */
  isSigned: boolean;
  isShortageBracketed?: boolean;
};

/** The recorded times of a shift, as lines of text. */
export function getShiftEntries(
  shift: RequestedShift,
  t: Translate,
  { isSigned, isShortageBracketed = false }: Settings,
): ShiftEntry[] {
  // writeMinutes gives an empty string for zero and for missing values, so both read "--".
  const write = (minutes: Minutes) => writeMinutes(minutes) || '--';
  function remark(
    minutes: Minutes,
    labelKey: TranslationKey,
    statusType: string,
    whatKey: TranslationKey,
  ) {
    // Written as a negation so that NaN, from undefined or unreadable text, is rejected along with
    // zero and negative minutes.
    if (!(Number(minutes) > 0)) return undefined;
    const text = `${write(minutes)} ${t(whatKey)}`;
    // Checked before isSigned, so a bracketed shortage keeps its statusType in both forms.
    if (isShortageBracketed && whatKey === 'shortage') {
      return { labelKey, statusType, text: `(${text} )` };
    }
    return isSigned ? { labelKey, text: `(${text})` } : { labelKey, statusType, text };
  }
  // A missing or unreadable difference becomes 0 and reads "--" without a sign.
  const difference = Number(shift.work_difference) || 0;
  // With -90 the signed text is "- " plus the absolute value, "- 1 hr 30 mins"; unsigned,
  // writeMinutes puts its own minus directly before the number.
  const sign = difference < 0 ? '- ' : '+ ';
  return [
    {
      labelKey: 'first_in',
      text: keepLeftToRight(shift.in_time || '--:--'),
      remark: remark(shift.delay, 'late_in', 'late in', 'delay'),
    },
    {
      labelKey: 'last_out',
      text: keepLeftToRight(shift.out_time || '--:--'),
      remark: remark(shift.shortage, 'early_out', 'early out', 'shortage'),
    },
    { labelKey: 'worked', text: write(shift.actual_work_duration) },
    {
      labelKey: isSigned ? 'difference' : 'diffrence',
      text: isSigned && difference ? sign + write(Math.abs(difference)) : write(difference),
      tone: difference < 0 ? 'bad' : isSigned ? 'good' : undefined,
    },
    { labelKey: 'approved_ot', text: write(shift.total_overtime) },
    {
      labelKey: 'deductable',
      text: write(shift.deductable),
      tone: Number(shift.deductable) ? 'bad' : undefined,
    },
  ];
}
