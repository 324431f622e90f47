import { useState } from 'react';
import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { checkAlreadyPunchedInOrOut, checkIsOpenShift } from '@/utils/attendanceDay';
import { isHighTrafficTime } from '@/utils/peakHours';
import { APP_ROUTES } from './appRoutes';
import { RouteStack } from './RouteStack';

/** What a signed-in employee sees. */
export default function AppStack() {
  const { isRedesignEnabled } = useRedesignStore();
  const { data } = usePunchRestrictionQuery();
  const records = data?.shift_records;
  // Decided once: later punches or hours must not move the person to another screen.
  const [isPunchDue] = useState(
    () =>
      !isRedesignEnabled &&
      isHighTrafficTime() &&
      !checkIsOpenShift(records) &&
      !checkAlreadyPunchedInOrOut(records),
  );
  return (
    <RouteStack
      routes={APP_ROUTES}
      initialRouteName={isPunchDue ? 'PeakHoursAttendanceScreen' : 'BottomTabs'}
      isRedesignEnabled={isRedesignEnabled}
    />
  );
}
