/*
 * Pins down which colours and which `value` a status gets from `getStatus`, and how the attendance
 * functions treat shift colours, day statuses and labels. The expected colours are written out in
 * full, so a changed palette entry has to be changed here as well.
 */
import { describe, expect, it } from 'vitest';
import { getColors, getDayStatusColor, getWeekCardStatusColor } from './attendanceColors';
import { getStatus } from './getStatus';
import { KELVO } from './KELVO';

describe('getStatus', () => {
  // `received` has colours of its own and still gets the value `unknown`, so the value alone
  // doesn't tell whether a status was recognised. Spelling counts: `Late In` is matched, while
  // `late_in` ends in the same grey as `undefined`.
  it.each([
    ['Approved', '#ECFDF3', '#027A48', '#027A48', 'approved'],
    ['earned_salary', '#ECFDF3', '#027A48', '#027A48', 'approved'],
    ['received', '#E6F6F0', '#0C4A31', '#0C4A31', 'unknown'],
    ['draft', '#BDBDCA', '#101014', '#6B6B75', 'draft'],
    ['Late In', '#FFFCF5', '#93370D', '#DC6803', 'status.late_in'],
    ['paid_overtime', '#ECFDFF', '#078AB2', '#ECFDFF', 'paid_overtime'],
    ['late_in', '#EEF2F6', '#4B5565', '#111113', 'unknown'],
    [undefined, '#EEF2F6', '#4B5565', '#111113', 'unknown'],
  ])('%s', (status, backgroundColor, textColor, borderColor, value) => {
    expect(getStatus(status, KELVO)).toEqual({ backgroundColor, textColor, borderColor, value });
  });
});

describe('attendance colours', () => {
  it('shift colours are compared with their upper and lower case', () => {
    expect(getColors('#FCE292')).toEqual({
      backgroundColor: '#FFF5D9',
      leftShiftColor: '#FCE292',
    });
    // One colour in two spellings gives the alphas `1a` and `80`, so changing the case of a shift
    // colour changes its background.
    expect(getColors('#B8DACF').backgroundColor).toBe('#1111131a');
    expect(getColors('#b8dacf').backgroundColor).toBe('#11111380');
  });

  it('an unknown day status or label has empty colours', () => {
    expect(getDayStatusColor('day_off')).toEqual({
      backgroundColor: '',
      topColor: '',
      textColor: '#101828',
    });
    expect(getWeekCardStatusColor('present').value).toBe('');
  });
});
