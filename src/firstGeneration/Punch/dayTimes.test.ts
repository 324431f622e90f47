import { expect, test } from 'vitest';
import { getAttendanceCardBackgroundColors, getTimeOfTheDayLabel } from './dayTimes';

test.each([
  [0, 'Good evening', '#190F3E'],
  [5, 'Good evening', '#190F3E'],
  [6, 'Good morning', '#A8EAFF'],
  [11, 'Good morning', '#A8EAFF'],
  [12, 'Good afternoon', '#FFDFA1'],
  [17, 'Good afternoon', '#FFDFA1'],
  [18, 'Good evening', '#190F3E'],
])('at %i it is %s', (hour, greeting, left) => {
  expect(getTimeOfTheDayLabel(hour)).toBe(greeting);
  expect(getAttendanceCardBackgroundColors(hour)[0]).toBe(left);
});
