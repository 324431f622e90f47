/** How the days of a leave are paid. Entries without a rate are left out. */
export const getPayRates = <Rate extends { rate: number }>(
  rates: readonly Rate[] | null | undefined,
): Rate[] => (rates ?? []).filter(({ rate }) => String(rate ?? '') !== '');
