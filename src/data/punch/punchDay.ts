import { type QueryKey, queryOptions } from '@tanstack/react-query';
import type { Dayjs } from 'dayjs';
import { useEffect, useSyncExternalStore } from 'react';
import { createClock } from '@/core/clock/createClock';
import { todayDateClock, useTodayDate } from '@/core/clock/todayDateClock';
import { HALF_AN_HOUR } from '@/core/query/freshness';
import { QueryKeys } from '@/core/query/QueryKeys';
import { queryClient } from '@/core/query/queryClient';
import { useQuery } from '@/core/query/useQuery';
import { formatInEnglish } from '@/utils/dateFormats';
import { getNow } from '@/utils/timeOfDay';
import { belongsToNextDay, isInShift } from './belongsToNextDay';
import { fetchPunchRestriction } from './fetchPunchRestriction';
import type { PunchRestriction } from './PunchRestriction';

const writeDay = (day: Dayjs) => formatInEnglish(day, 'DD-MM-YYYY');

/** From this hour on, people may punch in for a shift of the next day. */
const EVENING = 18;
const MINUTE = 60_000;

/** Ticks at the beginning of the evening, then each minute until midnight. */
const eveningClock = createClock({
  getPeriod: (now) => Math.floor(now.valueOf() / MINUTE),
  toValue: (now) => now,
  getDelay: (now) =>
    now.hour() < EVENING
      ? now.startOf('day').hour(EVENING).diff(now)
      : MINUTE - (now.valueOf() % MINUTE),
});

const isEvening = () => getNow().hour() >= EVENING;

/**
 * The next day's shifts. They have a key of their own, because after midnight, data from the evening
 * before would show a shift that began then without its punch in. If punches already belong to the
 * next day, its data is used at once: a second request would show the wrong punch for longer.
 */
const getNextDayQueryOptions = (today: Dayjs) => {
  const day = writeDay(today.add(1, 'day'));
  return queryOptions({
    queryKey: QueryKeys.location.nextPunchDay(day),
    queryFn: async () => {
      const next = await fetchPunchRestriction(day);
      if (belongsToNextDay(undefined, next.shift_records[0], getNow())) {
        const queryKey = QueryKeys.location.punchRestriction(day);
        queryClient.setQueryData<PunchRestriction>(queryKey, (known) => known ?? next);
      }
      return next;
    },
    staleTime: HALF_AN_HOUR,
  });
};

/** Reads the next day's shifts in the evening. Used once, by a component that is always shown. */
export function useNextPunchDay(isEnabled: boolean): void {
  const today = useTodayDate();
  const isNeeded = useSyncExternalStore(eveningClock.subscribe, isEvening);
  const { data } = useQuery({
    ...getNextDayQueryOptions(today),
    enabled: isEnabled && isNeeded,
  });
  useEffect(() => {
    if (data) eveningClock.sync();
  }, [data]);
}

const getRecord = (queryKey: QueryKey) =>
  queryClient.getQueryData<PunchRestriction>(queryKey)?.shift_records[0];

const getTodayRecord = () =>
  getRecord(QueryKeys.location.punchRestriction(writeDay(todayDateClock.getSnapshot())));

/**
 * Waits in the evening until `getPunchDay` knows the next day's shifts, or they can't be read. Whoever
 * is in a shift of today doesn't have to wait.
 */
export async function awaitNextPunchDay(): Promise<void> {
  if (!isEvening() || isInShift(getTodayRecord(), getNow())) return;
  const options = getNextDayQueryOptions(todayDateClock.getSnapshot());
  await queryClient.ensureQueryData(options).catch(() => undefined);
}

/**
 * The day to which a punch belongs that is made now: today, or the next day before a shift that
 * begins at midnight.
 */
export function getPunchDay(): string {
  const today = todayDateClock.getSnapshot();
  if (!isEvening()) return writeDay(today);
  const next = getRecord(getNextDayQueryOptions(today).queryKey);
  return writeDay(belongsToNextDay(getTodayRecord(), next, getNow()) ? today.add(1, 'day') : today);
}

/** The same for components. It changes with the time and with the data. */
export const usePunchDay = (): string => useSyncExternalStore(eveningClock.subscribe, getPunchDay);
