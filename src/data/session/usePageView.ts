import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/useAppSelector';
import { initMixPanel } from '@/core/telemetry/analytics';

/** Reports once that a page is shown: a screen by its route name, others by `getScreen`. */
export function usePageView(name: string, address: string): void {
  const employeeId = useAppSelector(({ authUser }) => authUser.employee?.id);
  const organizationId = useAppSelector(({ authUser }) => authUser.employee?.organization?.id);
  useEffect(() => {
    initMixPanel({
      employee_id: employeeId,
      body: { Page_Name: name, Page_URL: address, org_id: organizationId },
    });
  }, [name, address, employeeId, organizationId]);
}
