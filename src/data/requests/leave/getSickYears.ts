type RateOfYear = { employee_leave?: { from?: string | null } | null };

/** `from` is the first day of the sick-leave year; empty for days that belong to none. */
export type SickYear<Rate extends RateOfYear> = { from: string; rates: Rate[] };

/**
 * Groups rates by sick-leave year, because each year has a balance of its own. The years keep the
 * order of the rates.
 */
export function groupBySickYear<Rate extends RateOfYear>(rates: readonly Rate[]): SickYear<Rate>[] {
  const years = new Map<string, Rate[]>();
  for (const rate of rates) {
    const from = rate.employee_leave?.from || '';
    years.set(from, [...(years.get(from) ?? []), rate]);
  }
  return [...years].map(([from, yearRates]) => ({ from, rates: yearRates }));
}

/** Like `groupBySickYear`, but days that belong to no year come first, as cards show them. */
export const getSickYears = <Rate extends RateOfYear>(rates: readonly Rate[]): SickYear<Rate>[] =>
  groupBySickYear(rates).sort((one, other) => Number(one.from !== '') - Number(other.from !== ''));
