/*
 * Builds short card lines that mostly have an icon and a value but no title.
 * `filterRequestDetailV2` looks up one function in `ROWS`, first by the full request type and then
 * by its kind, and hands it the item, the request, the currency and the verification flag.
 * Amounts, dates and durations are formatted here, so the card receives finished texts. Neither
 * the request number nor a "cancellation" pill is added.
 */
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { type RequestKind, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import type { ListedRequest, RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import { getAppLocale, t } from '@/i18n/i18n';
import { formatAmount, SAR_CURRENCY_CODE } from '@/utils/amounts';
import { formatInEnglish } from '@/utils/dateFormats';
import { minutes_to_hhmm } from '@/utils/durations';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { roundDays } from '@/utils/roundDays';
import type { RequestDetailRow } from './RequestDetailRow';
import {
  DAY,
  FULL_DAY,
  formatDate,
  formatRange,
  getDayRange,
  getLeaveTypeLabel,
  getSehaRows,
  type RowSource,
  toNames,
  toTypes,
} from './rowTexts';

type Text = string | null | undefined;
type Rows = (source: RowSource) => RequestDetailRow[];

/** For dates that show the English month in every language. */
const ENGLISH_DAY = 'DD MMMM, YYYY';
const MAX_CHANGES = 3;

/**
 * A missing text becomes an empty string, so the line and its icon remain. Functions that want no
 * line must leave it out themselves, as the one for missing punches does.
 */
const value = (Icon: RequestDrawing, text: Text): RequestDetailRow => ({ Icon, value: text ?? '' });
const pills = (Icon: RequestDrawing, types: Text[]): RequestDetailRow => ({
  Icon,
  types: toTypes(types),
});

/**
 * Formats in English whatever the app's language is, and gives "-" for a missing date.
 */
const formatEnglishDay = (date: Text) =>
  date ? keepLeftToRight(formatInEnglish(date, ENGLISH_DAY)) : '-';

/**
 * A cost that is missing or zero is looked up in `metadata` instead. The rate is added only if
 * there is one: 50 with a rate of 1.5 becomes "50.00 SAR (X1.5)".
 */
function overtimeCost({ request, currency }: RowSource): string {
  const cost = request.total_cost_of_hours || request.metadata?.total_cost_of_hours;
  const rate = request.hour_rate ? ` (X${request.hour_rate})` : '';
  return formatAmountWithCurrencySymbol(cost, currency) + rate;
}

/** The leading space separates the dates from the icon. */
function leavePeriod({ from, to, applied_days }: ListedRequest): string {
  // A missing `applied_days` counts as zero, so the text still ends in "(0 days)".
  const days = t('label.count_of_days', { count: roundDays(Number(applied_days ?? 0)) });
  return ` ${formatRange(from, to, 'DD MMM YYYY')} (${days})`;
}

/**
 * The service sends payroll amounts as numbers or strings. An amount of zero is shown as `none`.
 */
const payrunAmount =
  (none: string): Rows =>
  ({ request }) => {
    // `|| 0` turns the NaN of a missing or unreadable amount into zero, which then shows `none`.
    // The string "1234.5" becomes "1,234.5"; the fixed locale keeps these separators in every
    // language.
    const amount = Number(request.payrun_amount) || 0;
    return [value('banknote', amount === 0 ? none : amount.toLocaleString('en-US'))];
  };

/**
 * Takes only the two dates, so it works on a request as well as on the `metadata` of a loan's
 * cancellation, which may be missing.
 */
const loanPeriod = (dates: Pick<ListedRequest, 'issue_date' | 'return_date'> | null | undefined) =>
  value('calendar', formatRange(dates?.issue_date, dates?.return_date, 'MMM YYYY'));

const loanAmount = ({ request, currency }: RowSource) =>
  value('banknote', formatAmountWithCurrencySymbol(request.amount, currency));

/**
 * Settlements show a plain "0" for an empty amount, while regular reviews show the formatted zero,
 * "0.00".
 */
const settlement = payrunAmount('0');

/**
 * A loan's cancellation needs its own name here because its dates lie in a different place from
 * those of the loan.
 */
type CardName = RequestKind | 'LoanCancellationRequest';

/**
 * Null for kinds without such a card. A request that cancels another one has the same lines as that
 * one.
 */
const ROWS: Readonly<Record<CardName, Rows | null>> = {
  // Puts two facts on one line, the duration on the left and the days at the end. A duration of 90
  // minutes reads "1 hr 30 mins", and a missing one counts as zero.
  OvertimeRequest: (source) => [
    {
      Icon: 'clockPlus',
      value: minutes_to_hhmm(source.request.duration ?? 0),
      rightIcon: 'calendar',
      rightTitleValue: getDayRange(source.request),
    },
    value('banknote', overtimeCost(source)),
  ],
  LeaveRequest: (source) => [
    value('file', getLeaveTypeLabel(source.request)),
    value('calendar', leavePeriod(source.request)),
    ...getSehaRows(source),
  ],
  // Both lines describe the leave that the person returns from, not the resumption. If that leave
  // is missing, the first line is empty.
  LeaveResumptionRequest: ({ request: { leave_request: leave } }) => [
    value('calendar', leave?.leave_type?.name),
    value('calendar', formatRange(leave?.from, leave?.to)),
  ],
  // Each punch gets a line only if it has a time, so a request with neither has no lines.
  MissingPunchRequest: ({ request: { in_time, out_time } }) => [
    ...(in_time ? [value('clock', `${t('in')} ${in_time}`)] : []),
    ...(out_time ? [value('clock', `${t('out')} ${out_time}`)] : []),
  ],
  AssetRequest: ({ request }) => [pills('laptop', toNames(request.asset_types))],
  AssetClearRequest: ({ request }) => [pills('laptop', toNames(request.assets))],
  LoanRequest: (source) => [loanAmount(source), loanPeriod(source.request)],
  // The amount is read from the request itself and only the period from its `metadata`.
  LoanCancellationRequest: (source) => [loanAmount(source), loanPeriod(source.request.metadata)],
  BusinessTripRequest: ({ request }) => [
    value('calendar', formatRange(request.from_date, request.return_date)),
    value('mapMarker', request.business_trip_city?.name),
  ],
  ResignationRequest: ({ request }) => [
    value('calendar', formatDate(request.date, FULL_DAY)),
    value('notificationText', request.resignation_reason),
  ],
  // The last working day takes precedence. The request's own date is used when that is missing or
  // empty.
  OffboardingRequest: ({ request }) => [
    value('calendar', formatDate(request.last_working_day || request.date, FULL_DAY)),
    value('notificationText', request.termination_type_i18n || request.termination_type),
  ],
  ExpenseClaimRequest: ({ request }) => [
    value('banknote', formatAmountWithCurrencySymbol(request.total, SAR_CURRENCY_CODE)),
  ],
  LetterRequest: ({ request }) => [value('textInput', request.letter_type?.name)],
  // Without a `period` the text begins with a space, one of those that the card has to trim.
  ExitReentryVisaRequest: ({ request }) => [
    value('file', request.entry_type_i18n),
    value(
      'calendar',
      `${request.period ?? ''} ${t('months')} - ${t('before')} ${formatEnglishDay(request.apply_date)}`,
    ),
  ],
  DelegationRequest: ({ item: { assignee }, request }) => [
    value('usersArrowUp', getAppLocale() === 'ar' ? assignee?.name_ar : assignee?.name),
    value('calendar', formatRange(request.from_date, request.to_date, FULL_DAY)),
  ],
  ExcuseRequest: ({ request }) => [
    {
      Icon: 'userArrowRight',
      value: request.excuse_type_i18n ?? '',
      rightIcon: 'clockSnooze',
      rightTitleValue: minutes_to_hhmm(request.excuse_time ?? 0),
    },
    value('annotationInfo', request.reason_type_i18n),
  ],
  HiringRequest: ({ request }) => [
    value('userArrowRight', `${request.title_i18n ?? ''} -  ${request.no_of_vacancies ?? ''}`),
    value('calendar', formatEnglishDay(request.created_at)),
  ],
  // `pills` sets no title, so it is added here.
  DocumentRequest: ({ request }) => [
    { ...pills('file', [request.category_i18n]), titleI18n: t('requestType') },
  ],
  // Shows the new values without the names of their fields. Of four changes the first three
  // appear, in the order of the object's keys, and no changes give no lines.
  InfoChangeRequest: ({ request }) =>
    Object.values(request.changeset ?? {})
      .slice(0, MAX_CHANGES)
      .map((change) => pills('file', [change])),
  FinalSettlementRequest: settlement,
  VacationSettlementRequest: settlement,
  RegularReviewRequest: payrunAmount(formatAmount(0)),
  Request: ({ item }) => [pills('file', [item.request_name_i18n])],
  // A one-way ticket has no return date and shows the day of departure alone instead of a range.
  FlightTicketRequest: ({ request }) => [
    pills('mapMarker', [request.travel_destination?.name_i18n]),
    pills('calendar', [
      request.return_date
        ? formatRange(request.departure_date, request.return_date)
        : formatDate(request.departure_date, DAY),
    ]),
  ],
  EwaRequest: ({ request }) => [
    value('calendar', formatDate(request.date, FULL_DAY)),
    value('banknote', formatAmountWithCurrencySymbol(request.amount)),
  ],
  ExpenseReportRequest: null,
  BusinessTravelRequest: null,
  CashAdvanceRequest: null,
};

/**
 * The shorter lines of request cards on home. Empty for kinds without such a card. Some values
 * begin or end with a space, which the card has to trim.
 */
export function filterRequestDetailV2(
  requestType: string,
  item: RequestApprovalItem,
  showSeha = false,
): RequestDetailRow[] {
  // `LeaveCancellationRequest` has no entry and so takes the rows of `LeaveRequest`, whereas
  // `LoanCancellationRequest` is found at once. A type that neither lookup finds, or one with a
  // null entry, ends in an empty list.
  const rows =
    ROWS[requestType as CardName] ?? ROWS[splitRequestType(requestType).kind as CardName];
  const currency = item.employee?.currency?.code;
  return rows?.({ item, request: item.request ?? {}, currency, showSeha }) ?? [];
}
