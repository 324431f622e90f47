import { useEffect, useEffectEvent } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** Reports once for each request that its details are read, with what is known by then. */
export function useRequestDetailsViewTracking(
  requestId: number | undefined,
  Page_Name: string,
  Page_URL: string,
  /** In whose name; by default the reader's. */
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
