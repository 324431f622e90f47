/*
 * Turns a parsed leave request into what the section on Seha's check displays: a badge, a banner,
 * rows with the report's details and, where another check is possible, a footer. The status is
 * resolved and normalised first and then picks one builder from a table; a status that normalises
 * to null gives no view. The builders share small helpers for colours, icons and the ID of the
 * leave. Separate functions decide whether the section appears at all and prepare the ids for a
 * submit.
 */
import { getLeaveTypeName } from '@/data/requests/seha/getLeaveTypeName';
import type { SehaLeaveRequest } from '@/data/requests/seha/SehaLeaveRequest';
import { isSehaEligibleLeaveType } from '@/data/requests/seha/sehaEligibility';
import {
  DASH,
  formatSehaLeaveDateRange,
  formatSehaLeaveDuration,
  formatSehaReportReadyDate,
  getEmployeeDocumentLabelKey,
} from '@/data/requests/seha/sehaFormatters';
import {
  getSehaEmployeeDocumentNumber,
  getSehaLeaveId,
  getSehaReportCheckedAt,
  resolveSehaLeaveId,
  type SehaShowRequest,
  type SehaVerificationDetails,
} from '@/data/requests/seha/sehaRequestParsers';
import {
  normalizeSehaVerificationStatus,
  resolveSehaVerificationStatus,
  type SehaVerificationStatus,
} from '@/data/requests/seha/sehaVerificationStatus';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import type { PlaceholderValues } from '@/i18n/fillPlaceholders';
import { type TranslationKey, t } from '@/i18n/i18n';

export type SehaColor = 'success' | 'warning' | 'danger' | 'info';
export type SehaAccordionBadge = { text: string; appearance: SehaColor; iconLeading: string };

export type SehaBanner = {
  title?: string;
  description: string;
  color: SehaColor;
  leadingIcon: string;
  /** In the text, `<span>` encloses the link to support. */
  descriptionContactSupportLink?: boolean;
  /**
   * Names the same text as `description`, so that it can be built again with the link in it. The
   * values are only needed if the text has placeholders.
   */
  descriptionI18nKey?: TranslationKey;
  descriptionI18nValues?: PlaceholderValues;
};

export type SehaDetailRow = {
  key: string;
  label: string;
  value: string;
  /** The value differs from the requested leave. */
  showWarningIcon?: boolean;
};

export type SehaFooterModel = {
  /**
   * `verify` is set for a leave without a submitted ID, `retry` by the other builders that give a
   * footer.
   */
  action?: 'retry' | 'verify';
  sehaId?: string;
  sehaIdEditable?: boolean;
  sehaIdPlaceholderKey?: TranslationKey;
  showNationalId?: boolean;
  nationalId?: string;
  documentLabelKey?: TranslationKey;
  employeeId?: number;
};

export type SehaViewModel = {
  accordionBadge: SehaAccordionBadge;
  banner: SehaBanner;
  detailRows: SehaDetailRow[];
  /** Absent when the leave can't be checked again. */
  footer?: SehaFooterModel;
};

/**
 * `fallback` is a mismatch for which neither flag is false, so that it isn't known what differs.
 */
export type SehaMismatchBannerVariant =
  'dateOnly' | 'leaveTypeOnly' | 'dateAndLeaveType' | 'fallback';

/**
 * Shared by `dateAndLeaveType` and `fallback`: if the flags don't tell what differs, the text
 * names both.
 */
const BOTH = {
  title: 'seha_date_and_type_mismatch',
  description: 'seha_date_and_type_mismatch_description',
} as const;

export const SEHA_MISMATCH_BANNER_I18N = {
  dateAndLeaveType: BOTH,
  leaveTypeOnly: {
    title: 'seha_leave_type_mismatch',
    description: 'seha_leave_type_mismatch_description',
  },
  dateOnly: { title: 'seha_date_mismatch', description: 'seha_date_mismatch_description' },
  fallback: BOTH,
} as const satisfies Record<
  SehaMismatchBannerVariant,
  { title: TranslationKey; description: TranslationKey }
>;

const BADGE_ICONS: Record<SehaColor, string> = {
  success: IconEnum.CircleCheckSolid,
  warning: IconEnum.TriangleExclamation,
  danger: IconEnum.CircleExclamation,
  info: IconEnum.CircleInfo,
};

/**
 * Differs from the icons of the badge in all colours but `success`. In both tables the `Record`
 * type demands an icon for a colour that is added.
 */
const BANNER_ICONS: Record<SehaColor, string> = {
  success: IconEnum.CircleCheckSolid,
  warning: IconEnum.TriangleExclamationSolid,
  danger: IconEnum.CircleExclamationSolid,
  info: IconEnum.CircleInfoSolid,
};

