/*
 * Checks both rules on the same amounts, since an amount without a fault isn't necessarily ready
 * to be requested.
 */
import { expect, test } from 'vitest';
import type { EwaRequestDetail } from './ewaApi';
import { findAmountFault, isWageRequestReady } from './wageRequestRules';

/**
 * The limit is text here, so the rows also cover its conversion to a number.
 */
const open: EwaRequestDetail = { allowed_amount: '2500', is_applicable_for_ewa: true };
const TOO_LITTLE = 'label.must_be_at_least_100';
const TOO_MUCH = 'label.request_cant_exceed_the_allowed';

// Text that isn't a number has no fault but isn't ready either. A missing limit counts as 0, which
// makes even 100 too much.
test.each<[amount: string, details: EwaRequestDetail, fault: string | undefined, isReady: boolean]>(
  [
    ['', open, undefined, false],
    ['0', open, undefined, false],
    ['1.2.3', open, undefined, false],
    ['99.99', open, TOO_LITTLE, false],
    ['100', open, undefined, true],
    ['0500', open, undefined, true],
    ['2500', open, undefined, true],
    ['2500.01', open, TOO_MUCH, false],
    ['100', { is_applicable_for_ewa: true }, TOO_MUCH, false],
    ['100', { ...open, is_applicable_for_ewa: false }, undefined, false],
  ],
)('an amount of %j with %j has the error %s', (amount, details, fault, isReady) => {
  expect(findAmountFault(amount, details)).toBe(fault);
  expect(isWageRequestReady(amount, details)).toBe(isReady);
});
