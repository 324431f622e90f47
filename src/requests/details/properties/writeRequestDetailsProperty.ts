/*
 * Writes the value of a request property as a plain text, with a branch for each `type` that it
 * supports. Counts of days and months are rounded to tenths, dates are formatted, and values with
 * two parts are put on two lines. Other kinds give undefined.
 */
import dayjs from 'dayjs';
import type { Translate } from '@/i18n/i18n';
import { DATE_TIME_FORMAT, formatDay, MONTH_YEAR_FORMAT } from '@/utils/dateFormats';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import { keepSign } from '@/utils/keepLeftToRight';
import { getJobAndCode, getLocalizedFullName } from '@/utils/personNames';
import { getAttendanceDurationText } from './getAttendanceDurationText';
import type { RequestDetailsProperty } from './RequestDetailsProperty';

/** Formats a date. A text that isn't a date is shown unchanged. */
const write = (date: string | null | undefined, format: string) =>
  date && dayjs(date).isValid() ? dayjs(date).format(format) : (date ?? '');

/**
 * Rounds to one decimal, so 2.46 becomes 24.6, then 25, then 2.5. A missing value counts as 0.
 */
const toTenths = (value: number | string | null | undefined) =>
  Math.round(Number(value ?? 0) * 10) / 10;

/**
 * Compares the formatted months, not the days, so a range from the first to the last day of one
 * month names it once.
 */
function writeMonths(from: string, to: string): string {
  const [start, end] = [write(from, MONTH_YEAR_FORMAT), write(to, MONTH_YEAR_FORMAT)];
  return start === end ? start : `${start} - ${end}`;
}

/** Returns the value of a property as a text, or nothing if the value needs its own element. */
export function writeRequestDetailsProperty(
  property: RequestDetailsProperty,
  t: Translate,
): string | undefined {
  switch (property.type) {
    case 'text':
      return String(property.value ?? '');
    case 'days':
      return keepSign(t('label.count_of_days', { count: toTenths(property.value) }));
    case 'months':
      return t('label.months_count', { count: toTenths(property.value) });
    case 'duration':
      return getAttendanceDurationText(property.value, t);
    case 'date':
      return formatDay(property.value);
    case 'date-time':
      return write(property.value, DATE_TIME_FORMAT);
    case 'date-range': {
      const { from, to, days } = property;
      const range = getHomeLeaveItemFormattedDateString(from, to);
      // Tests for null and undefined only, so a range of 0 days still gets its second line.
      if (days === undefined || days === null) return range;
      return `${range}\n${t('label.count_of_days', { count: toTenths(days) })}`;
    }
    case 'month-range':
      return writeMonths(property.from, property.to);
    case 'person': {
      const { value } = property;
      // Drops an empty name or job, so that no blank line remains.
      return [getLocalizedFullName(value), getJobAndCode(value)].filter(Boolean).join('\n');
    }
    default:
      return undefined;
  }
}
