import type { LeavePayRate } from './LeaveFacts';

export type SickYear = { from: string; rates: LeavePayRate[] };

/** Each year of sick leaves has a balance of its own; days without one come first. */
export function getSickYears(rates: readonly LeavePayRate[]): SickYear[] {
  const years = new Map<string, LeavePayRate[]>();
  for (const rate of rates) {
    const from = rate.employee_leave?.from || '';
    years.set(from, [...(years.get(from) ?? []), rate]);
  }
  return [...years]
    .map(([from, yearRates]) => ({ from, rates: yearRates }))
    .sort((one, other) => Number(one.from !== '') - Number(other.from !== ''));
}
