import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import { type DayRecords, hasNewPunch, INTERVAL, LONGEST_WAIT } from './findPunch';
import { usePunchRestrictionQuery } from './punchRestrictionApi';

/** With "record", the service decides which punch it is. */
export type PunchAction = 'punch_in' | 'punch_out' | 'break_start' | 'break_end' | 'record';

/**
 * For so many milliseconds the result stays readable, and a hasty second press can't hit the next
 * button.
 */
const REST_TIME = 1500;

type Wait = { action: PunchAction; before: DayRecords | undefined; isRested: boolean };

/** Kept outside the screen that has punched, because the next screen shows the same day. */
const useWaitStore = createPersonalStore<{ wait?: Wait }>(() => ({ wait: undefined }));

const end = () => useWaitStore.setState({ wait: undefined });

/**
 * After a punch, reloads the day's records until they differ from those before it. Until then,
 * screens would offer the same punch again, and the service would take it for punching out. The
 * punch counts as awaited for a moment even when the records are there at once.
 */
export function useAwaitedPunch() {
  const queryClient = useQueryClient();
  const records = usePunchRestrictionQuery().data?.shift_records;
  const wait = useWaitStore((state) => state.wait);
  const isWaiting = !!(wait?.before && records) && !hasNewPunch(records, wait.before);
  const isResting = wait !== undefined && !wait.isRested;

  useEffect(() => {
    if (!isResting) return undefined;
    const rest = () =>
      useWaitStore.setState(({ wait: one }) => ({ wait: one && { ...one, isRested: true } }));
    const timer = setTimeout(rest, REST_TIME);
    return () => clearTimeout(timer);
  }, [isResting]);

  // Deletes the finished wait. The next day's records contain no punches, like those in `before`,
  // and would start it again.
  const isOver = wait !== undefined && !isWaiting && !isResting;
  useEffect(() => {
    if (isOver) end();
  }, [isOver]);

  useEffect(() => {
    if (!isWaiting) return undefined;
    const queryKey = QueryKeys.location.punchRestriction();
    const asking = setInterval(() => void queryClient.invalidateQueries({ queryKey }), INTERVAL);
    const timer = setTimeout(end, LONGEST_WAIT);
    return () => {
      clearInterval(asking);
      clearTimeout(timer);
    };
  }, [isWaiting, queryClient]);

  return {
    /**
     * To be called once the service has accepted the punch. `before` is what `sendPunch` has
     * returned.
     */
    start: (action: PunchAction, before: DayRecords | undefined) =>
      useWaitStore.setState({ wait: { action, before, isRested: false } }),
    /** The punch that the day's records don't show yet. */
    awaited: isWaiting || isResting ? wait?.action : undefined,
  };
}
