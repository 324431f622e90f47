/*
 * Turns a listed request into the labelled lines of its card. `filterRequestDetail` splits the
 * type into a kind and a cancellation flag, picks an entry of `CARDS`, and lets that entry's
 * functions read one shared `RowSource`. The usual order is pills, the kind's own lines, the
 * request number and, for leaves, the verification lines. Settlements return earlier with their
 * number first. The small builders at the top translate while the lines are built, so the result
 * holds the language of that moment.
 */
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { type RequestKind, splitRequestType } from '@/data/requests/REQUEST_TYPES';
import type { ListedRequest, RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import { type TranslationKey, t } from '@/i18n/i18n';
import { type Amount, SAR_CURRENCY_CODE } from '@/utils/amounts';
import { DATE_FORMAT } from '@/utils/dateFormats';
import type { RequestDetailRow } from './RequestDetailRow';
import {
  DAY,
  formatDate,
  getDayRange,
  getLeaveTypeLabel,
  getSehaRows,
  type RowSource,
  toNames,
  toTypes,
} from './rowTexts';

type Text = string | null | undefined;
type Rows = (source: RowSource) => RequestDetailRow[];
type Types = (source: RowSource) => Text[];

/** A status value: cards replace it with the label of that status. */
const CANCELLATION = 'cancellation';

/**
 * A missing value becomes an empty string, so the line stays on the card with its title: a
 * business trip without a city still shows an empty destination.
 */
const line = (Icon: RequestDrawing, title: TranslationKey, value: Text): RequestDetailRow => ({
  Icon,
  titleI18n: t(title),
  value: value ?? '',
});

const pills = (Icon: RequestDrawing, title: TranslationKey, types: Text[]): RequestDetailRow => ({
  Icon,
  titleI18n: t(title),
  types: toTypes(types),
});

const money = (title: TranslationKey, amount: Amount, currency: Text) =>
  line('banknote', title, formatAmountWithCurrencySymbol(amount, currency));

/**
 * Three entries in `request_days` give the plural label. One entry, an empty list or no list at
 * all gives the label for a single day.
 */
const dayCount = ({ request_days }: ListedRequest) =>
  t((request_days?.length ?? 0) > 1 ? 'multiple_daye' : 'single_day');

/**
 * An empty string counts as no punch. With neither time the label is empty, and `toTypes` drops it
 * from the pills.
 */
function punchLabel({ in_time, out_time }: ListedRequest): string {
  if (in_time && out_time) return t('in_out');
  if (in_time) return t('in');
  return out_time ? t('out') : '';
}

/**
 * Every time other than `second_half` counts as the first half, "morning" for example. Without a
 * half day the result is empty and adds no pill.
 */
const halfDay = ({ half_day_leave }: ListedRequest) =>
  half_day_leave?.time && t(half_day_leave.time === 'second_half' ? 'second_half' : 'first_half');

const assetKind = ({ is_asset_clear }: ListedRequest) =>
  t(is_asset_clear ? 'asset_clear' : 'asset');

const day = (value: string) => line('calendar', 'attendance_day', value);

/**
 * `types` and `cancellation` are separate because a cancellation builds its own pills. A kind that
 * leaves out `cancellation` gets no card at all when a request cancels it, while one that leaves
 * out `cancellationRows` falls back to `rows`.
 */
type Card = {
  /** The pills of the first line. */
  types: Types;
  /** The pills for a request that cancels one of this kind, shown after the pill "cancellation". */
  cancellation?: Types;
  /** Lines between the pills and the request's number. */
  rows?: Rows;
  /** The lines for a cancellation, if they differ. */
  cancellationRows?: Rows;
};

const named: Types = ({ item }) => [item.request_name_i18n];

/**
 * The destination is shown even when it is empty, but the line of needs appears only if there is
 * at least one, so that no title stands without pills.
 */
const trip: Rows = ({ request }) => [
  line('detail', 'destination', request.business_trip_city?.name),
  ...(request.included_additions?.length
    ? [
        pills(
          'needs',
          'additionalNeeds',
          request.included_additions.map(({ text }) => text),
        ),
      ]
    : []),
];

const loan: Rows = ({ request, currency }) => [money('loan_amount', request.amount, currency)];

const claim: Rows = ({ request }) => [money('totalExpenseClaim', request.total, SAR_CURRENCY_CODE)];

/**
 * Has no value of its own: the delegate is shown under the line. Without an assignee the key
 * `bottomContent` is left out and only the title remains.
 */
const delegate: Rows = ({ item }) => [
  {
    Icon: 'usersArrowUp',
    titleI18n: t('delegationTo'),
    ...(item.assignee && { bottomContent: item.assignee }),
  },
];

/**
 * The two added names are looked up by the full request type. `FlightTicketCancellationRequest`
 * thereby has a card of its own instead of being treated as the cancellation of a flight ticket.
 */
type CardName = RequestKind | 'FlightTicketCancellationRequest' | 'DeviceRegistrationRequest';

/** Null for kinds without such a card. */
const CARDS: Readonly<Record<CardName, Card | null>> = {
  OvertimeRequest: {
    // The request itself shows the service's name for its type, whereas its cancellation starts
    // with a fixed translated word. The day count is the same in both.
    types: ({ item, request }) => [item.request_type_i18n, dayCount(request)],
    cancellation: ({ request }) => [t('overtime'), dayCount(request)],
    rows: ({ request }) => [day(getDayRange(request))],
  },
  LeaveRequest: {
    types: ({ request }) => [t('leave'), getLeaveTypeLabel(request), halfDay(request)],
    cancellation: ({ request }) => [t('leave'), getLeaveTypeLabel(request)],
  },
  LeaveResumptionRequest: {
    types: ({ item, request }) => [item.request_name_i18n, request.leave_request?.leave_type?.name],
    cancellation: ({ request }) => [t('leave_resumption'), request.leave_request?.leave_type?.name],
  },
  MissingPunchRequest: {
    types: ({ request }) => [t('correction'), punchLabel(request)],
    cancellation: ({ request }) => [t('correction'), punchLabel(request)],
    rows: ({ request }) => [day(formatDate(request.date, DAY))],
  },
  AssetRequest: {
    types: ({ request }) => [assetKind(request)],
    cancellation: ({ request }) => [assetKind(request)],
    rows: ({ request }) => [pills('items', 'asset_items', toNames(request.asset_types))],
    // An empty list is not the same as leaving this out: it hides the items on a cancellation,
    // where a missing entry would show those of `rows`.
    cancellationRows: () => [],
  },
  AssetClearRequest: {
    types: () => [t('assetClear')],
    cancellation: () => [t('assetClear')],
    rows: ({ request }) => [pills('items', 'asset_items', toNames(request.assets))],
    cancellationRows: () => [],
  },
  LoanRequest: {
    types: ({ item, request }) => [item.request_name_i18n, request.loan_type?.name],
    cancellation: ({ request }) => [t('loan'), request.loan_type?.name],
    rows: loan,
  },
  BusinessTripRequest: { types: named, cancellation: () => [t('business_trip')], rows: trip },
  ResignationRequest: {
    types: named,
    cancellation: () => [t('resignation')],
    rows: ({ request }) => [pills('detail', 'resignationReason', [request.resignation_reason])],
  },
  OffboardingRequest: {
    types: named,
    cancellation: () => [t('action.offboarding_request')],
    // `||` also passes over an empty translated text, so the raw type is shown in that case too.
    rows: ({ request }) => [
      pills('detail', 'offboarding.offboarding_request_for_employee.offboarding_types', [
        request.termination_type_i18n || request.termination_type,
      ]),
    ],
  },
  ExpenseClaimRequest: {
    types: named,
    cancellation: () => [t('expenseClaim')],
    rows: claim,
    // Puts the claim's title before the total, which comes from the same `claim` as on the
    // ordinary card.
    cancellationRows: (source) => [line('title', 'title', source.request.title), ...claim(source)],
  },
  LetterRequest: {
    types: named,
    rows: ({ request }) => [line('calendar', 'letterType', request.letter_type?.name)],
  },
  // A status value, like `CANCELLATION`.
  EwaRequest: { types: () => ['earned_salary'] },
  ExitReentryVisaRequest: {
    types: () => [t('exit_reEntry_visa')],
    cancellation: () => [t('exit_reEntry_visa')],
  },
  DelegationRequest: { types: named, cancellation: () => [t('delegation')], rows: delegate },
  ExcuseRequest: {
    types: ({ item, request }) => [item.request_name_i18n, request.excuse_type_i18n],
    cancellation: ({ request }) => [t('excuse'), request.excuse_type_i18n],
    rows: ({ request }) => [day(formatDate(request.date, DATE_FORMAT))],
  },
  HiringRequest: { types: () => [t('hiring')], cancellation: () => [t('hiring')] },
  DocumentRequest: { types: named },
  InfoChangeRequest: { types: named },
  Request: { types: named },
  FlightTicketRequest: { types: named },
  FlightTicketCancellationRequest: { types: named },
  RegularReviewRequest: { types: named },
  DeviceRegistrationRequest: { types: named },
  // Settlements are handled in `filterRequestDetail`, because their number comes first.
  FinalSettlementRequest: null,
  VacationSettlementRequest: null,
  ExpenseReportRequest: null,
  BusinessTravelRequest: null,
  CashAdvanceRequest: null,
};

/**
 * Matched against the whole request type, before any lookup in `CARDS`, where both have a null
 * entry.
 */
const SETTLEMENTS = ['FinalSettlementRequest', 'VacationSettlementRequest'];

/**
 * The lines of a request card in the first generation's lists. Empty for kinds without such a card.
 */
export function filterRequestDetail(
  requestType: string,
  item: RequestApprovalItem,
  showSeha = false,
): RequestDetailRow[] {
  // With an empty object in place of a missing request, the row functions can read its fields
  // without checking for the request itself.
  const request = item.request ?? {};
  const source: RowSource = { item, request, currency: item.employee?.currency?.code, showSeha };
  const { kind, isCancellation } = splitRequestType(requestType);
  const isOffboarding = kind === 'OffboardingRequest';
  // Built ahead of the branches because settlements put it first and the other cards put it after
  // their own lines. A `sequential_id` of 12 becomes "12", and a missing one leaves the value
  // empty.
  const number = line(
    'number',
    isOffboarding ? 'label.request_id' : 'requestID',
    request.sequential_id?.toString(),
  );
  if (SETTLEMENTS.includes(requestType)) {
    return [number, pills('type', 'requestType', [item.request_type_i18n])];
  }

  // The full type wins over the split one. `OvertimeCancellationRequest` has no entry, so it uses
  // that of `OvertimeRequest`; `FlightTicketCancellationRequest` has one and uses it directly.
  const isOwnCard = Object.hasOwn(CARDS, requestType);
  const card = CARDS[(isOwnCard ? requestType : kind) as CardName];
  // A type with its own entry is not handled as a cancellation even if its name says so. It takes
  // that entry's `types` and gets no "cancellation" pill.
  const isCancelling = isCancellation && !isOwnCard;
  const types = isCancelling ? card?.cancellation : card?.types;
  // Covers unknown types, null entries and cancellations of kinds without `cancellation`, such as
  // `LetterRequest`. None of them gets even the number line.
  if (!card || !types) return [];
  // `cancellationRows` is tested as a function, not by its result, so one that returns an empty
  // list still replaces `rows`.
  const rows = (isCancelling && card.cancellationRows) || card.rows;
  // The verification lines depend on the split kind, so they are also requested for a cancelled
  // leave. They come after the number.
  return [
    pills('type', isOffboarding ? 'label.request_type' : 'requestType', [
      isCancelling ? CANCELLATION : undefined,
      ...types(source),
    ]),
    ...(rows?.(source) ?? []),
    number,
    ...(kind === 'LeaveRequest' ? getSehaRows(source) : []),
  ];
}
