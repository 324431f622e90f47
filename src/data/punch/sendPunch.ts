import { ApiFailure } from '@/core/http/ApiFailure';
import { apiPost } from '@/core/http/handleApi';
import { queryClient } from '@/core/query/queryClient';
import { findPunch } from './findPunch';
import type { GeofencingLogBody } from './GeofencingLogBody';
import { getPunchDay, getPunchRestrictionQueryOptions } from './punchRestrictionApi';

/**
 * Where no answer tells whether the punch was taken, the day does: a second press would be the way out.
 * Until then the punch is under way, and none can follow.
 */
export async function sendPunch(body: GeofencingLogBody): Promise<unknown> {
  const day = getPunchDay();
  const before = queryClient.getQueryData(getPunchRestrictionQueryOptions(day).queryKey);
  try {
    return await apiPost('/attendance/geofencing_logs', body);
  } catch (failure) {
    if (!(failure instanceof ApiFailure && failure.isUnsure && before)) throw failure;
    const isFound = await findPunch(day, before.shift_records).catch(() => undefined);
    if (isFound) return {};
    failure.isUndone = isFound === false;
    throw failure;
  }
}
