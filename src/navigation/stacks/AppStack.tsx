import { useEffect, useState } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { usePunchRestrictionQuery } from '@/data/punch/punchRestrictionApi';
import { checkAlreadyPunchedInOrOut, checkIsOpenShift } from '@/utils/attendanceDay';
import { isHighTrafficTime } from '@/utils/peakHours';
import { APP_ROUTES } from './appRoutes';
import { getEverydayScreens } from './everydayScreens';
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
  useEffect(() => preloadWhenIdle(getEverydayScreens()), []);
  return (
    <RouteStack
      routes={APP_ROUTES}
      initialRouteName={isPunchDue ? 'PeakHoursAttendanceScreen' : 'BottomTabs'}
      isRedesignEnabled={isRedesignEnabled}
    />
  );
}
