import { queryClient } from '@/core/query/queryClient';
import { wait } from '@/utils/wait';
import type { PunchRestriction } from './PunchRestriction';
import { awaitNextPunchDay } from './punchDay';
import { getPunchRestrictionQueryOptions } from './punchRestrictionApi';

/** A day that was read so recently counts as current. */
const FRESH = 30_000;
/** After that, the punch goes out without the answer: a slow line must keep nobody from punching. */
const LONGEST_WAIT = 5000;
/** Shorter, so that without the next day's shifts at least today's records are compared. */
const LONGEST_WAIT_FOR_NEXT_DAY = 4500;

const readKnownDay = () =>
  queryClient.fetchQuery({ ...getPunchRestrictionQueryOptions(), staleTime: FRESH });

/** After a start in the evening, the next day's shifts may show that the punch belongs to them. */
async function readDay(): Promise<PunchRestriction> {
  const patience = wait(LONGEST_WAIT_FOR_NEXT_DAY);
  await readKnownDay();
  await Promise.race([awaitNextPunchDay(), patience]);
  return readKnownDay();
}

/**
 * The current day, to be read before each punch: after a punch at a door or on another device, a
 * further one would end the shift. Undefined when it can't be read in time.
 */
export const readPunchDay = (): Promise<PunchRestriction | undefined> =>
  Promise.race([readDay().catch(() => undefined), wait(LONGEST_WAIT).then(() => undefined)]);
