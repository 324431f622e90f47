import { useEffect } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { useCurrentUser } from './useCurrentUser';

/**
 * Reports once that a page is shown: a screen by its route name, others by `getScreen`. The view
 * names the employee whom the page is about, and the organisation of the person who looks at it.
 */
export function usePageView(
  name: string,
  address: string,
  employeeId: number | undefined,
  /** Given by a page that reports itself anew whenever it comes to the front. */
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
