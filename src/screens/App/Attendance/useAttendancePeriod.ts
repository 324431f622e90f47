import { useState } from 'react';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { followToday, startPeriod } from '@/data/attendance/attendancePeriod';

/**
 * The period that the calendar shows. It starts with today. On the next day it moves on, because
 * the tab may stay open for days.
 */
export function useAttendancePeriod() {
  const today = useTodayDate();
  const [period, setPeriod] = useState(() => startPeriod(today));
  const [seenDay, setSeenDay] = useState(today);
  if (seenDay !== today) {
    setSeenDay(today);
    setPeriod(followToday(period, seenDay, today));
  }
  return [period, setPeriod] as const;
}
