import type { ReportDetailParams } from '@/core/navigation/RouteParams';

export const EXPENSE_REPORT_REQUEST_TYPE = 'ExpenseReportRequest';
export const BUSINESS_TRAVEL_REQUEST_TYPE = 'BusinessTravelRequest';
export const CASH_ADVANCE_REQUEST_TYPE = 'CashAdvanceRequest';

/** Spend requests that the client can't open; lists leave them out. */
export const isUnsupportedSpendRequestType = (type: string | null | undefined): boolean =>
  type === BUSINESS_TRAVEL_REQUEST_TYPE || type === CASH_ADVANCE_REQUEST_TYPE;

/** The route parameters for a request about an expense report; undefined for any other request. */
export function getExpenseReportNavigationParams({
  requestType,
  associationId,
  requesterEmployeeId,
  currentUserId,
}: {
  requestType: string | null | undefined;
  associationId: number | string | null | undefined;
  requesterEmployeeId: number | undefined;
  currentUserId: number | undefined;
}): ReportDetailParams | undefined {
  if (requestType !== EXPENSE_REPORT_REQUEST_TYPE || (associationId ?? null) === null) return;
  const isOwn = (currentUserId ?? null) !== null && requesterEmployeeId === currentUserId;
  return { report_id: String(associationId), scope: isOwn ? 'myself' : 'myself_subordinates' };
}
