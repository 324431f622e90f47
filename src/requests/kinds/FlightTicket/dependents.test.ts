/*
 * Checks the age limits on ticket coverage and the limits on the number of dependents.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getAgeInYears, getCoverage, getDependentLimits } from './dependents';

// Ages depend on today, so the clock is fixed for each test.
beforeEach(() => vi.useFakeTimers({ now: Date.parse('2026-03-10T09:00:00+03:00') }));
afterEach(() => vi.useRealTimers());

const young = {
  dependent_restriction_operator: 'less_than_or_equal_to',
  dependent_age: '12',
  dependent_coverage_percentage: 50,
};
const old = {
  dependent_restriction_operator: 'greater_than_or_equal_to',
  dependent_age: 60,
  dependent_coverage_percentage: '25',
};

// On the fixed day the first is exactly 12 and still restricted, while the fourth is 59, a day
// short of 60. An impossible date gives no age, hence 100.
test.each([
  ['2014-03-10', young, 50],
  ['2013-03-10', young, 100],
  ['1966-03-10', old, 25],
  ['1966-03-11', old, 100],
  ['2020-02-30', young, 100],
  ['', young, 100],
  ['2020-01-01', {}, 100],
])('the ticket of somebody born on %s', (birthday, policy, percentage) => {
  expect(getCoverage(getAgeInYears(birthday), policy)).toBe(percentage);
});

const strict = { no_of_dependents_covered: 2 };
const lenient = { ...strict, exception_allowed: true, max_no_of_dependents_covered: 4 };
// `toEqual` ignores undefined properties, so rows without `exceeded` expect it to be undefined.
test.each([
  [1, strict, { mayAdd: true }],
  [2, strict, { mayAdd: false }],
  [0, { no_of_dependents_covered: 0 }, { mayAdd: false }],
  [2, lenient, { mayAdd: true }],
  [3, lenient, { mayAdd: true, exceeded: 2 }],
  [4, lenient, { mayAdd: false, exceeded: 2 }],
  [9, {}, { mayAdd: true }],
])('%i dependents with %j', (count, policy, limits) => {
  expect(getDependentLimits(count, policy)).toEqual(limits);
});
