/** Days, with at most two decimals; null and undefined count as 0. */
export const formatLeaveBalance = (days: number | null | undefined): string =>
  String(Number((Number(days) || 0).toFixed(2)));
