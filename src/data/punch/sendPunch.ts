import { ApiFailure } from '@/core/http/ApiFailure';
import { apiPost } from '@/core/http/handleApi';
import { queryClient } from '@/core/query/queryClient';
import { type DayRecords, findPunch } from './findPunch';
import type { GeofencingLogBody } from './GeofencingLogBody';
import { getPunchDay, getPunchRestrictionQueryOptions } from './punchRestrictionApi';

/**
 * Where no answer tells whether the punch was taken, the day does: a second press would be the way out.
 * Until then the punch is under way, and none can follow. Answers the day's records from before it, if
 * they were known.
 */
export async function sendPunch(body: GeofencingLogBody): Promise<DayRecords | undefined> {
  const day = getPunchDay();
  const { queryKey } = getPunchRestrictionQueryOptions(day);
  const before = queryClient.getQueryData(queryKey)?.shift_records;
  try {
    await apiPost('/attendance/geofencing_logs', body);
  } catch (failure) {
    if (!(failure instanceof ApiFailure && failure.isUnsure && before)) throw failure;
    const isFound = await findPunch(day, before).catch(() => undefined);
    if (!isFound) {
      failure.isUndone = isFound === false;
      throw failure;
    }
  }
  return before;
}
