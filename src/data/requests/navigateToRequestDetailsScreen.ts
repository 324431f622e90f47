import type { LooseMove } from '@/core/navigation/createMoves';
import type { RequestsV2DetailsRouteParams } from '@/core/navigation/RouteParams';
import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import { listKinds } from './listKinds';
import { withCancellationType } from './REQUEST_TYPES';
import type { RequestDetails } from './RequestDetails';

/** What the second-generation details show: these kinds, and with them their cancellations. */
export const REQUEST_DETAILS_REWORKED_TYPES: ReadonlySet<string | undefined> = new Set(
  listKinds(
    (kind, { detailsRoute }) =>
      detailsRoute === 'RequestsV2DetailsScreen' && withCancellationType(kind),
  ),
);

/** Notifications open these in `RequestDetailScreen`, whatever their facts say, and all others as their lists do. */
export const REQUEST_DETAIL_REQUEST_TYPES: readonly string[] = [
  'AssetRequest',
  'LetterRequest',
  'AssetClearRequest',
  'BusinessTripRequest',
  'OvertimeRequest',
  'DelegationRequest',
  'ExcuseRequest',
  'LoanRequest',
  'ExitReentryVisaRequest',
  'ExpenseClaimRequest',
  'ewa_requests',
  'EwaRequest',
  'LeaveRequest',
  'HiringRequest',
  'LeaveResumptionRequest',
  'ResignationRequest',
  'OffboardingRequest',
  'OffboardingCancellationRequest',
  'DocumentRequest',
  'InfoChangeRequest',
  'FinalSettlementRequest',
  'VacationSettlementRequest',
  'Request',
  'CustomRequest',
  'RegularReviewRequest',
];

type Options = {
  /** Opened from a list of a team's requests. */
  sehaHrList?: boolean;
  /** Opens one more details screen above the current one. */
  push?: boolean;
};

/** What a comment with a file brings back to the details. */
type Return = Pick<RequestsV2DetailsRouteParams, 'screen' | 'commentSentAt'>;

/** The record of a list's row, or a whole request. */
export type OpenedRequest = Pick<
  RequestDetails,
  'id' | 'request' | 'employee' | 'is_cancellation_request'
> & { request_type?: string; request_type_i18n?: string | null };

/** A row holds its request; a whole request that cancels another one holds that other one. */
export const getOpenedRequestId = ({
  id,
  request,
  is_cancellation_request,
}: OpenedRequest): number => (!is_cancellation_request && request?.id) || id || 0;

export function navigateToRequestDetailsScreen(
  record: OpenedRequest | null | undefined,
  navigation: Pick<AppNavigation, 'navigate' | 'push'>,
  { sehaHrList, push }: Options = {},
): void {
  if (!record) return;
  const { employee, request_type } = record;
  const origin = sehaHrList ? { sehaHrList: true } : {};
  const go = push ? navigation.push : navigation.navigate;
  if (!REQUEST_DETAILS_REWORKED_TYPES.has(request_type)) {
    go('RequestDetailScreen', { request_detail: record, ...origin });
    return;
  }
  go('RequestsV2DetailsScreen', {
    screen: 'RequestsV2DetailsInfoScreen',
    employeeId: employee?.id,
    requestId: getOpenedRequestId(record),
    requestType: request_type,
    ...origin,
  });
}

const DETAILS_ROUTES = ['RequestsV2DetailsScreen', 'RequestDetailScreen'];

/** Leads back to the details that are open below, which keep what they were opened with. */
export function returnToRequestDetailsScreen(
  navigation: Pick<AppNavigation, 'getState' | 'navigate' | 'goBack'>,
  back: Return,
): void {
  const open = navigation.getState()?.routes.findLast(({ name }) => DETAILS_ROUTES.includes(name));
  if (open) (navigation.navigate as LooseMove)(open.name, back, { merge: true });
  else navigation.goBack();
}

declare module '@/core/navigation/RouteParams' {
  interface RouteRecords {
    requestDetail: OpenedRequest;
  }
}
