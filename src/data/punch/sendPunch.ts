import { ApiFailure } from '@/core/http/ApiFailure';
import { apiPost } from '@/core/http/handleApi';
import { queryClient } from '@/core/query/queryClient';
import { awaitPunch, type PunchAction } from './awaitedPunch';
import { findPunch } from './findPunch';
import type { GeofencingLogBody } from './GeofencingLogBody';
import { getPunchDay } from './punchDay';
import { getPunchRestrictionQueryOptions } from './punchRestrictionApi';

export type Punch = { action: PunchAction; log: GeofencingLogBody };

/**
 * Sends a punch. When no response tells whether the service has recorded it, the day's records are
 * checked, because sending it again could punch the employee out. The write runs until then, so
 * that no second punch can be sent. After a success, `useAwaitedPunch` waits for the records.
 */
export async function sendPunch({ action, log }: Punch): Promise<void> {
  const day = getPunchDay();
  const { queryKey } = getPunchRestrictionQueryOptions(day);
  const before = queryClient.getQueryData(queryKey)?.shift_records;
  const awaited = awaitPunch(action, day, before);
  try {
    await apiPost('/attendance/geofencing_logs', log);
  } catch (failure) {
    if (!(failure instanceof ApiFailure && failure.isUnsure && before)) {
      awaited.drop();
      throw failure;
    }
    const isFound = await findPunch(day, before).catch(() => undefined);
    if (!isFound) {
      failure.isUndone = isFound === false;
      if (failure.isUndone) awaited.drop();
      throw failure;
    }
  }
  awaited.accept();
}
