/*
 * Chooses home's greeting from the employee's name, their dates and the local time. The cases are
 * tried in a fixed order: no name, birthday, work anniversary, then a greeting that rotates by
 * weekday and part of the day.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { SessionEmployee } from '@/data/session/SessionEmployee';
import type { Translate, TranslationKey } from '@/i18n/i18n';
import { getTimeOfDay, type TimeOfDay } from '@/utils/timeOfDay';

type Greetings = Record<TimeOfDay, TranslationKey>;

const GREETINGS: readonly Greetings[] = [
  {
    morning: 'home.greetings.morning_employee_ready_when_you_are',
    afternoon: 'home.greetings.lets_dive_in_employee',
    evening: 'home.greetings.evening_employee',
  },
  {
    morning: 'home.greetings.back_at_it_employee',
    afternoon: 'home.greetings.afternoon_employee',
    evening: 'home.greetings.evening_employee_heres_whats_happening',
  },
  {
    morning: 'home.greetings.lets_get_started_employee',
    afternoon: 'home.greetings.heres_whats_happening_employee',
    evening: 'home.greetings.ready_when_you_are_employee',
  },
];

/** The index in `GREETINGS` for each weekday, starting with Sunday. */
const WEEK = [0, 0, 1, 2, 0, 1, 2];

/**
 * Compares only month and day: '1990-03-10' gives '03-10'. The English locale keeps localised
 * digits out of the comparison, and a missing date never matches.
 */
const isSameDayOfYear = (date: string | undefined, now: Dayjs) =>
  date?.slice(5, 10) === now.locale('en').format('MM-DD');

/** The greeting for the local date and hour of `now`. A birthday comes before everything else. */
export function getGreetingLabel(
  employee_name: string,
  t: Translate,
  employee: Pick<SessionEmployee, 'date_of_birth' | 'joining_date'> | undefined,
  now = dayjs(),
): string {
  // This comes first because the other greetings all insert the name.
  if (!employee_name) return t('label.lets_get_started_workforce');
  if (isSameDayOfYear(employee?.date_of_birth, now)) {
    return t('home.greetings.happy_birthday_employee', { employee_name });
  }
  // Full years, so someone who joined on 2015-03-10 gets 11 on 2026-03-10, and 0 on the joining
  // day, which is no anniversary.
  const count = now.diff(employee?.joining_date, 'year');
  if (count && isSameDayOfYear(employee?.joining_date, now)) {
    const ordinal = t('ordinalSuffix', { count, isOrdinal: true });
    const values = { count, ordinal, employee_name };
    return t('home.greetings.happy_1st_work_anniversary_employee', values);
  }
  // On a Wednesday `day()` is 3 and `WEEK[3]` is 2, so the third set is used.
  const greetings = GREETINGS[WEEK[now.day()] ?? 0] as Greetings;
  return t(greetings[getTimeOfDay(now)], { employee_name });
}
