/*
 * Checks where openNotification leads for different notifications. Each row of the table pairs
 * some facts with a text: the name of the expected screen, followed by the telling parameters. A
 * fake navigation records what it is called with, and the record joined by spaces must equal that
 * text.
 */
import { expect, test } from 'vitest';
import type { InboxNotification } from '@/data/notifications/InboxNotification';
import { openNotification } from './openNotification';

/**
 * Has no id of its own: the 8 in the expected texts can only come from association_id.
 */
const REPORT = { sub_type: 'ExpenseReportRequest', association_id: 8 };

// An empty text means that no screen was opened at all.
test.each<[Partial<InboxNotification>, string]>([
  [{ category: 'survey', data: { id: 5 } }, 'StartSurveyScreen 5'],
  [{ category: 'survey', data: {} }, 'NotificationDetailsScreen'],
  [{ data: { id: 5, class_name: 'Request', sub_type: 'CashAdvanceRequest' } }, ''],
  [{ data: { ...REPORT, employee_id: 1 } }, 'ReportDetailScreen 8 myself'],
  [{ data: REPORT, employee: { id: 2 } }, 'ReportDetailScreen 8 myself_subordinates'],
  [
    { data: { id: 5, class_name: 'LeaveRequest', employee_id: 2 } },
    'RequestDetailScreen LeaveRequest',
  ],
  [
    { data: { id: 5, class_name: 'LeaveCancellationRequest' }, employee: { id: 3 } },
    'RequestsV2DetailsScreen 5 3 LeaveCancellationRequest',
  ],
  [{ data: { id: 5, class_name: 'CustomRequest' } }, 'RequestDetailScreen Request'],
  [
    { data: { id: 5, class_name: 'DeviceRegistrationRequest' } },
    'RequestDetailScreen DeviceRegistrationRequest',
  ],
  [
    { data: { id: 5, class_name: 'ResignationCancellationRequest' } },
    'RequestDetailScreen ResignationCancellationRequest',
  ],
  [{ data: { id: 5, class_name: 'Unheard' } }, 'NotificationDetailsScreen'],
  [{ data: { class_name: 'LeaveRequest' } }, 'NotificationDetailsScreen'],
])('%j leads to %s', (facts, place) => {
  const opened: unknown[] = [];
  const go = (name: string, params: Record<string, unknown> = {}) => {
    const { id, report_id, scope, requestId, employeeId, requestType } = params;
    const { request_type } = (params.request_detail ?? {}) as { request_type?: string };
    // The order of this list is the order of the words in the expected texts. Parameters that are
    // missing are dropped by the filter below, so a row names only what was really passed.
    const told = [id, report_id, scope, requestId, employeeId, requestType, request_type];
    opened.push(name, ...told.filter(Boolean));
  };
  // Only navigate exists here, so a path that calls push would throw and fail its row.
  const navigation = { navigate: go } as unknown as Parameters<typeof openNotification>[1];
  // The current user is 1. That is why a report with employee_id 1 expects the scope "myself", and
  // one of employee 2 expects "myself_subordinates".
  openNotification({ id: 1, ...facts }, navigation, 1);
  expect(opened.join(' ')).toBe(place);
});