const badge = (color: SehaColor, text: TranslationKey): SehaAccordionBadge => ({
  text: t(text),
  appearance: color,
  iconLeading: BADGE_ICONS[color],
});

export const buildSehaBanner = (color: SehaColor, description: string): SehaBanner => ({
  description,
  color,
  leadingIcon: BANNER_ICONS[color],
});

type Matches = Partial<Pick<SehaVerificationDetails, 'dates_match' | 'leave_type_match'>>;

/**
 * Only `false` counts as a difference; an absent flag means that nothing is known. With
 * `leave_type_match: false` alone the result is `leaveTypeOnly`, with `dates_match: false` as well
 * it is `dateAndLeaveType`, and with no flags `fallback`.
 */
export function getSehaMismatchBannerVariant({
  dates_match,
  leave_type_match,
}: Matches): SehaMismatchBannerVariant {
  if (leave_type_match === false)
    return dates_match === false ? 'dateAndLeaveType' : 'leaveTypeOnly';
  return dates_match === false ? 'dateOnly' : 'fallback';
}

/** What differs between the leave and its report. */
export function buildSehaMismatchBanner(
  details: Matches,
): SehaBanner & { variant: SehaMismatchBannerVariant } {
  const variant = getSehaMismatchBannerVariant(details);
  const { title, description } = SEHA_MISMATCH_BANNER_I18N[variant];
  return { ...buildSehaBanner('warning', t(description)), title: t(title), variant };
}

/** Without a number the missing report isn't an error yet. */
export const buildNotFoundStatusBanner = (documentNumber?: string | null): SehaBanner =>
  buildSehaBanner(documentNumber?.trim() ? 'danger' : 'info', t('seha_report_not_found'));

/**
 * An unknown ID becomes an empty text, so the placeholder gets a value in either case.
 */
const getIdValues = (request: SehaShowRequest) => ({ id: resolveSehaLeaveId(request) ?? '' });

export const formatSehaIdBanner = (key: TranslationKey, request: SehaShowRequest): string =>
  t(key, getIdValues(request));

export const formatSehaReportReadyBanner = (checkedAt?: string | null): string =>
  t('seha_report_not_ready', { date: formatSehaReportReadyDate(checkedAt) });

/**
 * Lists the report's details in a fixed order. A value that is unknown is written as an empty
 * text, and its row is dropped at the end.
 */
function getDetailRows(request: SehaShowRequest): SehaDetailRow[] {
  const report = request.seha_verification_details;
  if (!report) return [];
  const { leave_dates, leave_duration = 0, leave_type, facility_name = '' } = report;
  // The formatter can return `DASH` instead of a range. Below, that becomes an empty text, so the
  // row vanishes rather than showing a lone dash.
  const range = formatSehaLeaveDateRange(leave_dates.from, leave_dates.to);
  const rows: SehaDetailRow[] = [
    { key: 'seha_leave_id', label: t('label.seha_id'), value: getSehaLeaveId(request) ?? '' },
    {
      key: 'seha_leave_type',
      label: t('seha_leave_type'),
      value: leave_type,
      showWarningIcon: report.leave_type_match === false,
    },
    {
      key: 'seha_leave_dates',
      label: t('seha_leave_dates'),
      value: range === DASH ? '' : range,
      showWarningIcon: report.dates_match === false,
    },
    {
      key: 'seha_leave_duration',
      label: t('seha_leave_duration'),
      value: leave_duration > 0 ? formatSehaLeaveDuration(leave_duration) : '',
    },
    { key: 'facility_name', label: t('seha_facility_name'), value: facility_name },
  ];
  // A warning icon goes with its row: if `dates_match` is false but there is no range to show,
  // neither the row nor the icon appears, and only the banner tells of the difference.
  return rows.filter(({ value }) => value !== '');
}

/**
 * `sehaId` may be undefined here; `useSehaIdForm` then starts with an empty field.
 */
const getRetryFooter = (request: SehaShowRequest): SehaFooterModel => ({
  action: 'retry',
  sehaId: resolveSehaLeaveId(request),
  sehaIdEditable: true,
});

/**
 * Holds functions, not finished views, so texts are translated when a view is built and not once
 * on import. The `Record` type demands a builder for a status that is added.
 */
