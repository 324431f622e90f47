/*
 * Decides which screen a pressed row opens. Unsupported spend types are refused first; then a type
 * for which report parameters can be made goes to the report screen, and the rest goes to
 * `openDetails`. A caller can pass its own `openDetails`, which replaces the details screen but
 * not the two checks before it.
 */
import type { AppNavigation } from '@/core/navigation/useAppNavigation';
import { navigateToRequestDetailsScreen } from '@/data/requests/navigateToRequestDetailsScreen';
import type { RequestApprovalItem } from '@/data/requests/RequestApprovalItem';
import {
  getExpenseReportNavigationParams,
  isUnsupportedSpendRequestType,
} from '@/data/spend/spendRequests';

type Viewer = {
  navigation: Pick<AppNavigation, 'navigate' | 'push'>;
  userId: number | undefined;
  isTeamRequest: boolean;
};

/**
 * Passes on only these three fields, so the details screen gets nothing else from the row.
 */
const openCurrentDetails: OpenDetails = ({ request, employee, request_type }, ...others) =>
  navigateToRequestDetailsScreen({ request, employee, request_type }, ...others);

type OpenDetails = (
  item: RequestApprovalItem,
  navigation: Viewer['navigation'],
  options: { sehaHrList: boolean },
) => void;

/**
 * Opens the request of a row; an expense report opens on its own screen. Returns whether a screen
 * was opened.
 */
export function openRequestItem(
  item: RequestApprovalItem,
  { navigation, userId, isTeamRequest }: Viewer,
  openDetails: OpenDetails = openCurrentDetails,
): boolean {
  const { request, employee, request_type } = item;
  if (isUnsupportedSpendRequestType(request_type)) return false;
  const report = getExpenseReportNavigationParams({
    requestType: request_type,
    associationId: request?.association_id,
    requesterEmployeeId: employee?.id,
    currentUserId: userId,
  });
  // Parameters exist only for a report, so their presence is what chooses the screen.
  if (report) navigation.navigate('ReportDetailScreen', report);
  else openDetails(item, navigation, { sehaHrList: isTeamRequest });
  return true;
}
