/*
 * Maps a request or attendance status to the colours and label value of its badge. A table links
 * each status to a tone, which is a function that picks three colours from a palette, so the same
 * table serves whichever palette the caller passes. `getStatus` finds the row, runs its tone and
 * returns the parts by name.
 */
import type { RequestStatus } from '@/data/requests/RequestStatus';
import { appColors } from './appColors';
import type { Palette } from './KELVO';

export type StatusColors = {
  backgroundColor: string;
  textColor: string;
  borderColor: string;
  /** The status value, or for an attendance day the translation key of its label. */
  value: string;
};

/**
 * The order is background, text, border. `getStatus` takes them apart by position, and as all
 * three are strings, the compiler won't notice a swap.
 */
type Tone = (palette: Palette) => readonly [background: string, text: string, border: string];

const warning: Tone = (p) => [p.Warning50, p.Warning700, p.Warning700];
/**
 * The text colour is fixed, so it stays the same in every palette.
 */
const late: Tone = (p) => [p.YELLOW_LIGHT, '#93370D', p.Warning600];
const success: Tone = (p) => [p.Success50, p.Success700, p.Success700];
const danger: Tone = (p) => [p.Error50, p.Error700, p.Error700];
const ended: Tone = (p) => [p.GRAY100, p.Gray700, p.Gray700];
const neutral: Tone = (p) => [p.NATURAL_GRAY_LIGHT, p.PRIMARY_COLOR, p.PRIMARY_COLOR];
const inReview: Tone = (p) => [p.PRIMARY_COLOR2, p.WHITE, p.WHITE];
const settled: Tone = (p) => [
  p.Feedback_Success_Lighter2,
  p.Feedback_Success_darker,
  p.Feedback_Success_darker,
];
const opened: Tone = (p) => [
  p.FeedbackWarning_Lighter2,
  p.FeedbackWarningDarker,
  p.FeedbackWarningDarker,
];
// From `appColors`, because the theme has no cyan.
const compensation: Tone = () => [appColors.Cyan50, appColors.DarkCyan, appColors.Cyan50];
/**
 * The look of a status that the table doesn't have. The table's own 'other' row uses different
 * colours.
 */
const other: Tone = (p) => [p.GrayModern100, p.GrayModern600, p.PRIMARY_COLOR];

type Look = readonly [tone: Tone, value: string];

/**
 * Keys must be lower case, because `getStatus` lowers the status before the lookup. `satisfies`
 * makes a `RequestStatus` without a row a compile error, while still allowing further keys such as
 * 'late in'.
 */
const STATUS_COLORS = new Map<string, Look>(
  Object.entries({
    pending: [warning, 'pending'],
    draft: [(p) => [p.LIGHT_GRAY_3, p.PRIMARY_COLOR2, p.StatusBorder], 'draft'],
    adjusted: [(p) => [p.WarningYellow, p.PRIMARY_COLOR2, p.UtilityWarning], 'adjusted'],
    pending_for_correction: [warning, 'pending'],
    'late in': [late, 'status.late_in'],
    'early out': [late, 'early_out'],
    approved: [success, 'approved'],
    earned_salary: [success, 'approved'],
    paid: [success, 'paid'],
    inprocess: [neutral, 'inprocess'],
    policy_compliant_issue: [(p) => [p.UtilityWarning, p.WHITE, p.WHITE], 'policy_compliant_issue'],
    missing_info: [(p) => [p.borderError, p.WHITE, p.WHITE], 'missing_info'],
    failed: [warning, 'failed'],
    rejected: [danger, 'rejected'],
    received: [settled, 'unknown'],
    open: [opened, 'open'],
    closed: [settled, 'closed'],
    cancelled_by_employee: [ended, 'cancelled_by_employee'],
    expired: [ended, 'expired'],
    cancelled: [ended, 'cancelled'],
    other: [(p) => [p.PRIMARY50, p.PRIMARY700, p.PRIMARY700], 'other'],
    cancellation: [danger, 'cancellation'],
    unknown: [neutral, 'unknown'],
    'no record': [neutral, 'no_record'],
    submitted: [success, 'submitted'],
    in_review: [inReview, 'in_review'],
    'in review': [inReview, 'in_review'],
    no_policy: [danger, 'no_policy'],
    paid_overtime: [compensation, 'paid_overtime'],
    time_off_in_lieu: [compensation, 'time_off_in_lieu'],
    exception: [warning, 'exception'],
    eligible: [success, 'eligible'],
  } satisfies Record<RequestStatus, Look> & Record<string, Look>),
);

/**
 * 'Approved' becomes 'approved' and gives `Success50`, `Success700`, `Success700` and the value
 * 'approved'. Null, undefined, an empty string and an unlisted status get the `other` tone with
 * the value 'unknown'.
 */
export function getStatus(status: string | null | undefined, palette: Palette): StatusColors {
  const [tone, value] = STATUS_COLORS.get(status?.toLowerCase() ?? '') ?? [other, 'unknown'];
  const [backgroundColor, textColor, borderColor] = tone(palette);
  return { backgroundColor, textColor, borderColor, value };
}
