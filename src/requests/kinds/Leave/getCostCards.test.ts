/*
 * Checks how a leave's cost is split into cards: by sick-leave year for a sick leave, and by
 * balance for an annual leave that uses time off in lieu first.
 */
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { getCostCards } from './getCostCards';
import { EMPTY_LEAVE } from './LeaveValues';

/**
 * Without `from` the spread adds nothing, so the rate has no `employee_leave` and belongs to no
 * year.
 */
const rate = (days: number, from?: string, remaining_balance = 0) => ({
  rate: 100,
  days,
  ...(from && { employee_leave: { from, remaining_balance } }),
});

test('a sick leave over two sick-leave years has a card for each, days without a year first', () => {
  const leave = { ...EMPTY_LEAVE, type: { id: 2, leave_type: 'sick' } };
  // The 2025 year occurs twice, apart from each other, so the rates must be grouped and not just
  // cut where the year changes.
  const pay_rates = [
    rate(2, '2025-05-01', 7),
    rate(3, '2026-05-01', 27),
    rate(1),
    rate(4, '2025-05-01', 7),
  ];
  const cards = getCostCards(t, leave, { pay_rates }, true);
  expect(
    cards.map(({ year, remainingDays, payBreakdown }) => [
      year,
      remainingDays,
      payBreakdown.length,
    ]),
  ).toEqual([
    ['0', 0, 1],
    ['2025-05-01', 7, 2],
    ['2026-05-01', 27, 1],
  ]);
});

test('time off in lieu is shown beside the annual balance that pays the rest', () => {
  const leave = { ...EMPTY_LEAVE, type: { id: 14, leave_type: 'annual' }, usesToilFirst: true };
  // Of 3 days, 2 come from time off in lieu and 1 from the annual balance. The second pay rate has
  // no `rate` and must not reach the card.
  const preview = {
    applied_days: 3,
    total_toil_deducted_and_reserved_balance: 2,
    toil_pending_balance: 0,
    total_deducted_and_reserved_balance: 1,
    pending_balance: 20.126,
    pay_rates: [{ rate: 50, days: 1 }, { days: 1 } as never],
  };
  const getDays = (hasToilCard: boolean) =>
    getCostCards(t, leave, preview, hasToilCard).map((card) => [
      card.leaveDays,
      card.remainingDays,
      ...card.payBreakdown.map(({ rate }) => rate),
    ]);
  // The lieu card is paid at 100 even though no pay rate says so, and 20.126 is rounded to 20.13.
  expect(getDays(true)).toEqual([
    [2, 0, 100],
    [1, 20.13, 50],
  ]);
  // Without the lieu card, the annual card stays the same and doesn't take over the 2 days.
  expect(getDays(false)).toEqual([[1, 20.13, 50]]);
});
