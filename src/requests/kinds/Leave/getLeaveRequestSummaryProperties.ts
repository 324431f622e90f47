/*
 * Puts together the property list at the top of a leave's details: header, Seha ID, type and
 * status, vacation salary, period, and then the balance rows. The order of the array is the order
 * of the rows. Optional rows are spread in from an empty array, so they leave no gap when they
 * don't apply.
 */
import type { LeaveFacts } from '@/data/requests/leave/LeaveFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { Translate } from '@/i18n/i18n';
import {
  getRequestHeaderProperties,
  getRequestTypeAndStatusProperties,
} from '../../details/builders/headerProperties';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { getLeaveRequestBalanceProperties } from './getLeaveRequestBalanceProperties';
import { getLeaveTypeLabel } from './getLeaveTypeLabel';

type Options = {
  /** Set when the section of the sick-leave check shows the ID. */
  omitSehaId?: boolean;
};

export function getLeaveRequestSummaryProperties(
  details: RequestDetails & Partial<LeaveFacts>,
  t: Translate,
  { omitSehaId = false }: Options = {},
): RequestDetailsProperty[] {
  // A request that contains a leave, such as its cancellation, may have the leave's fields itself
  // or in `request`.
  const source: RequestDetails & Partial<LeaveFacts> = details.request ?? details;
  // The outer request's own value wins, and an empty one falls through to the leave inside it. The
  // same goes for the type and the salary below.
  const sehaId = details.seha_id || source.seha_id;
  const half = details.half_day_leave ?? source.half_day_leave;
  // A half with a time other than `second_half` is labelled as the first. Without a half, this
  // value is falsy and is filtered out before the join.
  const halfLabel = half && t(half.time === 'second_half' ? 'second_half' : 'first_half');
  const type = getLeaveTypeLabel(details) || getLeaveTypeLabel(source);
  const wantsSalary = details.is_require_vacation_salary || source.is_require_vacation_salary;

  // Type and half share one value on two lines, such as the type's name above the half's. For the
  // period the preference is reversed: the leave's own dates come before those of the outer
  // request. `??` keeps an `applied_days` of 0.
  return [
    ...getRequestHeaderProperties(details),
    ...(sehaId && !omitSehaId
      ? [{ type: 'copyable-text', labelKey: 'label.seha_id', value: String(sehaId) } as const]
      : []),
    ...getRequestTypeAndStatusProperties(details, [type, halfLabel].filter(Boolean).join('\n')),
    ...(wantsSalary
      ? [
          {
            type: 'text',
            labelKey: 'additionalNeeds',
            value: t('be.payrun_event.action_name.vacation_salary_calculation'),
          } as const,
        ]
      : []),
    {
      type: 'date-range',
      labelKey: 'label.leave_duration',
      from: source.from_date || source.from || details.from_date || details.from || '',
      to: source.to_date || source.to || details.to_date || details.to || '',
      days: source.applied_days ?? details.applied_days,
    },
    ...getLeaveRequestBalanceProperties(details, t),
  ];
}
