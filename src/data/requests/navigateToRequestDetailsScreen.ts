import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import { splitRequestType } from './REQUEST_TYPES';
import type { RequestDetails } from './RequestDetails';

/** The kinds that the second-generation details show, and with them their cancellations. */
const REWORKED_KINDS = [
  'LeaveRequest',
  'MissingPunchRequest',
  'DelegationRequest',
  'BusinessTripRequest',
  'FlightTicketRequest',
  'ExcuseRequest',
  'AssetRequest',
  'AssetClearRequest',
  'LoanRequest',
  'OvertimeRequest',
];

export const hasReworkedDetails = (requestType: string): boolean =>
  REWORKED_KINDS.includes(splitRequestType(requestType).kind);

type Options = {
  /** Opened from a list of a team's requests. */
  sehaHrList?: boolean;
  /** Opens one more details screen above the current one. */
  push?: boolean;
};

type Openable = Pick<
  RequestDetails,
  'id' | 'request' | 'employee' | 'request_type' | 'is_cancellation_request'
>;

/** A row holds its request; a whole request that cancels another one holds that other one. */
const getRequestId = ({ id, request, is_cancellation_request }: Openable): number =>
  (!is_cancellation_request && request?.id) || id || 0;

/** Opens a request: the record of a list's row, or a whole request. */
export function navigateToRequestDetailsScreen(
  record: Openable | null | undefined,
  navigation: Pick<AppNavigation, 'navigate' | 'push'>,
  { sehaHrList, push }: Options = {},
): void {
  if (!record) return;
  const { employee, request_type } = record;
  const origin = sehaHrList ? { sehaHrList: true } : {};
  if (!hasReworkedDetails(request_type ?? '')) {
    navigation.navigate('RequestDetailScreen', { request_detail: record, ...origin });
    return;
  }
  const go = push ? navigation.push : navigation.navigate;
  go('RequestsV2DetailsScreen', {
    screen: 'RequestsV2DetailsInfoScreen',
    employeeId: employee?.id,
    requestId: getRequestId(record),
    requestType: request_type,
    ...origin,
  });
}
