/*
 * Turns the facts of an overtime request into the rows of its details: a summary, a list of single
 * days and the compensation. Each exported builder reads the facts through `getRequestSource` and
 * returns plain row objects, whose `type` decides how a value is drawn. Facts without a usable
 * value mostly give no row rather than an empty one. The builders share no state and can be called
 * in any order.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import { getDayMinutes } from '@/data/requests/overtime/getDayMinutes';
import {
  OvertimeCompensationTypeEnum,
  type OvertimeFacts,
} from '@/data/requests/overtime/OvertimeFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import { formatDay } from '@/utils/dateFormats';
import { roundDays } from '@/utils/roundDays';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withValues } from '../../details/properties/withValues';

const { PaidOvertime, TOIL } = OvertimeCompensationTypeEnum;

/** The days off that compensate for overtime: "2.67 days". */
export const writeTimeOff = (days: number | string | null | undefined, t: Translate): string =>
  t('label.count_of_days', { count: roundDays(Number(days)) });

/**
 * Gives no row without dates, a single date for one, and a range for more. `days` counts the
 * different dates, not the length of the range: 2 March and 4 March give a range with 2 days, not
 * 3.
 */
function getDaysProperty(
  days: OvertimeFacts['request_days'] | undefined,
): RequestDetailsProperty[] {
  // As texts: "YYYY-MM-DD" sorts as dates do.
  const dates = [...new Set((days ?? []).flatMap(({ date }) => date || []))].sort();
  // Both ends are undefined for an empty list, which the check below turns into no row.
  const [from] = dates;
  const to = dates.at(-1);
  if (!from || !to) return [];
  return dates.length > 1
    ? [{ type: 'date-range', labelKey: 'label.attendance_days', from, to, days: dates.length }]
    : [{ type: 'date', labelKey: 'attendance_day', value: from }];
}

export function getOvertimeSummaryProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const source = getRequestSource<OvertimeFacts>(details);
  const { compensation_i18n, compensation_reflection } = source;
  const { total_requested_overtime: requested, extra_hours: actual } = source;
  const texts: RequestDetailsProperty[] = [
    { type: 'text', labelKey: 'label.modal.employee_preference', value: compensation_i18n },
    { type: 'text', labelKey: 'label.modal.approved_compensation', value: compensation_reflection },
  ];
  // The filter at the end keeps a duration only if it is above zero: null becomes 0 and undefined
  // becomes NaN, and neither passes.
  const durations: RequestDetailsProperty[] = [
    {
      type: 'duration',
      labelKey: 'label.total_requested_overtime',
      value: requested,
      warningText: source.requested_more_than_actual
        ? t('label.more_than_actual_overtime')
        : undefined,
    },
    { type: 'duration', labelKey: 'label.actual_overtime', value: actual },
  ];
  return [
    ...getRequestHeaderProperties(details),
    ...getRequestTypeAndStatusProperties(details, t('label.overtime')),
    ...withValues(texts),
    ...getDaysProperty(source.request_days),
    ...durations.filter((row) => 'value' in row && Number(row.value) > 0),
  ];
}

/** The requested overtime of each day, if there are several entries. */
export function getOvertimeDayProperties(details: RequestDetails): RequestDetailsProperty[] {
  // Counts entries, not dates: two entries for 2 March give two rows here but a single date in the
  // summary. One entry gives none.
  const days = getRequestSource<OvertimeFacts>(details).request_days ?? [];
  if (days.length < 2) return [];
  return days.map((day) => {
    // NaN marks a duration that can't be read as minutes. "1:30" becomes 90 and is drawn as a
    // duration, while "all day" is shown as it was written.
    const minutes = getDayMinutes(day);
    const row = { id: String(day.id), label: formatDay(day.date) };
    return Number.isNaN(minutes)
      ? { ...row, type: 'text', value: String(day.overtime_hours) }
      : { ...row, type: 'duration', value: minutes };
  });
}

/** Kind of compensation, rate and total. */
export function getOvertimeCompensationProperties(
  details: RequestDetails,
  t: Translate,
): RequestDetailsProperty[] {
  const source = getRequestSource<OvertimeFacts>(details);
  const { hour_rate, total_cost_of_hours: cost } = source;
  // The approved kind wins over the requested one. `||` also falls back to the request when the
  // approved kind is an empty string.
  const kind = source.approved_compensation || source.compensation;
  const rows: RequestDetailsProperty[] = [];
  if (kind === PaidOvertime) {
    const value = `${t('label.transaction_type.overtime')}\n${t('label.as_payment')}`;
    rows.push({ type: 'text', labelKey: 'label.type', value });
  }
  if (kind === TOIL) {
    const value = `${t('label.field.time_off_in_lieu')}\n${t('label.as_time_off')}`;
    rows.push({ type: 'text', labelKey: 'label.type', value });
  }
  if (hour_rate) rows.push({ type: 'text', labelKey: 'hourly_rate', value: `x${hour_rate}` });
  // A total of zero or none adds no row, but the kind and the rate collected so far are still
  // shown.
  if (!cost) return rows;
  // The kind decides the unit of the total: 2 means two days off for time off in lieu, an amount
  // of money for paid overtime, and a bare "2" for other kinds. If paid overtime was requested but
  // time off approved, the total counts as days.
  if (kind === TOIL) {
    rows.push({ type: 'text', labelKey: 'label.time_off', value: writeTimeOff(cost, t) });
  } else if (kind === PaidOvertime) {
    const currencyCode = details.employee?.currency?.code;
    rows.push({ type: 'money', labelKey: 'cost', value: cost, currencyCode });
  } else rows.push({ type: 'text', labelKey: 'label.total', value: String(cost) });
  return rows;
}
