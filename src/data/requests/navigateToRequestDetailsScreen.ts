import type { LooseMove } from '@/core/navigation/createMoves';
import type { RequestsV2DetailsRouteParams } from '@/core/navigation/RouteParams';
import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import { listKinds } from './listKinds';
import { withCancellationType } from './REQUEST_TYPES';
import type { RequestDetails } from './RequestDetails';

/** The class names that the second generation's details screen shows, with their cancellations. */
export const REQUEST_DETAILS_REWORKED_TYPES: ReadonlySet<string | undefined> = new Set(
  listKinds(
    (kind, { detailsRoute }) =>
      detailsRoute === 'RequestsV2DetailsScreen' && withCancellationType(kind),
  ),
);

/**
 * Notifications open these requests in `RequestDetailScreen`, whatever their `detailsRoute` is. All
 * others open as they do from the lists.
 */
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

/** Parameters that the screen for a comment with a file passes back to the details. */
type Return = Pick<RequestsV2DetailsRouteParams, 'screen' | 'commentSentAt'>;

/** A row of a list, or the details of a request. */
export type OpenedRequest = Pick<
  RequestDetails,
  'id' | 'request' | 'employee' | 'is_cancellation_request'
> & { request_type?: string; request_type_i18n?: string | null };

/**
 * In a row, `request` is the request itself. In the details of a cancellation, it is the request to
 * be cancelled.
 */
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

/** Goes back to the details screen below the current one, and merges `back` into its parameters. */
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
