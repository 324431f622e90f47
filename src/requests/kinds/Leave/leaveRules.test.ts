/*
 * Tests the pure rules that turn the values of the leave form into what is filed and previewed.
 * The cases start from shared fixtures, an offer with two free days of time off in lieu, half a
 * day and a two-day range, and change copies of them by spreading. Values mostly pass through
 * `getFiledLeave` before anything is asserted, because the later rules rely on its clean-up.
 */
import { expect, test } from 'vitest';
import { EMPTY_LEAVE, type LeaveValues } from './LeaveValues';
import {
  chooseMode,
  chooseType,
  getAnnualDays,
  getFiledLeave,
  getPreviewQuestion,
  isToilEnough,
  type LeaveOffers,
  withoutOwnToil,
} from './leaveRules';

/**
 * The id matters as well as the kind: `chooseType` keeps the mode for id 14, while id 15 of the
 * same kind falls back to half a day.
 */
const annual = { id: 14, leave_type: 'annual' };
const sick = { id: 2, leave_type: 'sick' };
const offers: LeaveOffers = {
  leaves: [{ leave_type: annual, leaves_pending: 5 }, { leave_type: sick }],
  toil: { toil_available_balance: 2, booked_toil_balance: 0 },
  allowsHalfDays: true,
};
const half: LeaveValues = {
  ...EMPTY_LEAVE,
  type: annual,
  from: '2026-03-16',
  half: 'first_half',
  usesToilFirst: true,
  wantsTicket: true,
};
const range: LeaveValues = { ...half, mode: 'range', half: null, to: '2026-03-17' };

test('another type clears the dates; only the standard annual leave keeps the mode', () => {
  expect(chooseType(range, annual)).toMatchObject({ mode: 'range', from: '', to: '' });
  const untyped = { ...range, type: null, mode: 'half' } as const;
  // The first choice of a type must leave the date keys out of the changes altogether, or merging
  // them would wipe a day that was already set.
  expect(chooseType(untyped, annual)).toEqual(expect.not.objectContaining({ from: '' }));
  expect(chooseType(untyped, annual)).toMatchObject({ mode: 'range' });
  expect(chooseType({ ...untyped, to: untyped.from }, annual)).toMatchObject({ mode: 'half' });
  expect(chooseType(range, { id: 15, leave_type: 'annual' })).toMatchObject({ mode: 'half' });
  // Sick leave also gets the mode `half`, but it has no modes to choose from, so the wish for a
  // ticket survives.
  expect(chooseType(range, sick)).toMatchObject({ usesToilFirst: false, wantsTicket: true });
  expect(chooseMode(range, 'half')).toMatchObject({ from: '', half: null, wantsTicket: false });
});

test.each([
  [
    'the last day of half a day',
    { ...half, to: '2026-03-18' },
    offers,
    { mode: 'half', to: '', usesToilFirst: true },
  ],
  [
    'the company allows no half days',
    half,
    { ...offers, allowsHalfDays: false },
    { mode: 'range' },
  ],
  ['sick', { ...half, type: sick }, offers, { mode: 'range', usesToilFirst: false, sehaId: '' }],
  [
    'all time off in lieu is booked',
    half,
    { ...offers, toil: { toil_available_balance: 2, booked_toil_balance: 2 } },
    { usesToilFirst: false },
  ],
])('values without a field in the form are not filed: %s', (_, leave, offered, filed) => {
  expect(getFiledLeave({ ...leave, sehaId: 'PSL1' }, offered, false)).toMatchObject(filed);
});

test('the sum of both balances is rounded', () => {
  const toil = { toil_available_balance: 1.4, booked_toil_balance: 0 };
  const leaves = [{ leave_type: annual, leaves_pending: -3.2 }];
  // `toBe` compares exactly, and -3.2 + 1.4 in floating point is slightly off -1.8, so this fails
  // without rounding. A negative sum is kept, not raised to 0.
  expect(getAnnualDays({ ...offers, leaves, toil })).toBe(-1.8);
});

// Half a day counts 0.5 and the range counts 2, both ends included. With 2 days available and 1
// booked, 2 <= 1 fails; with none booked, 2 <= 2 just passes.
test.each([
  [half, 0, true],
  [half, 2, false],
  [range, 0, true],
  [range, 1, false],
])('time off in lieu takes all days of %o, with %s days booked: %s', (leave, booked, isEnough) => {
  const toil = { toil_available_balance: 2, booked_toil_balance: booked };
  expect(isToilEnough(leave, { ...offers, toil })).toBe(isEnough);
});

test.each([
  [{ can_update: true, total_toil_deducted_and_reserved_balance: '2.0' }, true],
  [{ can_update: true, total_toil_deducted_and_reserved_balance: 5 }, true],
  [{ can_update: false, total_toil_deducted_and_reserved_balance: 2 }, false],
])('a leave with %o keeps its time off in lieu when it is changed: %s', (request, isKept) => {
  // Everything is booked, so time off in lieu survives only if the leave's own share is taken off
  // first: 2 - 2 = 0 booked. A share of 5 would give -3 and is held at 0.
  const toil = { toil_available_balance: 2, booked_toil_balance: 2 };
  const stored = { toil_balance_deduction_enabled: true, ...request };
  const own = withoutOwnToil({ ...offers, toil }, stored);
  expect(getFiledLeave(range, own, false).usesToilFirst).toBe(isKept);
});

test('the preview is requested only once all dates are known', () => {
  const ask = (leave: LeaveValues) => getPreviewQuestion(getFiledLeave(leave, offers, false));
  expect([ask({ ...half, half: null }), ask({ ...range, to: '' })]).toEqual([undefined, undefined]);
  // `toEqual` would reject a `false` flag, so an option that is off must be left out. Half a day
  // sends `half_day_leave` in place of `to`.
  expect(ask({ ...half, usesToilFirst: false })).toEqual({
    leave_request: {
      from: '2026-03-16',
      leave_type_id: 14,
      half_day_leave: { time: 'first_half' },
    },
  });
  expect(ask(range)).toEqual({
    leave_request: {
      from: '2026-03-16',
      leave_type_id: 14,
      toil_balance_deduction_enabled: true,
      to: '2026-03-17',
    },
  });
});
