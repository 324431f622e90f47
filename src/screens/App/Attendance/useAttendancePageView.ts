import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/** Reports each visit to the tab, in the name of the employee whose days are shown. */
export function useAttendancePageView(employeeId: number | undefined): void {
  const organizationId = useCurrentUser((user) => user?.organization?.id);
  useFocusEffect(
    // The navigator runs an effect anew for every new function.
    useCallback(() => {
      initMixPanel({
        employee_id: employeeId,
        body: {
          Page_Name: 'AttendanceScreen',
          Page_URL: getPath.AttendanceScreenPath,
          org_id: organizationId,
        },
      });
    }, [employeeId, organizationId]),
  );
}
