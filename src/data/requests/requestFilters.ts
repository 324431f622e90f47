import type { TranslationKey } from '@/i18n/i18n';
import { listKinds } from './listKinds';
import type { FilterStatus } from './RequestStatus';

/**
 * `value` is sent to the service or identifies a choice; `label` is translated when it is shown.
 */
export type FilterOption = { value: string; label: TranslationKey };

/** The first option of the sort, status and approver lists applies while nothing is chosen. */
export const SORT_FILTER = [
  { value: 'desc', label: 'newest_first' },
  { value: 'asc', label: 'oldest_first' },
] as const satisfies readonly FilterOption[];

export const APPROVALS_FILTER = [
  { value: 'self', label: 'my_approvals' },
  { value: 'others', label: 'team_requests' },
] as const satisfies readonly FilterOption[];

const STATUS_LABELS = {
  Pending: 'status.pending',
  'Pending for Correction': 'pending_for_correction',
  Cancelled: 'status.cancelled',
  Rejected: 'status.rejected',
  Approved: 'status.approved',
  Expired: 'status.expired',
} as const satisfies Record<FilterStatus, TranslationKey>;

export const REQ_STATUS_FILTER: readonly FilterOption[] = Object.entries(STATUS_LABELS).map(
  ([value, label]) => ({ value, label }),
);

/** Sorted by `place`. */
export const REQ_TYPE_FILTER: readonly FilterOption[] = listKinds(
  (_, { filter, label }) => filter && [{ ...filter, label: filter.label ?? label }],
)
  .sort((one, other) => one.place - other.place)
  .map(({ value, label }) => ({ value, label }));

const FILTERS: Record<string, readonly FilterOption[]> = {
  sort: SORT_FILTER,
  approvers: APPROVALS_FILTER,
  status: REQ_STATUS_FILTER,
  type: REQ_TYPE_FILTER,
};

/** Empty for filters whose options come from the service, or that have no options. */
export function getFilterArrayByType(kind: string): readonly FilterOption[] {
  return FILTERS[kind] ?? [];
}
