/*
 * Checks which recorded punches are shown and opened for correction, how a filed request is turned
 * back into form values, and on which day a punch falls. The form tests go through
 * `correctionForm.takeOver`, so they cover the offsets and the written moments together. The later
 * tests call `getPunchOffset` directly, with and without a date on the punch.
 */
import { expect, test } from 'vitest';
import { type DayOffset, EMPTY_CORRECTION } from './CorrectionValues';
import { correctionForm } from './correctionForm';
import { getFiledCorrection, getOpenSides, getRecordedPunches } from './correctionRules';
import { getPunchOffset, proposePunch } from './proposals';

/**
 * A plain day shift without recorded punches. Tests below that need a night shift or other hours
 * declare their own.
 */
const shift = { id: 1, shift_start_time: '09:00 AM', shift_end_time: '05:00 PM' };

test('a clock-in recorded for the day but not for its shift is shown, and can be corrected', () => {
  const day = { in_time: '07:00 AM', employee_shifts: [shift] };
  expect(getRecordedPunches(day, shift)).toMatchObject({
    in: { time: '07:00 AM', isOff: false },
    out: { time: undefined },
  });
  // The clock-in is open although 07:00 AM is shown, because `getOpenSides` looks only at the
  // punches of the shift itself. The clock-out is open too, as nothing says that the shift hasn't
  // ended.
  expect(getOpenSides(EMPTY_CORRECTION, day, shift)).toEqual({ in: true, out: true });
});

test('with several shifts, the times recorded for the day are not used for any of them', () => {
  const evening = { id: 2, in_time: '03:51 PM' };
  const day = { in_time: '03:51 PM', out_time: '12:21 PM', employee_shifts: [shift, evening] };
  // The evening shift has no clock-out of its own. The 12:21 PM of the day may belong to the other
  // shift, so it must not appear here.
  expect(getRecordedPunches(day, evening).out.time).toBeUndefined();
  expect(getRecordedPunches(day, shift).in.time).toBeUndefined();
});

test('an edited correction keeps the proposed times', () => {
  const request = {
    date: '2026-03-08',
    in_time: '10:15 PM',
    out_time: '06:10 AM',
    employee_shift: { id: 1, shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' },
  };
  // Merged over the empty values because `takeOver` returns only some of the fields.
  const values = { ...EMPTY_CORRECTION, ...correctionForm.takeOver(request) };
  // The shift already has a clock-in at 10:30 PM, which alone would close that side and drop its
  // proposal. It survives because `takeOver` marks the side as open. The clock-out at 06:10 AM
  // lies after midnight and so falls on 9 March.
  expect(
    getFiledCorrection(values, { employee_shifts: [{ ...shift, in_time: '10:30 PM' }] }),
  ).toMatchObject({
    in: { moment: '08 March, 2026 10:15 PM' },
    out: { moment: '09 March, 2026 06:10 AM' },
  });
});

test('an edited correction of a shift from midnight keeps the day of each punch', () => {
  const employee_shift = {
    id: 1,
    shift_start_time: '12:00 AM',
    shift_end_time: '08:00 AM',
    clocking_in_start_time: '11:00 PM',
    clocking_in_end_time: '12:30 AM',
  };
  // Clocking in opens at 11:00 PM on the eve, so 11:50 PM belongs to 7 March, while the clock-out
  // stays on the 8th.
  const request = { date: '2026-03-08', in_time: '11:50 PM', out_time: '08:05 AM', employee_shift };
  expect(correctionForm.takeOver(request)).toMatchObject({
    in: { moment: '07 March, 2026 11:50 PM' },
    out: { moment: '08 March, 2026 08:05 AM' },
  });
});

test('an edited correction keeps the id of the proposed punch', () => {
  const punch = { id: 1440, punch_time: '05:04 PM', reporting_method: 'geofencing' };
  const request = { date: '2026-03-08', in_time: '09:00 AM', out_time: '05:04 PM' };
  // The clock-in log differs from the requested 09:00 AM and is not taken over. The clock-out log
  // has exactly the requested time, so its id and its method are kept.
  const recorded = { in_time_log: { ...punch, punch_time: '09:20 AM' }, out_time_log: punch };
  expect(correctionForm.takeOver({ ...request, ...recorded })).toMatchObject({
    in: { logId: null, reporting_method: 'manual' },
    out: { logId: 1440, reporting_method: 'geofencing', moment: '08 March, 2026 05:04 PM' },
  });
});

// Covers both ways in which a date may be written. With the empty date, the offset has to come
// from the time instead, and without a shift the punch stays on the same day.
test.each([
  ['10 March, 2026', 0],
  ['2026-03-10', 0],
  ['09 March, 2026', -1],
  ['11 March, 2026', 1],
  ['2026-03-11', 1],
  ['', 0],
])('a punch with the date "%s" is so many days after the shift: %i', (date, dayOffset) => {
  // `as const` keeps `side` as the literal "out"; as a plain string it wouldn't fit the parameter.
  const place = { day: '2026-03-10', side: 'out', arrival: { time: '', isOnEve: false } } as const;
  expect(getPunchOffset({ id: 1, date, punch_time: '06:21 AM' }, place)).toBe(dayOffset);
});

// The first time is the arrival itself, the second is later on the same evening, and the third is
// earlier on the clock than the arrival and so falls on the next day.
test.each<[string, DayOffset, string]>([
  ['10:03 PM', 0, '10 March, 2026 10:03 PM'],
  ['11:30 PM', 0, '10 March, 2026 11:30 PM'],
  ['06:21 AM', 1, '11 March, 2026 06:21 AM'],
])(
  'in a night shift, a punch at %s without a date is so many days after the shift: %i',
  (time, dayOffset, moment) => {
    const punch = { id: 1, punch_time: time };
    const shift = { id: 1, shift_start_time: '10:00 PM', shift_end_time: '06:00 AM' };
    const place = {
      day: '2026-03-10',
      side: 'out',
      arrival: { time: '10:03 PM', isOnEve: false },
      shift,
    } as const;
    expect(getPunchOffset(punch, place)).toBe(dayOffset);
    expect(proposePunch('2026-03-10', punch, dayOffset).moment).toBe(moment);
  },
);

test('in a day shift, a punch before the arrival is on the same day', () => {
  const shift = { id: 1, shift_start_time: '08:30 AM', shift_end_time: '05:30 PM' };
  const place = {
    day: '2026-03-10',
    side: 'out',
    arrival: { time: '09:00 AM', isOnEve: false },
    shift,
  } as const;
  // 08:55 AM is before the arrival at 09:00 AM, which in a night shift would mean the next day. In
  // a day shift, the offset has to stay 0.
  expect(getPunchOffset({ id: 1, punch_time: '08:55 AM' }, place)).toBe(0);
});
