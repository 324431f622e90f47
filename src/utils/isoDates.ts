/*
 * Turns ISO text into a Dayjs and counts whole years between two of them. The text is cut into
 * date, time and zone, and each part is read into milliseconds as if the clock ran on UTC. A
 * reader answers NaN for a part it rejects, and since the parts are added up, one NaN makes the
 * whole date invalid. Only at the end is the sum shifted by the zone's offset or, without a zone,
 * rebuilt as local time.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { millisecondsInHour, millisecondsInMinute, millisecondsInSecond } from './timeOfDay';

const DAY = 24 * millisecondsInHour;
const DATE_REST = /^-?(?:(\d{3})|(\d{2})(?:-?(\d{2}))?|W(\d{2})(?:-?(\d))?|)$/;
const TIME = /^(\d{2}(?:[.,]\d+)?)(?::?(\d{2}(?:[.,]\d+)?))?(?::?(\d{2}(?:[.,]\d+)?))?$/;
const OFFSET = /^([+-])(\d{2})(?::?(\d{2}))?$/;

/**
 * A missing part counts as 0, and a decimal comma is read like a point: "13,5" is 13.5.
 */
const toNumber = (text: string | undefined) => Number((text ?? '0').replace(',', '.'));

const isLeapYear = (year: number) => year % 400 === 0 || (year % 4 === 0 && year % 100 !== 0);

/** Not `Date.UTC`, which reads the years 0 to 99 as 1900 to 1999. */
function startOfDay(year: number, month: number, day: number): number {
  return new Date(0).setUTCFullYear(year, month, day);
}

/**
 * A "Z" may follow a date directly, so it is looked for there first: "2024-05-01Z" has an empty
 * time and the zone "Z". A bare time or a third piece gives undefined.
 */
function splitText(text: string) {
  const [first = '', second = '', ...more] = text.split(/[T ]/);
  if (more.length > 0 || first.includes(':')) return undefined;
  const zuluAt = first.search(/Z/i);
  const date = zuluAt < 0 ? first : first.slice(0, zuluAt);
  const rest = zuluAt < 0 ? second : text.slice(zuluAt);
  const zoneAt = rest.search(/[Z+-]/);
  if (zoneAt < 0) return { date, time: rest, zone: undefined };
  return { date, time: rest.slice(0, zoneAt), zone: rest.slice(zoneAt) };
}

function readDate(text: string, additionalDigits: number): number {
  const year = new RegExp(`^(\\d{4}|[+-]\\d{${4 + additionalDigits}})(.*)$`).exec(text);
  if (!year) {
    // Two digits alone are a century: "20" is 1 January 2000.
    const isCentury = new RegExp(`^(\\d{2}|[+-]\\d{${2 + additionalDigits}})$`).test(text);
    return isCentury ? startOfDay(Number(text) * 100, 0, 1) : Number.NaN;
  }
  const y = Number(year[1]);
  const rest = DATE_REST.exec(year[2] ?? '');
  if (!rest) return Number.NaN;
  const [, dayOfYear, month, day, week, weekday] = rest;
  if (dayOfYear) {
    const n = Number(dayOfYear);
    // Days past January roll over: day 60 of 2024 is "60 January", which is 29 February.
    return n >= 1 && n <= (isLeapYear(y) ? 366 : 365) ? startOfDay(y, 0, n) : Number.NaN;
  }
  if (week) return readWeekDate(y, Number(week), Number(weekday ?? 1));
  const m = Number(month ?? 1) - 1;
  const d = Number(day ?? 1);
  const date = startOfDay(y, m, d);
  // An impossible day rolls over too, so the result is compared with what was asked: 30 February
  // 2024 becomes 1 March and is refused.
  const isReal = new Date(date).getUTCMonth() === m && new Date(date).getUTCDate() === d;
  return isReal ? date : Number.NaN;
}

function readWeekDate(year: number, week: number, weekday: number): number {
  if (week < 1 || week > 53 || weekday < 1 || weekday > 7) return Number.NaN;
  // The first week is the one that holds 4 January.
  const january4 = startOfDay(year, 0, 4);
  // Sunday is 0 in `getUTCDay`; the shift makes Monday 0. For 2020-W53-7, 4 January is a Saturday,
  // so 5: 52 * 7 + 6 - 5 = 365 days later is 3 January 2021.
  const daysSinceMonday = (new Date(january4).getUTCDay() + 6) % 7;
  return january4 + ((week - 1) * 7 + weekday - 1 - daysSinceMonday) * DAY;
}

function readTime(text: string): number {
  const match = TIME.exec(text);
  if (!match) return Number.NaN;
  const hours = toNumber(match[1]);
  const minutes = toNumber(match[2]);
  const seconds = toNumber(match[3]);
  // 24:00 is the end of the day, hence midnight of the next; 24:01 is refused.
  const isRight =
    hours === 24 ? minutes === 0 && seconds === 0 : hours < 25 && minutes < 60 && seconds < 60;
  if (!isRight) return Number.NaN;
  return (
    hours * millisecondsInHour + minutes * millisecondsInMinute + seconds * millisecondsInSecond
  );
}

function readOffset(text: string): number {
  const match = OFFSET.exec(text);
  // "Z" doesn't match the pattern and so counts as no offset.
  if (!match) return 0;
  const minutes = toNumber(match[3]);
  if (minutes > 59) return Number.NaN;
  const offset = toNumber(match[2]) * millisecondsInHour + minutes * millisecondsInMinute;
  return match[1] === '+' ? offset : -offset;
}

/**
 * Reads ISO 8601 dates and date-times strictly: 30 February is an invalid date, not 1 March.
 * Without a zone the text is local time.
 */
export function customParseISO(
  text: string | null | undefined,
  { additionalDigits = 2 }: { additionalDigits?: number } = {},
): Dayjs {
  const parts = text ? splitText(text) : undefined;
  if (!parts) return dayjs(Number.NaN);
  // A date without a time means midnight; `readTime` would reject the empty text.
  const time = parts.time === '' ? 0 : readTime(parts.time);
  const wallClock = readDate(parts.date, additionalDigits) + time;
  if (parts.zone) return dayjs(wallClock - readOffset(parts.zone));
  const utc = new Date(wallClock);
  const local = new Date(0);
  // The setters take the years 0 to 99 literally, unlike the constructor with separate parts, and
  // apply the local offset of that very date. NaN passes through them and leaves the date invalid.
  local.setFullYear(utc.getUTCFullYear(), utc.getUTCMonth(), utc.getUTCDate());
  local.setHours(
    utc.getUTCHours(),
    utc.getUTCMinutes(),
    utc.getUTCSeconds(),
    utc.getUTCMilliseconds(),
  );
  return dayjs(local);
}

/** Moves a date to the leap year 2000, so that dates can be compared regardless of their year. */
function placeInYear(date: Dayjs): number {
  return startOfDay(2000, date.month(), date.date()) + date.diff(date.startOf('day'));
}

/** Whole years from the second date to the first: with today and a birth date, the age. */
export function differenceInYears(first: Dayjs, second: Dayjs): number {
  const sign = Math.sign(first.valueOf() - second.valueOf());
  if (Number.isNaN(sign)) return Number.NaN;
  const years = Math.abs(first.year() - second.year());
  // The sign makes the test work both ways: 28 February 2023 comes before 29 February in the year,
  // so 23 years since 2000 become 22, or -22 when swapped.
  const isLastIncomplete = sign * (placeInYear(first) - placeInYear(second)) < 0;
  // `|| 0` turns -0 into 0.
  return sign * (years - (isLastIncomplete ? 1 : 0)) || 0;
}
