/*
 * Turns a parsed leave into what its Seha section shows: a badge, a banner, the rows of the report
 * and the kind of button. A table gives each status its fixed look, and `getSehaViewModel` adapts
 * that to the request at hand. Labels and banner texts stay translation keys for the caller to
 * translate, while the row values are ready to print.
 */
import dayjs from 'dayjs';
import type { PlaceholderValues } from '@/i18n/fillPlaceholders';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import type { SehaShowRequest, SehaVerificationDetails } from './parseSehaShowRequest';
import type { SehaVerificationStatus } from './sehaVerificationStatus';

export type SehaColor = 'success' | 'warning' | 'danger' | 'info';

export type SehaBanner = {
  color: SehaColor;
  title?: TranslationKey;
  /** A key or the service's own words; `<span>` stands around those that lead to support. */
  text: string;
  values?: PlaceholderValues;
};

export type SehaDetailRow = {
  label: TranslationKey;
  value: string;
  /** It isn't what the employee asked for. */
  isMismatch?: boolean;
};

export type SehaViewModel = {
  badge: { text: TranslationKey; color: SehaColor };
  banner: SehaBanner;
  rows: SehaDetailRow[];
  /** What the button says when another ID can be sent. */
  action?: 'verify' | 'retry';
};

type Look = {
  color: SehaColor;
  badge: TranslationKey;
  banner: TranslationKey;
  action?: SehaViewModel['action'];
};

/**
 * The `Record` type demands an entry for each status, so a new status doesn't compile until it has
 * a look. `action` does more than name the button: `canSendSehaId` reads it too, so leaving it
 * out, as for `pending`, also means that no other ID can be sent.
 */
const LOOKS: Record<SehaVerificationStatus, Look> = {
  seha_verified: { color: 'success', badge: 'seha_verified', banner: 'seha_verified_banner' },
  seha_mismatch: {
    color: 'warning',
    badge: 'seha_info_mismatch',
    banner: 'seha_date_and_type_mismatch_description',
  },
  not_found: {
    color: 'danger',
    badge: 'seha_badge_not_found',
    banner: 'seha_report_not_found',
    action: 'retry',
  },
  error: {
    color: 'danger',
    badge: 'seha_verification_error',
    banner: 'seha_report_couldnt_verify',
    action: 'retry',
  },
  canceled: {
    color: 'danger',
    badge: 'seha_report_cancelled',
    banner: 'seha_leave_id_cancelled',
    action: 'retry',
  },
  in_progress: {
    color: 'info',
    badge: 'seha_not_verified',
    banner: 'seha_report_not_ready',
    action: 'retry',
  },
  not_submitted: {
    color: 'info',
    badge: 'seha_no_leave_id',
    banner: 'seha_enter_leave_id',
    action: 'verify',
  },
  pending: {
    color: 'info',
    badge: 'seha_in_progress',
    banner: 'seha_verification_in_progress_banner',
  },
};

/** Whether another check can be asked for. */
export const canSendSehaId = (status: SehaVerificationStatus) => !!LOOKS[status].action;

const DASH = '—';

function write(date: string | undefined, format: string): string {
  // `dayjs(undefined)` means now, whereas `dayjs(null)` is invalid. Without the `null`, a missing
  // date would be shown as today.
  const moment = dayjs(date ?? null);
  return moment.isValid() ? moment.format(format) : DASH;
}

function formatSehaLeaveDateRange({ from, to }: SehaVerificationDetails): string {
  const days = [from, to].map((day) => write(day, 'DD MMM YYYY'));
  // One missing end discards the whole range: a `from` of 2024-03-01 without a `to` gives the dash
  // alone, and `getRows` then drops the row.
  return days.includes(DASH) ? DASH : days.join(' - ');
}

/** What differs between the leave and its report. */
function buildSehaMismatchBanner(report: SehaVerificationDetails | undefined): SehaBanner {
  const { datesMatch, leaveTypeMatch } = report ?? {};
  // Only an explicit `false` narrows the subject, and only while the other answer isn't `false` as
  // well. A type match of `false` with an absent date match gives "leave_type"; two times `false`,
  // or no answers at all, keep "date_and_type".
  let subject: 'date_and_type' | 'leave_type' | 'date' = 'date_and_type';
  if (leaveTypeMatch === false && datesMatch !== false) subject = 'leave_type';
  if (datesMatch === false && leaveTypeMatch !== false) subject = 'date';
  return {
    color: 'warning',
    title: `seha_${subject}_mismatch`,
    text: `seha_${subject}_mismatch_description`,
  };
}

function getRows({ sehaId, report }: SehaShowRequest, t: Translate): SehaDetailRow[] {
  if (!report) return [];
  // The default of 0 sends a missing duration down the same path as a zero one, to an empty value.
  const { sickLeaveId, leaveType, leaveTypeMatch, datesMatch, duration = 0, facilityName } = report;
  // An empty value marks a row as having nothing to show. The ID that was submitted comes before
  // the one that the report names.
  const rows: SehaDetailRow[] = [
    { label: 'label.seha_id', value: sehaId ?? sickLeaveId ?? '' },
    { label: 'seha_leave_type', value: leaveType ?? '', isMismatch: leaveTypeMatch === false },
    {
      label: 'seha_leave_dates',
      value: formatSehaLeaveDateRange(report),
      isMismatch: datesMatch === false,
    },
    {
      label: 'seha_leave_duration',
      value: duration > 0 ? t('label.count_of_days', { count: duration }) : '',
    },
    { label: 'seha_facility_name', value: facilityName ?? '' },
  ];
  // A row without a value goes even if it is marked as a mismatch; the banner still names the
  // difference.
  return rows.filter(({ value }) => value !== '' && value !== DASH);
}

/** What the section says in each state of the check; `number` identifies the employee. */
export function getSehaViewModel(
  request: SehaShowRequest,
  number: string | undefined,
  t: Translate,
): SehaViewModel {
  const { status, sehaId = '', report } = request;
  const { color, badge, banner, action } = LOOKS[status];
  // A report can be present in other states too. Its rows are then held back, though its
  // `checkedAt` still fills the date in the banner.
  const hasReport = status === 'seha_verified' || status === 'seha_mismatch';
  return {
    badge: { text: badge, color },
    banner:
      status === 'seha_mismatch'
        ? buildSehaMismatchBanner(report)
        : {
            // Without a number nobody has done anything wrong yet.
            color: status === 'not_found' && !number ? 'info' : color,
            text: banner,
            values: { id: sehaId, date: write(report?.checkedAt, 'dddd, D MMM, YYYY') },
          },
    rows: hasReport ? getRows(request, t) : [],
    action,
  };
}
