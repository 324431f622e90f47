/*
 * Connects the correction form to the request service: it sets the starting values, finds the
 * first missing one, builds the body to send and turns a filed request back into form values for
 * editing. For editing, `takeOver` rebuilds each proposal from the clock text of the request,
 * working out the day of the punch again. Checking and sending rely on values already narrowed by
 * `getFiledCorrection`, where a side that is not corrected is null and the record id is that of
 * the loaded day.
 */
import type { EmployeeShift } from '@/data/attendance/AttendanceDayRecord';
import type { AttendanceLog } from '@/data/attendance/AttendanceLog';
import {
  submitCorrectionRequest,
  updateCorrectionRequest,
} from '@/data/requests/correction/correctionRequestActions';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { type TranslationKey, t } from '@/i18n/i18n';
import { readClockText } from '@/utils/shiftTimes';
import type { RequestAttachmentPayload } from '../../form/attachmentPayloads';
import { toDay } from '../../form/formDays';
import type { RequestFormSettings } from '../../form/RequestFormSettings';
import {
  CORRECTION_REASONS,
  type CorrectionValues,
  EMPTY_CORRECTION,
  type Proposal,
  type Side,
} from './CorrectionValues';
import { getPunchOffset, proposePunch, proposeTime } from './proposals';
import { getDayOffset, isArrivalOnEve } from './timeWindows';

/** A punch whose time is null is not corrected. */
type MissingPunchRequestPayload = {
  missing_punch_request: {
    attendance_record_id: number | null;
    /** "10 March, 2026 09:15 AM" */
    in_time: string | null;
    out_time: string | null;
    /**
     * Null when the time was entered by hand, otherwise the id of the recorded punch that was
     * chosen.
     */
    in_time_log_id: string | null;
    out_time_log_id: string | null;
    employee_shift_id?: number;
    reason: string | null;
    justification?: string;
    attachments?: RequestAttachmentPayload[];
  };
};

/** Expects values from `getFiledCorrection`. */
export const correctionForm: RequestFormSettings<
  CorrectionValues,
  MissingPunchRequestPayload,
  CorrectionDetails
> = {
  page: 'CorrectionRequestSubmission',
  empty: EMPTY_CORRECTION,
  // The page may be opened without a day; the form then starts with an empty date, which
  // `findCorrectionFault` reports first.
  start: ({ correctionRequestData: { date, shiftIndex } = {} }) => ({
    date: date ?? '',
    shiftIndex: shiftIndex ?? 0,
  }),
  takeOver,
  findFault: findCorrectionFault,
  // Numeric ids are sent as text, for example 1440 as "1440". An empty justification becomes
  // undefined instead of an empty string.
  getBody: (correction, attachments) => ({
    missing_punch_request: {
      attendance_record_id: correction.recordId,
      in_time: correction.in?.moment ?? null,
      out_time: correction.out?.moment ?? null,
      in_time_log_id: correction.in?.logId ? String(correction.in.logId) : null,
      out_time_log_id: correction.out?.logId ? String(correction.out.logId) : null,
      employee_shift_id: correction.shiftId ?? undefined,
      reason: correction.cause,
      justification: correction.justification || undefined,
      attachments,
    },
  }),
  create: submitCorrectionRequest,
  update: updateCorrectionRequest,
  stays: { afterCreate: 500, afterUpdate: 500 },
  asksForReview: 'always',
};

/** The first value that is missing, for the alert after "Submit". */
function findCorrectionFault(correction: CorrectionValues): TranslationKey | undefined {
  if (!correction.date) return 'kindly_select_a_date';
  // Null means that the side is not corrected, which is fine for one side but not for both. An
  // empty moment means that a punch without a time was proposed.
  const proposals = [correction.in, correction.out].filter((proposal) => proposal !== null);
  if (proposals.length === 0 || proposals.some(({ moment }) => !moment)) {
    return 'kindly_enter_proposed_correction_time';
  }
  // The record id comes from the loaded day and not from a field, so there is no input to point
  // the user to, and the message is a general one.
  if (!correction.recordId) return 'something_went_wrong';
  return correction.cause ? undefined : 'pleaseSelectReason';
}

type CorrectionDetails = RequestDetails & {
  date?: string;
  reason?: string | null;
  in_time?: string | null;
  out_time?: string | null;
  in_time_log?: AttendanceLog | null;
  out_time_log?: AttendanceLog | null;
  employee_shift?: Partial<EmployeeShift> | null;
};

/** The proposal of the edited request: one of the day's punches, or a time entered by hand. */
function proposeAgain(details: CorrectionDetails, side: Side): Proposal | null {
  const { in_time, employee_shift: shift } = details;
  const day = toDay(details.date);
  // `side` is "in" or "out", so this reads `in_time` or `out_time`, and the next line the log that
  // belongs to it.
  const text = details[`${side}_time`];
  const punch = details[`${side}_time_log`];
  const minute = readClockText(text);
  // Compared with undefined because midnight is minute 0, which is a valid time.
  if (!text || minute === undefined) return null;
  // The day of a clock-out depends on the arrival, so the best known one is used: the proposed,
  // then the recorded, then the scheduled start.
  const arrivalTime = in_time || shift?.in_time || shift?.shift_start_time || '';
  const isOnEve = isArrivalOnEve(day, arrivalTime, shift?.in_time_log, shift);
  const arrival = { time: arrivalTime, isOnEve };
  // The punch is proposed again only if its time is still the requested one. With a log at 09:20
  // AM and a requested 09:00 AM, the time counts as entered by hand and the id is dropped.
  if (punch?.id && punch.punch_time === text) {
    return proposePunch(day, punch, getPunchOffset(punch, { day, side, arrival, shift }));
  }
  // Minutes beyond 59 carry over into hours: 10:15 PM is minute 1335, which gives 22:15. The date
  // is arbitrary, since `proposeTime` takes only the clock time from it and the day from `day`.
  const time = new Date(2000, 0, 1, 0, minute);
  return proposeTime(t, day, time, getDayOffset(side, arrival, text, shift));
}

/**
 * A reason that is not among `CORRECTION_REASONS` becomes null, so the user has to select one
 * again before submitting.
 */
function takeOver(request: CorrectionDetails): Partial<CorrectionValues> {
  const { date, reason, justification, employee_shift } = request;
  // A side with a proposal is marked as open. Without one, the flag is null and not false, which
  // leaves it to `getOpenSides` to open the side if its punch is missing.
  const proposals = { in: proposeAgain(request, 'in'), out: proposeAgain(request, 'out') };
  return {
    ...proposals,
    isInOpen: proposals.in && true,
    isOutOpen: proposals.out && true,
    date: toDay(date),
    shiftId: employee_shift?.id ?? null,
    cause: CORRECTION_REASONS.find((each) => each === reason) ?? null,
    justification: justification ?? '',
  };
}
