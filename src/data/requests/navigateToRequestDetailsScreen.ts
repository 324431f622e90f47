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

/** Opens a request: the record of a list's row, or a whole request. */
export function navigateToRequestDetailsScreen(
  record: Pick<RequestDetails, 'id' | 'request' | 'employee' | 'request_type'> | null | undefined,
  navigation: Pick<AppNavigation, 'navigate' | 'push'>,
  { sehaHrList, push }: Options = {},
): void {
  if (!record) return;
  const { id, request, employee, request_type } = record;
  const origin = sehaHrList ? { sehaHrList: true } : {};
  if (!hasReworkedDetails(request_type ?? '')) {
    navigation.navigate('RequestDetailScreen', { request_detail: record, ...origin });
    return;
  }
  const go = push ? navigation.push : navigation.navigate;
  go('RequestsV2DetailsScreen', {
    screen: 'RequestsV2DetailsInfoScreen',
    employeeId: employee?.id,
    requestId: request?.id || id || 0,
    requestType: request_type,
    ...origin,
  });
}
