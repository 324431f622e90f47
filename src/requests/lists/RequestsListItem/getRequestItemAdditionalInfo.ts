import dayjs from 'dayjs';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import type { FinanceCurrency } from '@/data/finance/currencyQueries';
import { type RequestKind, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import { type Translate, t as translate } from '@/i18n/i18n';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';
import { getDurationString } from '@/utils/durations';
import {
  inBrackets,
  joinWords,
  label,
  type RequestItemFacts,
  writeDate,
  writeRange,
} from './RequestItemFacts';

type AdditionalInfo = (facts: RequestItemFacts) => string | null | undefined;

const writeMinutes = (minutes: number | string | null | undefined, t: Translate): string =>
  Number(minutes) ? getDurationString(Number(minutes), t) : '';

const spendTotal: AdditionalInfo = ({ request, currencies }) => {
  const { total_amount, requested_amount } = request.metadata ?? {};
  const total = [total_amount, requested_amount, request.total].find(
    (amount) => amount !== undefined && amount !== null && amount !== '',
  );
  if (total === undefined) return '';
  return formatAmountWithCurrencySymbol(Number(total), SAR_CURRENCY_CODE, currencies);
};

function writeTrip({ request, t }: RequestItemFacts): string {
  const { leave_date, return_date } = request;
  if (!leave_date) return '';
  const end = return_date || leave_date;
  const days = Math.abs(dayjs(end).diff(leave_date, 'day')) + 1;
  return joinWords(writeRange(leave_date, end), inBrackets(days, t));
}

/** Kinds whose first text says it all are missing. */
const ADDITIONAL_INFO: Partial<Record<RequestKind, AdditionalInfo>> = {
  LeaveResumptionRequest: ({ request: { leave_request, return_date } }) =>
    writeRange(leave_request?.from, return_date || leave_request?.to),
  MissingPunchRequest: ({ request }) => request.reason_i18n || request.reason,
  BusinessTripRequest: writeTrip,
  ExpenseClaimRequest: ({ request: { total }, currencies }) =>
    Number(total) ? formatAmountWithCurrencySymbol(total, SAR_CURRENCY_CODE, currencies) : '',
  ExpenseReportRequest: spendTotal,
  BusinessTravelRequest: spendTotal,
  CashAdvanceRequest: spendTotal,
  ExitReentryVisaRequest: ({ request }) => request.entry_type_i18n || request.entry_type,
  ExcuseRequest: ({ request, t }) =>
    [request.excuse_type_i18n, writeMinutes(request.excuse_time, t)].filter(Boolean).join(': '),
  FlightTicketRequest: ({ request: { departure_date, return_date } }) =>
    departure_date ? writeRange(departure_date, return_date) : '',
  EwaRequest: ({ request: { amount, charges, organization }, currencies, t }) =>
    label(
      t('label.total_amount'),
      formatAmountWithCurrencySymbol(
        Number(amount ?? 0) + Number(charges ?? 0),
        organization?.currency_type,
        currencies,
      ),
    ),
  OvertimeRequest: ({ request, t }) =>
    label(t('label.overtime'), writeMinutes(request.duration, t)),
  OffboardingRequest: ({ request }) => writeDate(request.last_working_day || request.date),
};

export function getRequestItemAdditionalInfo(
  item: RequestApprovalItem,
  currencies: readonly FinanceCurrency[] | undefined,
  t: Translate = translate,
): string {
  const tell = ADDITIONAL_INFO[splitRequestType(item.request_type).kind as RequestKind];
  return tell?.({ item, request: item.request ?? {}, currencies, t }) ?? '';
}
