import { useEffect } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { useCurrentUser } from './useCurrentUser';

/**
 * Reports a page view once. `name` is the name of the route or, for other pages, one from
 * `getScreen`. `employeeId` is the employee whom the page is about; the organisation is that of the
 * viewer.
 */
export function usePageView(
  name: string,
  address: string,
  employeeId: number | undefined,
  /** A page that is reported each time it comes to the front passes here whether it is in front. */
  isShown = true,
): void {
  const organizationId = useCurrentUser((user) => user?.organization?.id);
  useEffect(() => {
    if (!isShown) return;
    initMixPanel({
      employee_id: employeeId,
      body: { Page_Name: name, Page_URL: address, org_id: organizationId },
    });
  }, [name, address, employeeId, organizationId, isShown]);
}
