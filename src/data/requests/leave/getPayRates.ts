import type { LeavePayRate } from './LeaveFacts';

/** How the days of a leave are paid. Entries without a rate are left out. */
export const getPayRates = (rates: readonly LeavePayRate[] | null | undefined): LeavePayRate[] =>
  (rates ?? []).filter(({ rate }) => String(rate ?? '') !== '');
