/*
 * Checks the subtitle and the anniversary note that buildProfileData makes for a profile header.
 * The current time is always passed in, so the results do not depend on the day of the run.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { t } from '@/i18n/i18n';
import { buildProfileData } from './buildProfileData';

/**
 * The late hour shows that the note counts calendar days, not hours: 11 March is one day ahead
 * here, though it begins in 90 minutes.
 */
const TODAY = dayjs('2026-03-10T22:30');
const TODAYS_NOTE = '🎉 Work anniversary today!';
const NEXT_WEEKS_NOTE = '🎉 Anniversary next week!';

// 17 March is 7 days ahead, the last day that earns a note; 18 March is 8. Whoever joined on 11
// March 2023 completes the third year only tomorrow, hence 2 years.
test.each([
  ['2026-03-10', 'Driver', TODAYS_NOTE],
  ['2025-03-10', 'Driver | 1 year at Wahat', TODAYS_NOTE],
  ['2023-03-11', 'Driver | 2 years at Wahat', NEXT_WEEKS_NOTE],
  ['2023-03-17', 'Driver | 2 years at Wahat', NEXT_WEEKS_NOTE],
  ['2023-03-18', 'Driver | 2 years at Wahat', undefined],
  ['2023-03-09', 'Driver | 3 years at Wahat', undefined],
  [undefined, 'Driver', undefined],
])('an employee who joined on %s has the subtitle "%s"', (joining_date, subtitle, note) => {
  const employee = {
    joining_date,
    job_title: { name_i18n: 'Driver' },
    organization: { name_i18n: 'Wahat' },
  };
  expect(buildProfileData(employee, t, TODAY)).toMatchObject({ subtitle, note });
});

test('an anniversary of 29 February is celebrated on the last day of February, also when that is next year', () => {
  const noteOn = (now: string) =>
    buildProfileData({ joining_date: '2024-02-29' }, t, dayjs(now)).note;
  expect(noteOn('2026-02-28')).toBe(TODAYS_NOTE);
  // The anniversary of 2025 has passed, so the next is 2 January 2026, 3 days ahead.
  expect(buildProfileData({ joining_date: '2020-01-02' }, t, dayjs('2025-12-30')).note).toBe(
    NEXT_WEEKS_NOTE,
  );
});

test('the years are shown even when the company has no name', () => {
  const { subtitle } = buildProfileData({ joining_date: '2023-03-09' }, t, TODAY);
  expect(subtitle).toBe('3 years at ');
});
