/** Days, fractions of one with at most two digits; nothing counts as 0. */
export const formatLeaveBalance = (days: number | null | undefined): string =>
  String(Number((Number(days) || 0).toFixed(2)));
