/*
 * Checks the rows that summarise a loan, above all the first month of the deductions and the
 * amounts at the edge of being shown.
 */
import { expect, test } from 'vitest';
import type { RequestDetails } from '@/data/requests/RequestDetails';
import { t } from '@/i18n/i18n';
import { getLoanSummaryProperties, type LoanFacts } from './getLoanSummaryProperties';

type Loan = RequestDetails & Partial<LoanFacts>;

/**
 * Gives undefined for a row that was left out, so the tests can also check that a row is missing.
 */
const find = (loan: Loan, key: string) =>
  getLoanSummaryProperties(loan, t).find(({ labelKey }) => labelKey === key);

// Two instalments up to 31 March begin on 28 February, the last day which that month has. A count
// of 0 or an unreadable end falls back to the issue date, and without an end there is no period.
test.each<[Loan, string | undefined]>([
  [{ number_of_installments: 6, return_date: '2026-06-30' }, '2026-01-30'],
  [{ number_of_installments: 2, return_date: '2026-03-31' }, '2026-02-28'],
  [{ number_of_installments: 1, return_date: '2026-06-30' }, '2026-06-30'],
  [
    { number_of_installments: 0, return_date: '2026-06-30', issue_date: '2026-04-01' },
    '2026-04-01',
  ],
  [{ number_of_installments: 6, return_date: 'June', issue_date: '2026-04-01' }, '2026-04-01'],
  [{ number_of_installments: 6, issue_date: '2026-04-01' }, undefined],
])('the deductions of %j begin on %s', (loan, from) => {
  const period = find(loan, 'label.deduction_period');
  expect(period && 'from' in period ? period.from : undefined).toBe(from);
});

test('an amount of zero is shown, a text that is not a number is left out', () => {
  const amounts = ['0', 0, '', 'a lot', null].map((amount) => {
    const row = find({ amount }, 'label.loan_amount');
    return row && 'value' in row ? row.value : undefined;
  });
  expect(amounts).toEqual([0, 0, undefined, undefined, undefined]);
});
