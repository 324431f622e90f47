import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';

const PAGES = {
  mine: { Page_Name: 'MyRequestsScreen', Page_URL: getPath.MyRequestsScreenPath },
  team: { Page_Name: 'TeamRequestsScreen', Page_URL: getPath.TeamRequestsScreenPath },
};

/** Reports each visit to a screen on which requests are listed. */
export function useRequestsPageView(isTeam: boolean): void {
  const employeeId = useCurrentUser((user) => user?.id);
  const organizationId = useCurrentUser((user) => user?.organization?.id);
  useFocusEffect(
    // `useFocusEffect` runs the effect again for each new function.
    useCallback(() => {
      initMixPanel({
        employee_id: employeeId ?? 0,
        body: { ...PAGES[isTeam ? 'team' : 'mine'], org_id: organizationId },
      });
    }, [isTeam, employeeId, organizationId]),
  );
}
