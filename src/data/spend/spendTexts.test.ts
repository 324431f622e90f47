/*
 * Checks how one amount reads on its own and among a report's facts; of these cases, the two
 * differ only for the number 0.
 */
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import type { Decimal } from './SpendRecords';
import { getAmountText, getReportFacts } from './spendTexts';

test.each<[amount: Decimal | null | undefined, alone: string, ofReport: string]>([
  ['0.00', '0.00 SAR', '0.00 SAR'],
  [0, '-', '0.00 SAR'],
  ['', '-', '-'],
  [null, '-', '-'],
  ['1250.5', '1,250.50 SAR', '1,250.50 SAR'],
])('an amount of %j is shown as %s, and in a report as %s', (amount, alone, ofReport) => {
  expect(getAmountText(amount, 'SAR')).toBe(alone);
  const report = { id: 1, status: 'draft', requested_amount: amount, currency: 'SAR' } as const;
  // The report's amount becomes text first, so 0 turns into "0", which is truthy.
  expect(getReportFacts(report, t)).toEqual([ofReport, '0 expenses']);
});
