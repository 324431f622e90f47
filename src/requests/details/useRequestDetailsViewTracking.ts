import { useEffect, useEffectEvent } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** Reports a page view once for each request, with the details that are known at that time. */
export function useRequestDetailsViewTracking(
  requestId: number | undefined,
  Page_Name: string,
  Page_URL: string,
  /** Employee for whom the view is reported. The default is the signed-in user. */
  employeeId?: number,
): void {
  const readerId = useCurrentUser((user) => user?.id);
  const org_id = useCurrentUser((user) => user?.organization?.id);
  const report = useEffectEvent(() =>
    initMixPanel({ employee_id: employeeId ?? readerId, body: { Page_Name, Page_URL, org_id } }),
  );
  useEffect(() => {
    if (requestId) void report();
  }, [requestId]);
}
