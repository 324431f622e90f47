/*
 * Tests the claim form's rules without rendering anything: values go through the fault finder and
 * the payload builder, with the currency facts given as plain objects. The two builders below
 * produce a complete claim without faults, and each test changes only what it is about. The
 * expected messages are the English texts, so the table depends on the translations too. The later
 * tests start from stored records and check which amount and rate survive the way through the
 * form.
 */
import { expect, test } from 'vitest';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { type ClaimValues, getClaimValues } from './ClaimValues';
import { getConversion, getStoredAmount, type Money } from './currencyConversion';
import { findClaimFaults } from './findClaimFaults';
import { getClaimPayload } from './getClaimPayload';

/**
 * Other codes get 2 places, so these two cover amounts with none and with 3.
 */
const DECIMALS: Record<string, number> = { JPY: 0, KWD: 3 };

/**
 * One rate is text and the other a number; getConversion passes both through Number. EUR and KWD
 * have no rate, so the rows using them have to type the converted amount.
 */
const money = (facts: Partial<Money> = {}): Money => ({
  home: 'SAR',
  hasForeign: true,
  rates: { USD_SAR: '3.75', JPY_SAR: 0.025 },
  // The rows write currencies in lower case, such as "jpy", while the table's keys are in upper
  // case.
  getDecimalPlaces: (code) => DECIMALS[code.toUpperCase()] ?? 2,
  ...facts,
});

/**
 * The changes are spread last, so a row can also blank out a field that is filled in here.
 */
const values = (changes: Partial<ClaimValues> = {}): ClaimValues => ({
  ...getClaimValues(null, {}, money()),
  purchaseDay: '2026-03-07',
  amount: '100',
  categoryId: 4,
  merchant: 'Jarir',
  ...changes,
});

// The first item holds all faults joined into one text, so an unexpected second fault fails the
// row, and an empty text means there are none. In the usd rows, 100 × 3.75 gives 375.00: a typed
// 380 differs by 5 and needs a reason only once isReasonEntered is set, while 375 differs by 0.
// The jpy row has just the amount fault because 9.5 × 0.025 still converts to a valid 0.24.
test.each<[fault: string, changes: Partial<ClaimValues>]>([
  ['amount: Required', { amount: '' }],
  ['amount: Must be a number', { amount: '12a' }],
  ['amount: Must be at least 0.1', { amount: '0.05' }],
  ['amount: Must be less than or equal to 1000000000', { amount: '1000000000.5' }],
  ['amount: Enter a valid number with up to 2 decimal places', { amount: '12.345' }],
  ['amount: Enter a valid number with up to 0 decimal places', { amount: '9.5', currency: 'jpy' }],
  ['', { amount: '12.345', currency: 'kwd', convertedAmount: '150' }],
  ['merchant: Required', { merchant: '  ' }],
  ['', { merchant: ` ${'x'.repeat(50)} ` }],
  ['merchant: The number of characters must not exceed 50', { merchant: 'x'.repeat(51) }],
  ['', { currency: 'usd', convertedAmount: '380' }],
  [
    'adjustmentReason: A reason is required when adjusting the converted amount',
    { currency: 'usd', convertedAmount: '380', isReasonEntered: true },
  ],
  [
    'convertedAmount: Enter a valid number with up to 2 decimal places',
    { currency: 'usd', convertedAmount: '' },
  ],
  ['', { currency: 'usd', convertedAmount: '375' }],
  // Without a rate, the converted amount has to be typed, and needs no reason.
  [
    'convertedAmount: Enter a valid number with up to 2 decimal places',
    { currency: 'eur', convertedAmount: '' },
  ],
  ['', { currency: 'eur', convertedAmount: '410.5' }],
])('finds the error "%s"', (fault, changes) => {
  const faults = Object.entries(findClaimFaults(values(changes), money()));
  expect(faults.map((each) => each.join(': ')).join()).toBe(fault);
});

