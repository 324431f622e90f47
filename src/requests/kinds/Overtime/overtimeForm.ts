/*
 * Converts overtime between its stored shape and the values of the form. `takeOver` fills the form
 * from stored details, and `getBody` turns the values into the payload, which has the same shape
 * for creating and updating. The approver's variant shares all of this and differs only in its
 * starting values.
 */
import { getDayMinutes } from '@/data/requests/overtime/getDayMinutes';
import type { OvertimeDay } from '@/data/requests/overtime/OvertimeFacts';
import {
  editOvertimeRequest,
  submitOvertimeRequest,
} from '@/data/requests/overtime/overtimeRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import type { RequestAttachmentPayload } from '../../form/attachmentPayloads';
import { getShiftTitle } from '../../form/findShift';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import { type Compensation, EMPTY_OVERTIME, type OvertimeValues } from './OvertimeValues';
import { showMinutes } from './overtimeDays';
import { toRate } from './readRate';

/**
 * `id` may be missing even when the times are there. `takeOver` then marks the day as guessed.
 */
type Shift = { id?: number; shift_start_time?: string; shift_end_time?: string };

/** The fields of stored overtime that the form uses. */
export type OvertimeDetails = Omit<RequestDetails, 'request_days'> & {
  compensation?: Compensation | '' | null;
  approved_compensation?: Compensation | null;
  hour_rate?: number | string | null;
  total_cost_of_hours?: number | string | null;
  employee_shift?: Shift | null;
  request_days?: (OvertimeDay & { employee_shift?: Shift | null })[];
};

type OvertimeRequestPayload = {
  overtime_request: {
    /** Two shifts of one day also count as `multiple`. */
    input_type: 'multiple' | 'single';
    compensation: Compensation | '';
    overtime_logs_attributes: ReturnType<typeof getLogs>;
    hour_rate?: string;
    reason?: string;
    attachments?: RequestAttachmentPayload[];
  };
};

/**
 * Drops `shift_title` and `isShiftGuessed`, which only the form needs. A guessed id is therefore
 * sent just like a known one.
 */
export const getLogs = (days: OvertimeValues['days']) =>
  days.map(({ date, duration, employee_shift_id }) => ({ date, duration, employee_shift_id }));

export const overtimeForm: RequestFormSettings<
  OvertimeValues,
  OvertimeRequestPayload,
  OvertimeDetails
> = {
  page: 'OvertimeRequestSubmission',
  empty: EMPTY_OVERTIME,
  takeOver,
  // An empty reason is sent as undefined rather than as empty text.
  getBody: (overtime, attachments?: RequestAttachmentPayload[]) => ({
    overtime_request: {
      input_type: overtime.days.length > 1 ? 'multiple' : 'single',
      compensation: overtime.compensation,
      overtime_logs_attributes: getLogs(overtime.days),
      hour_rate: toRate(overtime.rate),
      reason: overtime.reason || undefined,
      attachments,
    },
  }),
  create: submitOvertimeRequest,
  update: editOvertimeRequest,
  asksForReview: 'afterCreate',
};

/**
 * As a function declaration it is hoisted, so `overtimeForm` can refer to it above.
 */
function takeOver(details: OvertimeDetails): Partial<OvertimeValues> {
  const { compensation, hour_rate, request_days = [], employee_shift } = details;
  // A shift's own id comes first, then that of the request. If the request has shift 1 and a day
  // has only times, the day gets id 1 and the guessed mark. A rate of 1.5 becomes "1.5", while a
  // missing, empty or zero rate becomes null.
  return {
    compensation: compensation || '',
    rate: hour_rate ? String(hour_rate) : null,
    days: request_days.map(({ employee_shift: shift, ...day }) => ({
      date: toDay(day.date),
      duration: showMinutes(getDayMinutes(day)),
      shift_title: shift ? getShiftTitle(shift) : t('unscheduled'),
      // null is a day without a shift.
      employee_shift_id: shift === null ? undefined : (shift?.id ?? employee_shift?.id),
      ...(shift && !shift.id && { isShiftGuessed: true }),
    })),
  };
}

/** An approver starts from what was approved last, and leaves the rate to the company's rules. */
export const compensationForm: typeof overtimeForm = {
  ...overtimeForm,
  // The overrides must follow the spread, or the requested compensation and the stored rate would
  // win. The days are kept as they are.
  takeOver: (details) => ({
    ...takeOver(details),
    compensation: getStoredCompensation(details),
    rate: null,
  }),
};

/**
 * `||` lets empty text fall through just like null. An approved `time_off_in_lieu` wins over a
 * requested `paid_overtime`, which counts only while nothing is approved.
 */
export function getStoredCompensation(details: OvertimeDetails | undefined): Compensation | '' {
  return details?.approved_compensation || details?.compensation || '';
}
