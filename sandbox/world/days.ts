/** A calendar day as "YYYY-MM-DD". */
export type Day = string;

/** Saudi Arabia's offset from UTC in seconds; it knows no summer time. */
export const RIYADH = 10800;

const DAY_MS = 86_400_000;
const MONTHS = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

const toUtc = (day: Day): number => Date.parse(`${day}T00:00:00Z`);

export const dayAt = (instant: number, offset = RIYADH): Day =>
  new Date(instant + offset * 1000).toISOString().slice(0, 10);

/** The date in Riyadh at a moment such as "2026-03-10T22:30:00.000Z". */
export const dayOf = (moment: string): Day => dayAt(Date.parse(moment));

/** Minutes since the local midnight. */
export function minuteAt(instant: number, offset = RIYADH): number {
  const local = new Date(instant + offset * 1000);
  return local.getUTCHours() * 60 + local.getUTCMinutes();
}

/** The instant at which a place's clock shows that minute of that day; minutes may exceed one day. */
export const instantOf = (day: Day, minute: number, offset = RIYADH): number =>
  toUtc(day) + minute * 60_000 - offset * 1000;

export const addDays = (day: Day, count: number): Day =>
  new Date(toUtc(day) + count * DAY_MS).toISOString().slice(0, 10);

/** The same day of a later month, or that month's last day. */
export function monthsLater(day: Day, count: number): Day {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  const lastDate = new Date(Date.UTC(year, month + count, 0)).getUTCDate();
  const instant = Date.UTC(year, month - 1 + count, Math.min(date, lastDate));
  return new Date(instant).toISOString().slice(0, 10);
}

export const lastOfMonth = (day: Day): Day => addDays(monthsLater(`${day.slice(0, 7)}-01`, 1), -1);

export const daysBetween = (from: Day, to: Day): number =>
  Math.round((toUtc(to) - toUtc(from)) / DAY_MS);

/** 0 is Sunday. */
export const weekdayOf = (day: Day): number => new Date(toUtc(day)).getUTCDay();

export function listDays(from: Day, to: Day): Day[] {
  const count = daysBetween(from, to) + 1;
  return Array.from({ length: Math.max(0, count) }, (_, index) => addDays(from, index));
}

/** "09:05 AM" */
export function toClockText(minute: number): string {
  const ofDay = ((minute % 1440) + 1440) % 1440;
  const hour = Math.floor(ofDay / 60);
  const two = (value: number) => String(value).padStart(2, '0');
  return `${two(hour % 12 || 12)}:${two(ofDay % 60)} ${hour < 12 ? 'AM' : 'PM'}`;
}

/** Minutes since midnight of "09:05 AM" or "09:05"; undefined for anything else. */
export function parseClockText(text: string): number | undefined {
  const match = /^(\d{1,2}):(\d{2})(?:\s*([AP])M)?$/i.exec(text.trim());
  if (!match) return undefined;
  const [, hourText = '', minuteText = '', half] = match;
  const hour = half
    ? (Number(hourText) % 12) + (half.toUpperCase() === 'P' ? 12 : 0)
    : Number(hourText);
  return hour < 24 && Number(minuteText) < 60 ? hour * 60 + Number(minuteText) : undefined;
}

/** "10 March, 2026" */
export function toLongDay(day: Day): string {
  const [year, month, date] = day.split('-').map(Number);
  return `${String(date).padStart(2, '0')} ${MONTHS[(month ?? 1) - 1]}, ${year}`;
}

/**
 * Reads "YYYY-MM-DD", "YYYY/MM/DD", "DD-MM-YYYY" and "DD MMMM, YYYY", also with a short month.
 * Undefined for any other text, and for Arabic digits.
 */
export function parseDay(text: string): Day | undefined {
  const trimmed = text.trim().replaceAll('/', '-');
  const reversed = /^(\d{2})-(\d{2})-(\d{4})$/.exec(trimmed);
  const long = /^(\d{1,2}) ([A-Z][a-z]{2,}),? (\d{4})$/.exec(trimmed);
  let day = trimmed;
  if (reversed) day = `${reversed[3]}-${reversed[2]}-${reversed[1]}`;
  if (long) {
    const month = MONTHS.findIndex((name) => [name, name.slice(0, 3)].includes(long[2] ?? '')) + 1;
    day = `${long[3]}-${String(month).padStart(2, '0')}-${String(long[1]).padStart(2, '0')}`;
  }
  const isReal =
    /^\d{4}-\d{2}-\d{2}$/.test(day) && !Number.isNaN(toUtc(day)) && addDays(day, 0) === day;
  return isReal ? day : undefined;
}
