/*
 * Gives each person the same two loans, computed from today's date instead of stored, so their
 * instalment dates move along with the world's clock.
 */
import { today } from './attendance.ts';
import { type Day, daysBetween, monthsLater } from './days.ts';
import type { Person } from './people.ts';
import type { World } from './World.ts';
import { words } from './words.ts';

const ACTIVE = words('Active', 'نشطة');
const CLOSED = words('Closed', 'مغلقة');

type Loan = { id: number; name: ReturnType<typeof words>; amount: number; monthly: number };

function loanRecord(now: Day, { id, name, amount, monthly }: Loan, startedMonthsAgo: number) {
  // Every month has a 28th, so adding months never runs past a month's end. Housing takes 36,000 /
  // 1500 = 24 instalments, the last of them 23 months after the first.
  const start = `${monthsLater(now, -startedMonthsAgo).slice(0, 7)}-28`;
  const months = Math.ceil(amount / monthly);
  const end = monthsLater(start, months - 1);
  const isPaid = daysBetween(end, now) > 0;
  // Capped because the advance began 14 months ago: 14 × 1500 would be 21,000 paid on a loan of
  // 4500.
  const paid = Math.min(amount, monthly * startedMonthsAgo);
  return {
    id,
    loan_type: { name },
    status: isPaid ? 'closed' : 'active',
    status_i18n: isPaid ? CLOSED : ACTIVE,
    amount,
    pending_amount: amount - paid,
    monthly_deduction: monthly,
    first_instalment_date: start,
    return_date: end,
  };
}

/** What somebody borrowed before the world began, the newest loan first. */
export function loansOf(world: World, { id }: Person) {
  const now = today(world);
  const housing = { name: words('Housing loan', 'سلفة سكن'), amount: 36_000, monthly: 1500 };
  const advance = { name: words('Salary advance', 'سلفة على الراتب'), amount: 4500, monthly: 1500 };
  return [
    loanRecord(now, { id: id * 10 + 2, ...housing }, 7),
    loanRecord(now, { id: id * 10 + 1, ...advance }, 14),
  ];
}
