/** Sums of parts of a day come out as 1.7999999999999998. */
export const roundDays = (days: number | null | undefined): number =>
  Math.round((days ?? 0) * 100) / 100;
