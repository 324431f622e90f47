import { queryClient } from '@/core/query/queryClient';
import { wait } from '@/utils/wait';
import type { PunchRestriction } from './PunchRestriction';
import { getPunchRestrictionQueryOptions } from './punchRestrictionApi';

/** A day that was read so recently counts as current. */
const FRESH = 30_000;
/** After that, the punch goes out without the answer: a slow line must keep nobody from punching. */
const LONGEST_WAIT = 5000;

/**
 * The current day, to be read before each punch: after a punch at a door or on another device, a further one
 * would end the shift. Undefined when it can't be read in time.
 */
export const readPunchDay = (): Promise<PunchRestriction | undefined> =>
  Promise.race([
    queryClient
      .fetchQuery({ ...getPunchRestrictionQueryOptions(), staleTime: FRESH })
      .catch(() => undefined),
    wait(LONGEST_WAIT).then(() => undefined),
  ]);
