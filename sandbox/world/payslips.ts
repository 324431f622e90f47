/*
 * Computes an employee's payslips on demand from the salary, the loans and the world's current
 * day; no payslip is stored. `payslipIdsOf` decides which months exist, and `payslipReport` checks
 * a number against it before adding up earnings, additions and deductions. The PDF is written from
 * that same report, so its sums agree with the data.
 */
import { today } from './attendance.ts';
import { loansOf } from './loans.ts';
import { makePdf } from './pdf.ts';
import type { Person } from './people.ts';
import { notFound } from './Refusal.ts';
import { salaryOf } from './salaries.ts';
import type { World } from './World.ts';
import { monthOf, type Words, words } from './words.ts';

/** The last twelve months that were paid, newest first; a payslip's number is its month, such as 202603. */
function payslipIdsOf(world: World): number[] {
  const [year = 0, month = 1] = today(world).split('-').map(Number);
  return Array.from({ length: 12 }, (_, index) => {
    // Counts months from year 0 with January as 0 and starts one before the current month, so the
    // turn of the year needs no special case: in January 2026 the count is 24311, which gives year
    // 2025 and remainder 11, thus 202512.
    const months = year * 12 + month - 2 - index;
    return Math.floor(months / 12) * 100 + (months % 12) + 1;
  });
}

/** "2026-03" */
const toMonth = (id: number) => `${Math.floor(id / 100)}-${String(id % 100).padStart(2, '0')}`;

/**
 * `monthOf` is given a whole day; the fifteenth exists in every month and lies far from both ends.
 */
const nameMonth = (id: number): Words => monthOf(`${toMonth(id)}-15`);

export const payslipsOf = (world: World) =>
  payslipIdsOf(world).map((id) => ({ id, month_year_i18n: nameMonth(id) }));

type Line = { name: Words; amount: number };

/**
 * Keys and type numbers come from a line's position and start at 1 again in each section, so the
 * order of the lines matters. An empty list gives a total of 0 and an empty breakdown.
 */
function section(lines: readonly Line[]) {
  return {
    total_amount: lines.reduce((sum, { amount }) => sum + amount, 0),
    breakdown: Object.fromEntries(
      lines.map(({ name, amount }, index) => [
        `line_${index + 1}`,
        { title_i18n: name, total_amount: amount, payroll_transaction_type_id: index + 1 },
      ]),
    ),
  };
}

/** What one month's salary was made of. */
export function payslipReport(world: World, person: Person, id: number) {
  if (!payslipIdsOf(world).includes(id)) notFound();
  const { basic, components, currency } = salaryOf(world, person);
  const earnings = section(components);
  // Overtime is not worked every month.
  const additions = section(
    id % 2 ? [{ name: words('Overtime', 'العمل الإضافي'), amount: 420 }] : [],
  );
  const insurance = { name: words('Social insurance', 'التأمينات الاجتماعية'), amount: basic / 8 };
  const month = toMonth(id);
  // Months compare correctly as text because the year comes first and the month has two digits.
  // Both ends count: a loan from 2026-01-20 to 2026-03-05 is deducted in January, February and
  // March.
  const instalments = loansOf(world, person)
    .filter(
      ({ first_instalment_date: from, return_date: to }) =>
        from.slice(0, 7) <= month && month <= to.slice(0, 7),
    )
    .map(({ loan_type, monthly_deduction }) => ({
      name: loan_type.name,
      amount: monthly_deduction,
    }));
  const deductions = section([insurance, ...instalments]);
  return {
    month_year: nameMonth(id),
    net_salary: earnings.total_amount + additions.total_amount - deductions.total_amount,
    employee: {
      currency: { code: currency },
      payment_method: words('Bank transfer', 'حوالة بنكية'),
    },
    earnings,
    additions,
    deductions,
    total_earnings: earnings.total_amount,
    total_additions: additions.total_amount,
    total_deductions: deductions.total_amount,
  };
}

export function payslipPdf(world: World, person: Person, id: number): Buffer {
  const { month_year, net_salary, employee, ...report } = payslipReport(world, person, id);
  const write = (amount: number) =>
    `${employee.currency.code} ${amount.toLocaleString('en-US', { minimumFractionDigits: 2 })}`;
  // The first text becomes the heading, a pair fills the two columns and an empty text leaves a
  // blank row.
  return makePdf([
    `Payslip ${month_year.en}`,
    [person.name.en, `Employee ${person.code}`],
    '',
    ['Earnings', write(report.total_earnings)],
    ['Additions', write(report.total_additions)],
    ['Deductions', write(-report.total_deductions)],
    '',
    ['Net salary', write(net_salary)],
    ['Paid by', employee.payment_method.en],
  ]);
}