test('a purchase in another currency is sent with the converted amount and the reason', async () => {
  const abroad = values({
    currency: 'usd',
    convertedAmount: '380',
    adjustmentReason: ' Bank fee ',
  });
  // The typed 380 replaces the computed 375 as the amount, but the rate stays 3.75 and isn't
  // derived again from 380 / 100.
  await expect(getClaimPayload(abroad, money())).resolves.toEqual({
    purchase_date: '07 Mar, 2026',
    amount: 380,
    original_amount: 100,
    currency: 'SAR',
    original_currency: 'USD',
    exchange_rate: 3.75,
    adjustment_reason: 'Bank fee',
    merchant: 'Jarir',
    spend_category_id: 4,
    expense_report_id: null,
  });
  // The reason that was typed before doesn't apply to a purchase in the company's own currency.
  const atHome = await getClaimPayload({ ...abroad, currency: 'sar' }, money());
  expect(atHome).toMatchObject({ amount: 100, original_amount: 100, currency: 'SAR' });
  // toMatchObject ignores additional fields, so the absence of the reason needs its own check.
  expect(atHome).not.toHaveProperty('adjustment_reason');
  const plain = await getClaimPayload(abroad, money({ hasForeign: false }));
  expect(Object.keys(plain)).not.toContain('currency');
});

test('a stored purchase in another currency keeps its amount and reason until it is changed', async () => {
  const claim = {
    id: 1,
    status: 'draft',
    merchant: 'Rove',
    purchase_date: '2026-03-07',
    amount: 1234.5,
    currency: 'SAR',
    original_amount: '300.00',
    original_currency: 'USD',
    spend_category_id: 99,
    expense_report_id: 7,
    multi_currency: { is_adjusted: false, exchange_rate: '4', adjustment_reason: 'Bank fee' },
  } satisfies ExpenseClaimRecord;
  // The stored 1234.5 is neither 300 × 3.75 = 1125 nor 300 × 4 = 1200, so finding it below proves
  // that it came from the record. The claim's own report 7 also wins over the 8 that is passed in.
  const abroad = money({ claim });
  const kept = getClaimValues(claim, { report_id: 8 }, abroad);
  expect(kept.convertedAmount).toBe('1234.50');
  expect(findClaimFaults(kept, abroad)).toEqual({});
  await expect(getClaimPayload(kept, abroad)).resolves.toMatchObject({
    purchase_date: '07 Mar, 2026',
    amount: 1234.5,
    original_amount: 300,
    exchange_rate: 3.75,
    adjustment_reason: 'Bank fee',
    spend_category_id: 99,
    expense_report_id: 7,
  });
  // 3000 no longer matches the stored original amount, so the current rate applies. 300 matches
  // "300.00" because the two are compared as numbers.
  expect(getStoredAmount({ currency: 'usd', amount: '3000' }, abroad)).toBeNull();
  expect(getStoredAmount({ currency: 'usd', amount: '300' }, abroad)).toBe('1234.50');

  // When other currencies are disabled, the form shows the converted amount.
  const atHome = money({ claim, hasForeign: false });
  const plain = await getClaimPayload(getClaimValues(claim, {}, atHome), atHome);
  expect(plain.amount).toBe(1234.5);
});

test('until the rates have loaded, a stored purchase uses its own rate', async () => {
  const claim = {
    id: 7,
    amount: '360',
    original_amount: '96',
    original_currency: 'USD',
    multi_currency: { exchange_rate: '3.7' },
  } as ExpenseClaimRecord;
  // 96 × 3.7 would be 355.20, so the 360 expected below has to be the stored amount.
  const awaited = money({ claim, rates: {}, isRateAwaited: true });
  const stored = { ...values(), ...getClaimValues(claim, {}, awaited) };
  expect(await getClaimPayload(stored, awaited)).toMatchObject({
    amount: 360,
    exchange_rate: 3.7,
  });
  expect(getConversion(stored, awaited)?.isAwaited).toBe(false);
  // 97 differs from the stored 96, which rules out the claim's own rate, so the conversion has to
  // wait.
  expect(getConversion({ ...stored, amount: '97' }, awaited)?.isAwaited).toBe(true);
});
