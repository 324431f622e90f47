/*
 * Checks the texts that getShiftEntries gives for delays, shortages and differences, with real
 * translations.
 */
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { getShiftEntries } from './getShiftEntries';

/**
 * Joining turns a missing remark into an empty string, which is why expected lines without one end
 * in a space.
 */
const read = (shift: object, isSigned = true) =>
  getShiftEntries(shift, t, { isSigned }).map(({ text, remark }) => [text, remark?.text].join(' '));

test('shows the delay, the shortage and the missing time', () => {
  // The shortage is text on purpose: "75" must count like a number and read 1 hr 15 mins.
  const day = { in_time: '09:20', delay: 20, shortage: '75', work_difference: -90, deductable: 95 };
  expect(read(day)).toEqual([
    '09:20 (20 mins Delay)',
    '--:-- (1 hr 15 mins Shortage)',
    '-- ',
    '- 1 hr 30 mins ',
    '-- ',
    '1 hr 35 mins ',
  ]);
});

test.each([
  [45, true, '+ 45 mins '],
  [45, false, '45 mins '],
  [-90, false, '-1 hr 30 mins '],
  [0, true, '-- '],
])('a difference of %d reads "%3$s"', (work_difference, isSigned, text) => {
  // Index 3 is the difference, after first in, last out and worked.
  expect(read({ work_difference }, isSigned)[3]).toBe(text);
});

test('a delay is in brackets only when differences are signed', () => {
  expect(read({ in_time: '09:20', delay: 20 }, false)[0]).toBe('09:20 20 mins Delay');
});
