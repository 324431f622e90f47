import { ApiFailure } from '@/core/http/ApiFailure';
import { apiPost } from '@/core/http/handleApi';
import { queryClient } from '@/core/query/queryClient';
import { type DayRecords, findPunch } from './findPunch';
import type { GeofencingLogBody } from './GeofencingLogBody';
import { getPunchDay, getPunchRestrictionQueryOptions } from './punchRestrictionApi';

/**
 * Sends a punch. When no response tells whether the service has recorded it, the day's records are
 * checked, because sending it again could punch the employee out. The write runs until then, so
 * that no second punch can be sent. Returns the day's records from before the punch, if they were
 * cached.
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
