import type { RequestApprovalItem } from './RequestApprovalItem';

/** Sorts rows by their first day, the earliest first. */
export function sortRequestAscCompareFn(
  one: RequestApprovalItem,
  other: RequestApprovalItem,
): number {
  // Dates are "YYYY-MM-DD", which sort as texts.
  const [first, second] = [one.request?.from ?? '', other.request?.from ?? ''];
  if (first === second) return 0;
  return first > second ? 1 : -1;
}
