type RateOfYear = { employee_leave?: { from?: string | null } | null };

/** `from` is the day on which the year began; empty for days that belong to none. */
export type SickYear<Rate extends RateOfYear> = { from: string; rates: Rate[] };

/** Each year of sick leaves has a balance of its own. The years come as the rates name them. */
export function groupBySickYear<Rate extends RateOfYear>(rates: readonly Rate[]): SickYear<Rate>[] {
  const years = new Map<string, Rate[]>();
  for (const rate of rates) {
    const from = rate.employee_leave?.from || '';
    years.set(from, [...(years.get(from) ?? []), rate]);
  }
  return [...years].map(([from, yearRates]) => ({ from, rates: yearRates }));
}

/** The same with the days that belong to no year first, as cards show them. */
export const getSickYears = <Rate extends RateOfYear>(rates: readonly Rate[]): SickYear<Rate>[] =>
  groupBySickYear(rates).sort((one, other) => Number(one.from !== '') - Number(other.from !== ''));
