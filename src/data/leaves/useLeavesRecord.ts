import { ALWAYS_STALE } from '@/core/query/freshness';
import { getPath } from '@/core/telemetry/getPath';
import { useEmployeeOrganizationEntityParams } from '../permissions/organizationEntityParams';
import type { ViewedEmployee } from '../profile/ViewedEmployee';
import { useCurrentUser } from '../session/useCurrentUser';
import { usePageView } from '../session/usePageView';
import { useLeavesByEmployeeIdQuery } from './leavesQueries';

/**
 * The employee whose leaves a page shows, with their leave summary. `entity` holds the parameters
 * that select their organisation entity in requests.
 */
export function useLeavesRecord(given: ViewedEmployee | undefined) {
  const signedIn = useCurrentUser();
  const user = given ?? signedIn;
  usePageView('LeavesScreen', getPath.LeavesScreen, user?.id);
  const id = user?.id ?? 0;
  const { organizationEntityParams: entity, isOrganizationEntityReady } =
    useEmployeeOrganizationEntityParams(user);
  const isReady = id > 0 && isOrganizationEntityReady;
  const summary = useLeavesByEmployeeIdQuery(id, entity, {
    enabled: isReady,
    staleTime: ALWAYS_STALE,
  });
  return { id, entity, isReady, summary };
}
