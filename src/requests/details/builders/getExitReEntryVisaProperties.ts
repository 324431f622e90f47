/*
 * Builds the rows for entry type, period in months and latest date of a visa, from the data that
 * `getRequestSource` picks. Rows without a usable value are filtered out at the end.
 */
import { getRequestSource } from '@/data/requests/getRequestSource';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import type { TravelNeeds } from '@/data/requests/TravelNeeds';
import type { RequestDetailsProperty } from '../properties/RequestDetailsProperty';
import { withValues } from '../properties/withValues';

/** Facts about the exit and re-entry visa that goes with a request. */
export function getExitReEntryVisaProperties(details: RequestDetails): RequestDetailsProperty[] {
  const { is_re_entry_exit, exit_reentry_info } = getRequestSource<TravelNeeds>(details);
  if (!is_re_entry_exit) return [];
  // The flag may be set without any info. The empty object then leaves each value undefined.
  const { entry_type_i18n, period, apply_date } = exit_reentry_info ?? {};
  // A missing period becomes NaN here, which `withValues` drops just like 0.
  const rows: RequestDetailsProperty[] = [
    { type: 'text', labelKey: 'label.type', value: entry_type_i18n },
    { type: 'months', labelKey: 'visaPeriod', value: Number(period) },
    { type: 'date', labelKey: 'neededBefore', value: apply_date },
  ];
  return withValues(rows);
}
