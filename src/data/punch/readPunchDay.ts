import { queryClient } from '@/core/query/queryClient';
import { wait } from '@/utils/wait';
import type { PunchRestriction } from './PunchRestriction';
import { getPunchRestrictionQueryOptions } from './punchRestrictionApi';

/** Within this time, nobody but the person themselves is taken to have punched. */
const FRESH = 30_000;
/** A reading must keep nobody from punching. */
const LONGEST_WAIT = 5000;

/**
 * The day as it is now, for a press that punches: meanwhile there may have been a punch at a door or on
 * another device, and this one would end the shift. Nothing where it can't be read in time.
 */
export const readPunchDay = (): Promise<PunchRestriction | undefined> =>
  Promise.race([
    queryClient
      .fetchQuery({ ...getPunchRestrictionQueryOptions(), staleTime: FRESH })
      .catch(() => undefined),
    wait(LONGEST_WAIT).then(() => undefined),
  ]);
