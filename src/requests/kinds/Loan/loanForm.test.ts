/*
 * Checks the arithmetic of a repayment plan, the text for its duration, and that an edited loan
 * keeps its exact instalment from take-over to body.
 */
import { expect, test } from 'vitest';
import { loanForm } from './loanForm';
import { getDurationSummary, getInstalments, showInstalment } from './loanPlan';

// 1000 / 300 is expected with six decimals, and a rounded twelfth of 10000 must give exactly 12
// months. A zero or unreadable count, a missing amount or no plan gives null.
test.each([
  ['1000', 'months', '3', { months: 3, monthly: '333.3333333333333' }],
  ['1000', 'monthly', '300', { months: 3.333333, monthly: '300' }],
  ['10000', 'monthly', '833.3333333333334', { months: 12, monthly: '833.3333333333334' }],
  ['1000', 'months', '0', null],
  ['1000', 'months', 'x', null],
  ['', 'monthly', '300', null],
  ['1000', null, '', null],
] as const)('%s over %s %s', (amount, plan, instalment, instalments) => {
  expect(getInstalments({ amount, plan, instalment })).toEqual(instalments);
});

// 1000 / 300 is about 3.33 and reads 3.4, so the text rounds up to a tenth; the period still ends
// in June, three months after March.
test.each([
  ['2025-03-05', 3, 'From March, 2025 To June, 2025 ( 3 Months )'],
  ['2025-03-05', 1000 / 300, 'From March, 2025 To June, 2025 ( 3.4 Months )'],
  // A loan over one month doesn't skip February.
  ['2025-01-31', 1, 'From January, 2025 To February, 2025 ( 1 Months )'],
])('a loan of %s over %s months', (issueDay, months, text) => {
  expect(getDurationSummary(months, issueDay)).toBe(text);
});

test('a returned loan is filed again as it was, and names what is missing', () => {
  const request = {
    loan_type: { id: 4, name_i18n: 'Car' },
    amount: 1500,
    monthly_deduction: '333.3333333333333',
    issue_date: '2026-04-01',
  };
  const values = {
    ...loanForm.empty,
    ...loanForm.takeOver(request),
    reason: '',
    kept: [],
    picked: [],
  };
  // Only the displayed text is cut to three decimals; the body below must still hold the full
  // stored amount.
  expect(showInstalment(values, 3)).toBe('333.333');
  expect(loanForm.findFault?.(values)).toBeUndefined();
  expect(loanForm.getBody(values, [])).toEqual({
    loan_request: {
      issue_date: '01-04-2026',
      reason: '',
      loan_type_id: '4',
      amount: '1500',
      monthly_deduction: '333.3333333333333',
      attachments: [],
    },
  });
  // Without a plan no instalments can be calculated, which is reported as a missing monthly
  // deduction.
  expect(loanForm.findFault?.({ ...values, plan: null })).toBe('kindlyEnterMonthlyDeduction');
});
