/*
 * Tells from the proposed times whether a correction concerns the clock-in, the clock-out or both,
 * as a translation key; undefined without either.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';

/** Which of the day's punches are corrected. */
export function getPunchCorrectionLogTypeKey(details: RequestDetails) {
  const { in_time, out_time } = getRequestSource(details);
  if (in_time) return out_time ? 'in_out' : 'in';
  return out_time ? 'out' : undefined;
}
