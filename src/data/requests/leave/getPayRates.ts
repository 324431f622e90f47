import type { LeavePayRate } from './LeaveFacts';

/** How the days of a leave are paid; an entry without a rate doesn't say. */
export const getPayRates = (rates: readonly LeavePayRate[] | null | undefined): LeavePayRate[] =>
  (rates ?? []).filter(({ rate }) => String(rate ?? '') !== '');
