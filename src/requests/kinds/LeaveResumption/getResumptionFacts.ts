/*
 * Derives what is shown about a return from a leave: its day, the duration and deducted balance of
 * the leave, and the sick-leave years it used. A cancellation carries the return that it cancels
 * in `request`, so the dates are read from there, while the leave type and the deducted balance
 * are read from the outer record.
 */
import { getSickYears, type SickYear } from '@/data/requests/leave/getSickYears';
import type { LeaveFacts, LeavePayRate } from '@/data/requests/leave/LeaveFacts';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { RequestDetailsProperty } from '../../details/properties/RequestDetailsProperty';
import { withDashes } from '../../details/properties/withValues';

type Leave = {
  applied_days?: number | string | null;
  leave_pay_rates?: LeavePayRate[] | null;
  leave_type?: { label?: string | null; leave_type?: string | null; name?: string | null } | null;
};

/** A return from a leave; `leave_request` is the leave that it ends. */
export type ResumptionDetails = Omit<RequestDetails, 'leave_request' | 'request'> &
  Partial<Pick<LeaveFacts, 'leave_pay_rates' | 'total_deducted_and_reserved_balance'>> & {
    request_name_i18n?: string | null;
    leave_request?: Leave | null;
    request?: ResumptionDetails | null;
  };

/** Types of leave that are not deducted from a balance. */
const WITHOUT_BALANCE = ['Unpaid', 'Emergency'];

/**
 * A cancellation without a nested request falls back to its own record, so callers get a record in
 * either case.
 */
const getDatedRecord = (details: ResumptionDetails) =>
  details.is_cancellation_request ? (details.request ?? details) : details;

export const getReturnDate = (details: ResumptionDetails) => getDatedRecord(details).return_date;

export function getLeaveProperties(details: ResumptionDetails): RequestDetailsProperty[] {
  const { from, to, leave_request } = getDatedRecord(details);
  const { leave_type, total_deducted_and_reserved_balance: deducted } = details;
  // The type comes as an object or as plain text. `typeof null` is 'object' too, hence the
  // optional chaining.
  const name = typeof leave_type === 'object' ? leave_type?.name : leave_type;
  return [
    from && to
      ? {
          type: 'date-range',
          labelKey: 'leave_duration',
          from,
          to,
          days: leave_request?.applied_days,
        }
      : { type: 'text', labelKey: 'leave_duration', value: '--' },
    ...(WITHOUT_BALANCE.includes(name ?? '')
      ? []
      : withDashes([{ type: 'days', labelKey: 'deducted_balance', value: deducted }])),
  ];
}

export function getTakenSickYears(details: ResumptionDetails): SickYear<LeavePayRate>[] {
  const { leave_request, leave_pay_rates, request } = details;
  if (leave_request?.leave_type?.leave_type !== 'sick') return [];
  // The first list that is not null wins, even an empty one: an empty list on the details hides
  // the rates of the leave.
  return getSickYears(
    leave_pay_rates ?? leave_request.leave_pay_rates ?? request?.leave_pay_rates ?? [],
  );
}
