/** Removes floating-point errors: sums of parts of a day may be 1.7999999999999998. */
export const roundDays = (days: number | null | undefined): number =>
  Math.round((days ?? 0) * 100) / 100;