const BUILDERS: Record<SehaVerificationStatus, (request: SehaShowRequest) => SehaViewModel> = {
  // There is no footer here, nor for `seha_mismatch` and `pending`. `useSehaVerification` then
  // returns no action and no beneficiary.
  seha_verified: (request) => ({
    accordionBadge: badge('success', 'seha_verified'),
    banner: buildSehaBanner('success', t('seha_verified_banner')),
    detailRows: getDetailRows(request),
  }),
  // Without details neither flag is false, so the banner takes the `fallback` text and no rows are
  // listed.
  seha_mismatch: (request) => ({
    accordionBadge: badge('warning', 'seha_info_mismatch'),
    banner: buildSehaMismatchBanner(request.seha_verification_details ?? {}),
    detailRows: getDetailRows(request),
  }),
  // The only status whose footer carries the employee's identity. The number also sets the colour
  // of the banner, which `useSehaVerification` may build again with the number from the look-up.
  not_found: (request) => {
    const nationalId = getSehaEmployeeDocumentNumber(request);
    return {
      accordionBadge: badge('danger', 'seha_badge_not_found'),
      banner: buildNotFoundStatusBanner(nationalId),
      detailRows: [],
      footer: {
        ...getRetryFooter(request),
        showNationalId: true,
        nationalId,
        documentLabelKey: getEmployeeDocumentLabelKey(),
        employeeId: request.employee?.id,
      },
    };
  },
  // The finished description and the key with its values come from the same key and the same ID.
  // Change them together, or the text with the link will differ from the plain one.
  error: (request) => ({
    accordionBadge: badge('danger', 'seha_verification_error'),
    banner: {
      ...buildSehaBanner('danger', formatSehaIdBanner('seha_report_couldnt_verify', request)),
      descriptionContactSupportLink: true,
      descriptionI18nKey: 'seha_report_couldnt_verify',
      descriptionI18nValues: getIdValues(request),
    },
    detailRows: [],
    footer: getRetryFooter(request),
  }),
  canceled: (request) => ({
    accordionBadge: badge('danger', 'seha_report_cancelled'),
    banner: buildSehaBanner('danger', formatSehaIdBanner('seha_leave_id_cancelled', request)),
    detailRows: [],
    footer: getRetryFooter(request),
  }),
  // Not to be confused with `pending`: the badge text `seha_in_progress` belongs to that one. Here
  // the banner gives a date and the check can be repeated.
  in_progress: (request) => ({
    accordionBadge: badge('info', 'seha_not_verified'),
    banner: buildSehaBanner('info', formatSehaReportReadyBanner(getSehaReportCheckedAt(request))),
    detailRows: [],
    footer: getRetryFooter(request),
  }),
  // Takes nothing from the request, as there is no ID to fill in, only a placeholder to show.
  not_submitted: () => ({
    accordionBadge: badge('info', 'seha_no_leave_id'),
    banner: buildSehaBanner('info', t('seha_enter_leave_id')),
    detailRows: [],
    footer: { action: 'verify', sehaIdPlaceholderKey: 'label.placeholder.enter_seha_id' },
  }),
  pending: () => ({
    accordionBadge: badge('info', 'seha_in_progress'),
    banner: {
      ...buildSehaBanner('info', t('seha_verification_in_progress_banner')),
      descriptionContactSupportLink: true,
      descriptionI18nKey: 'seha_verification_in_progress_banner',
    },
    detailRows: [],
  }),
};

type StatusPlaces = Pick<
  SehaLeaveRequest,
  'leave_type' | 'leave_type_name' | 'metadata' | 'seha_verification_status'
>;

/**
 * Used both for the visibility of the section and for its view model, so the two agree on whether
 * there is a status.
 */
const getStatus = (request: StatusPlaces) =>
  normalizeSehaVerificationStatus(resolveSehaVerificationStatus(request));

/** Only approvers see the state of the check, not the employee. */
export const shouldShowSehaVerificationSection = (
  request: StatusPlaces,
  showSehaFeatures: boolean,
  isHrList = false,
): boolean =>
  isHrList &&
  showSehaFeatures &&
  isSehaEligibleLeaveType(getLeaveTypeName(request)) &&
  getStatus(request) !== null;

/** The content of the section for the state of the check. */
export function getSehaViewModel(request: SehaShowRequest): SehaViewModel | null {
  const status = getStatus(request);
  // A null status is returned as it is, and the caller has to handle it.
  return status && BUILDERS[status](request);
}

export type SehaSubmitIds = { employeeId?: number; leaveRequestId?: number };

/** The ids of the employee and the leave for a check; unknown ones are left out. */
export function buildSehaSubmitIds({
  id,
  employee,
}: {
  id?: unknown;
  employee?: { id?: unknown } | null;
}): SehaSubmitIds {
  // `Number(undefined)` is NaN and `Number(null)` is 0, and the filter drops both. For `{ id:
  // '17', employee: { id: 0 } }` only `leaveRequestId: 17` is left.
  const ids = { employeeId: Number(employee?.id), leaveRequestId: Number(id) };
  return Object.fromEntries(
    Object.entries(ids).filter(([, value]) => Number.isFinite(value) && value > 0),
  );
}
