/*
 * Finds the first text of a request row through a table with one function for each kind of
 * request. The exported function reduces the request type to its kind, calls that kind's function
 * with the facts of the row, and takes the reason or the time if the result is empty. Some
 * functions return plain text, others an element, such as a route with an arrow, so callers must
 * render the result instead of treating it as a string.
 */
import type { ReactNode } from 'react';
import { assertNever } from '@/core/logging/assertNever';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import { type RequestKind, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { Typography } from '@/design-system/Typography/Typography';
import { i18n, type Translate, t as translate } from '@/i18n/i18n';
import {
  inBrackets,
  joinWords,
  label,
  type RequestItemFacts,
  writeDate,
  writeDays,
  writeRange,
} from './RequestItemFacts';
import { RouteText } from './RouteText';

/**
 * A falsy result means that the kind has nothing to tell, and lets the row fall back on the reason
 * or the time.
 */
type KeyInfo = (facts: RequestItemFacts) => ReactNode;

/**
 * For known kinds without a fact of their own. They need an entry all the same, because a kind
 * that is missing from the table is reported as unknown.
 */
const nothing: KeyInfo = () => '';

/**
 * The outer check keeps the sentence from being written around a gap: without a fund date and a
 * payrun month the result is empty. With both, the fund date wins.
 */
const fundDate: KeyInfo = ({ request, t }) =>
  request.fund_date || request.payrun_month
    ? t('label.fund_date_date_inbox', {
        date_day_month_from: writeDate(request.fund_date) || request.payrun_month,
      })
    : '';

/**
 * The translated name of the type comes last, so such a row names its type before it would fall
 * back on the time.
 */
const spendTitle: KeyInfo = ({ item, request }) =>
  request.metadata?.title || request.reason || item.request_type_i18n;

function writeDelegation({ request: { from_date, to_date } }: RequestItemFacts): string {
  // Only the day counts, whatever the time that comes with it.
  const [from, to] = [from_date?.slice(0, 10), to_date?.slice(0, 10)];
  // For 2026-05-03T08:00 to 2026-05-03T17:00 both ends are now 2026-05-03, so the range is a
  // single day.
  return writeRange(from, to);
}

function drawTrip({ request }: RequestItemFacts): ReactNode {
  const { city_name, business_trip_city, leave_date, return_date } = request;
  // Without a city, the empty value itself is returned below instead of a route, so that the row
  // can fall back on the reason.
  const to = city_name || business_trip_city?.name;
  return to && <RouteText to={to} isThereAndBack={leave_date === return_date} />;
}

function drawFlight({ request }: RequestItemFacts): ReactNode {
  const { origin_airport, destination_airport, destination } = request.travel_destinations ?? {};
  // An airport wins over the plain destination as soon as it is present, even if it has neither a
  // code nor a name.
  const target = destination_airport ?? destination;
  const to = target?.code || target?.name_i18n;
  // An element would count as a text even without a destination, so the empty string has to be
  // returned before one is made.
  if (!to) return '';
  return <RouteText from={origin_airport?.code} to={to} isThereAndBack={!!request.round_trip} />;
}

/** What a row says first of its request. A request that cancels another one is told like that one. */
const KEY_INFO: Record<RequestKind | 'DeviceRegistrationRequest', KeyInfo> = {
  OvertimeRequest: ({ request }) => writeDays(request.request_days),
  LeaveRequest: ({ request, t }) =>
    joinWords(writeRange(request.from, request.to), inBrackets(request.applied_days, t)),
  LeaveResumptionRequest: ({ request }) => (
    <Typography variant={null} appearance={null} decoration="lineThrough">
      {writeRange(request.leave_request?.from, request.leave_request?.to)}
    </Typography>
  ),
  // The first known fact wins: the date, then the punch-in time, then the punch-out time. The
  // chain relies on `label` returning an empty text when its value is missing.
  MissingPunchRequest: ({ request, t }) =>
    writeDate(request.date) ||
    label(t('label.punch-in_time'), request.in_time) ||
    label(t('label.punch-out_time'), request.out_time),
  // The amount is in the currency of the employee who is on the row.
  LoanRequest: ({ item, request, currencies, t }) =>
    label(
      t('label.bill_amount'),
      formatAmountWithCurrencySymbol(request.amount, item.employee?.currency?.code, currencies),
    ),
  BusinessTripRequest: drawTrip,
  ResignationRequest: ({ request }) => request.resignation_reason,
  OffboardingRequest: ({ request }) => request.termination_type_i18n || request.termination_type,
  ExpenseClaimRequest: ({ request, t }) => request.title || t('expense_claim'),
  ExpenseReportRequest: ({ request, t }) =>
    request.metadata?.title || request.reason || t('spend.label.expense_reports'),
  BusinessTravelRequest: spendTitle,
  CashAdvanceRequest: spendTitle,
  LetterRequest: ({ request }) => request.letter_type?.name,
  ExitReentryVisaRequest: ({ request, t }) =>
    label(t('neededBefore'), writeDate(request.apply_date)),
  DelegationRequest: writeDelegation,
  ExcuseRequest: ({ request }) => writeDate(request.date),
  // The language is read on each call, so the title follows a change of language at the next
  // render. A missing title isn't replaced by the one in the other language.
  HiringRequest: ({ request, t }) =>
    label(
      t('label.job_title'),
      i18n.resolvedLanguage === 'ar' ? request.title_ar : request.title_en,
    ),
  DocumentRequest: ({ request, t }) => label(t('label.type'), request.document_file_type_name),
  FlightTicketRequest: drawFlight,
  FinalSettlementRequest: fundDate,
  VacationSettlementRequest: fundDate,
  RegularReviewRequest: fundDate,
  // This name is a field of the row, not of the request inside it.
  EwaRequest: ({ item }) => item.request_name_i18n,
  Request: nothing,
  InfoChangeRequest: nothing,
  AssetRequest: nothing,
  AssetClearRequest: nothing,
  DeviceRegistrationRequest: nothing,
};

export function getRequestItemKeyInfo(
  item: RequestApprovalItem,
  currencies: readonly FinanceCurrency[] | undefined,
  t: Translate = translate,
): ReactNode {
  const request = item.request ?? {};
  // The cast hides that the type may be unknown, so `tell` can be undefined here despite its
  // static type.
  const tell = KEY_INFO[splitRequestType(item.request_type).kind as RequestKind];
  if (!tell) assertNever(item.request_type as never);
  // `||` rather than `??`, because an empty string also has to give way. A leave without dates,
  // reason or days thus shows the time of the row.
  return tell?.({ item, request, currencies, t }) || request.reason || item.time;
}
