/*
 * Binds a page and the signed-in employee to a function that sends analytics events, so that a
 * caller only passes the event's name.
 */
import { trackMixpanelEvent } from '@/core/telemetry/analytics';
import { getPath } from '@/core/telemetry/getPath';
import type { MIXPANEL_EVENTS } from '@/core/telemetry/MIXPANEL_EVENTS';
import { useCurrentUser } from '../session/useCurrentUser';

/**
 * The keys are sent as `Page_Name` and limit which pages a caller may name; the values are sent as
 * `Page_URL`.
 */
const PAGES = {
  ExpenseClaim: getPath.ExpenseClaimPage,
  ExpenseReport: getPath.ExpenseReportPage,
  ExpenseReportsDetails: getPath.ExpenseReportsDetailsPage,
  ExpenseClaimsFormScreen: getPath.ExpenseClaimsFormScreen,
  ExpenseReportsFormScreen: getPath.ExpenseReportsFormPage,
};

/** Sends analytics events for one of the spend pages. */
export function useSpendEvent(page: keyof typeof PAGES) {
  const employeeId = useCurrentUser((user) => user?.id);
  const organizationId = useCurrentUser((user) => user?.organization?.id);
  // `void` drops the result, so callers can't wait for the event.
  return (event: keyof typeof MIXPANEL_EVENTS) =>
    void trackMixpanelEvent(event, {
      employee_id: employeeId,
      body: { Page_Name: page, Page_URL: PAGES[page], org_id: organizationId },
    });
}
