import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { initMixPanel } from '@/core/telemetry/analytics';
import { getPath } from '@/core/telemetry/getPath';
import { useCurrentUser } from '@/data/session/useCurrentUser';

/**
 * Reports each visit to the attendance tab, with the id of the employee whose attendance is shown.
 */
export function useAttendancePageView(employeeId: number | undefined): void {
  const organizationId = useCurrentUser((user) => user?.organization?.id);
  useFocusEffect(
    // `useFocusEffect` runs the effect again for each new function.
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
