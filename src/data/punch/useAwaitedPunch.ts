import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { QueryKeys } from '@/core/query/QueryKeys';
import { createPersonalStore } from '@/core/session/createPersonalStore';
import { type DayRecords, hasNewPunch, INTERVAL, LONGEST_WAIT } from './findPunch';
import { usePunchRestrictionQuery } from './punchRestrictionApi';

/** "record" leaves it to the service which punch it is. */
export type PunchAction = 'punch_in' | 'punch_out' | 'break_start' | 'break_end' | 'record';

/** Long enough to read what happened, and to keep a hasty second press from the next button. */
const REST_TIME = 1500;

type Wait = { action: PunchAction; before: DayRecords | undefined; isRested: boolean };

/** Outlives the screen that punched: the next one shows the same day. */
const useWaitStore = createPersonalStore<{ wait?: Wait }>(() => ({ wait: undefined }));

const end = () => useWaitStore.setState({ wait: undefined });

/**
 * After a punch, asks for the day's records until they differ from those before it. Meanwhile screens
 * would offer the same punch again, and the service would take it for the way out. However fast they
 * come, the punch stands for a moment.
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

  // The next day begins without punches again, as this one did before it.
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
    /** For the moment in which the service has taken the punch. `before` is what `sendPunch` answers. */
    start: (action: PunchAction, before: DayRecords | undefined) =>
      useWaitStore.setState({ wait: { action, before, isRested: false } }),
    /** The punch that the day doesn't show yet. */
    awaited: isWaiting || isResting ? wait?.action : undefined,
  };
}
