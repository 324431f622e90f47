/*
 * Defines how the leave form starts, is checked, and is translated to and from the service's
 * format. `takeOver` turns an existing request into form values, and `getBody` turns form values
 * into the request that `create` or `update` sends. `findPeriodFault` is exported for use on its
 * own, and `findFault` builds on it.
 */
import type { LeaveDetails } from '@/data/requests/leave/LeaveDetails';
import { submitLeaveRequest, updateLeaveRequest } from '@/data/requests/leave/leaveRequestActions';
import type { TranslationKey } from '@/i18n/i18n';
import { showDay, toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { findVisaFault, takeOverVisa } from '../../form/visaValues';
import { EMPTY_LEAVE, type LeaveValues } from './LeaveValues';
import { isAnnualRequest } from './leaveRules';

/** The first value that is missing in type or dates; "Submit" is disabled until there is none. */
export function findPeriodFault(leave: LeaveValues): TranslationKey | undefined {
  if (!leave.type) return 'kindly_select_leave_type';
  // A half day needs one day and a half; `to` isn't looked at in this mode.
  if (leave.mode === 'half') {
    if (!leave.from) return 'kindly_select_on_what_day';
    return leave.half ? undefined : 'kindly_select_on_what_time';
  }
  // Checks only that both days are picked, not their order.
  if (!leave.from) return 'kindly_select_from_date';
  return leave.to ? undefined : 'kindly_select_end_date';
}

/** Expects values from `getFiledLeave`, without those for which the form has no field. */
export const leaveForm: RequestFormSettings<LeaveValues, { leave_request: object }, LeaveDetails> =
  {
    page: 'LeaveRequestSubmission',
    empty: EMPTY_LEAVE,
    // A date passed on by the previous screen fills both ends, which makes a leave of one day.
    start: ({ leaveRequestData }) => {
      const day = toDay(leaveRequestData?.date);
      return { from: day, to: day };
    },
    takeOver,
    // The period comes first, so a visa fault appears only once type and dates are complete. Visa
    // values are ignored while no visa is wanted.
    findFault: (leave) =>
      findPeriodFault(leave) ?? (leave.wantsVisa ? findVisaFault(leave) : undefined),
    // `|| undefined` turns empty texts and false into undefined, and JSON leaves such keys out.
    // The wishes for vacation salary, visa and ticket are sent even when false, so an edit can
    // withdraw them.
    getBody: (leave, attachments) => ({
      leave_request: {
        leave_type_id: leave.type?.id,
        from: leave.from,
        to: leave.to || undefined,
        half_day_leave: leave.mode === 'half' && leave.half ? { time: leave.half } : undefined,
        toil_balance_deduction_enabled: leave.usesToilFirst || undefined,
        is_pregnancy_leave: leave.isPregnancy || undefined,
        is_require_vacation_salary: leave.wantsVacationSalary,
        seha_id: leave.sehaId || undefined,
        archive_leave_request: leave.isArchived || undefined,
        reason: leave.reason || undefined,
        attachments,
        ...getVisa(leave),
        ...getTicket(leave),
      },
    }),
    create: submitLeaveRequest,
    update: updateLeaveRequest,
    stays: { afterCreate: 2000, afterUpdate: 2000 },
    asksForReview: 'always',
  };

/**
 * Returns only part of the values; the rest must come from `EMPTY_LEAVE`. `half` isn't among them,
 * so an edited half-day leave has the right mode but its half must be picked again.
 */
function takeOver(request: LeaveDetails): Partial<LeaveValues> {
  const { leave_type: type, exit_reentry_info: visa, half_day_leave: half, ticket_info } = request;
  const isAnnual = isAnnualRequest(request);
  // Only an annual leave without a half day gets "range". Other types get "half", the same mode as
  // in `EMPTY_LEAVE`, so the mode alone doesn't show that a leave is a half day.
  const mode = isAnnual && !half ? 'range' : 'half';
  // `flatMap` drops family members without an ID: an entry with ID 3 and one without give `[3]`.
  // The visa values are spread in only when the request has a visa, so they don't replace the
  // empty ones otherwise.
  return {
    type: type ?? null,
    mode,
    from: toDay(request.from),
    to: toDay(request.to),
    usesToilFirst: !!request.toil_balance_deduction_enabled,
    isPregnancy: !!request.is_pregnancy_leave,
    wantsVacationSalary: !!request.is_require_vacation_salary,
    // A half-day leave has no ticket.
    wantsTicket: !!request.require_ticket && !(isAnnual && mode === 'half'),
    ticketFamily: (ticket_info?.family_details ?? []).flatMap(({ id }) => id ?? []),
    ...(request.is_re_entry_exit && {
      wantsVisa: true,
      ...takeOverVisa(visa),
    }),
    sehaId: String(request.seha_id ?? ''),
  };
}

/**
 * The flag is always sent, the details only with a visa. Visa values that were filled in before
 * the wish was withdrawn are therefore not sent.
 */
const getVisa = ({ wantsVisa, visaType, visaPeriod, visaNeededBefore }: LeaveValues) => ({
  is_re_entry_exit: wantsVisa,
  exit_reentry_info_attributes: wantsVisa
    ? {
        entry_type: visaType,
        period: visaPeriod,
        apply_date: showDay(visaNeededBefore),
        include_user: false,
      }
    : undefined,
});

/**
 * The list of family members is left out when it is empty, rather than sent as an empty array.
 */
const getTicket = ({ wantsTicket, ticketFamily }: LeaveValues) => ({
  require_ticket: wantsTicket,
  ...(wantsTicket && {
    require_flight_ticket: true,
    flight_ticket_request: null,
    ticket_info_attributes: {
      include_user: false,
      ...(ticketFamily.length > 0 && { family_detail_ids: ticketFamily }),
    },
  }),
});
