import { type Translate, t } from '@/i18n/i18n';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * "1 hr 30 mins". The sign is dropped; callers that show negative durations put "-" in front.
 * Rounds before it splits: 119.97 minutes are 2 hours, not 1 hour and 60 minutes.
 */
export function getDurationString(minutes: number, translate: Translate = t): string {
  if (Number.isNaN(minutes)) return '';
  const tenths = Math.round(Math.max(1, Math.abs(minutes)) * 10);
  const hours = Math.floor(tenths / 600);
  const rest = (tenths % 600) / 10;
  const hourPart = translate(hours === 1 ? 'be.hour.singularize' : 'be.hour.pluralize', {
    value: hours,
  });
  const minutePart = translate(rest === 1 ? 'be.minute.singularize' : 'be.minute.pluralize', {
    value: rest,
  });
  return [hours > 0 && hourPart, rest > 0 && minutePart].filter(Boolean).join(' ');
}

/** A counter, "01:15" of minutes or "01:02:05" of seconds. */
export function getTimeString(value: number, unit: 'minutes' | 'seconds' = 'minutes'): string {
  const total = Math.round(Math.abs(value));
  const parts =
    unit === 'minutes'
      ? [Math.floor(total / 60), total % 60]
      : [Math.floor(total / 3600), Math.floor(total / 60) % 60, total % 60];
  return (value < 0 ? '-' : '') + parts.map(twoDigits).join(':');
}

/** "2 Hours 5 Mins"; empty for 0 minutes. */
export function diffStringHoursMins(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  return [
    hours > 0 && `${hours} ${t(hours > 1 ? 'hours' : 'hour')}`,
    rest > 0 && `${rest} ${t(rest > 1 ? 'Mins' : 'Min')}`,
  ]
    .filter(Boolean)
    .join(' ');
}

/** Formats decimal hours of the service, "1.5", as "1h 30 m"; "-" without a number. */
export function formatDecimalHoursToHoursMinutes(hours: number | string | null | undefined) {
  const total = Math.max(0, Math.round(Number(hours) * 60));
  if (hours === null || hours === undefined || hours === '' || Number.isNaN(total)) return '-';
  const wholeHours = Math.floor(total / 60);
  const minutes = total % 60;
  const hourPart = t('label.time_in_houers', { time_in_hours: wholeHours });
  const minutePart = t('label.time_in_minutes', { time_in_minutes: minutes });
  if (minutes === 0) return hourPart;
  return wholeHours > 0 ? `${hourPart} ${minutePart}` : minutePart;
}

/**
 * "1 hr 30 mins". The space between both parts is there even if one is missing, so callers may need
 * `trim`.
 */
export function minutes_to_hhmm(minutes: number | string): string {
  const total = Number(minutes);
  const hours = Math.trunc(total / 60);
  const rest = Math.abs(total % 60);
  const hourPart = hours > 0 ? `${hours} ${t(hours > 1 ? 'hrs' : 'hr_')}` : '';
  const minutePart = rest > 0 ? `${rest} ${t(rest > 1 ? 'mins' : 'min')}` : '';
  return `${hourPart} ${minutePart}`;
}

/**
 * "01:15", with its sign. Returns the number 0 if `minutes` is no number, so that callers can show
 * another text.
 */
export function durationByMinutes(minutes: number | string | null | undefined): string | 0 {
  const total = Math.round(Number(minutes ?? Number.NaN));
  if (Number.isNaN(total)) return 0;
  const sign = total < 0 ? '-' : '';
  return `${sign}${twoDigits(Math.floor(Math.abs(total) / 60))}:${twoDigits(Math.abs(total) % 60)}`;
}

const getDayParts = (minutes: number) => ({
  hours: Math.floor(Math.abs(minutes) / 60) % 24,
  rest: Math.floor(Math.abs(minutes)) % 60,
});

/**
 * "01:15" for attendance cards: without sign and whole days, and "00:00" if `minutes` is no number.
 */
export function convertMinutes(minutes: number): string {
  const { hours, rest } = getDayParts(minutes);
  return [hours, rest].map((part) => twoDigits(part || 0)).join(':');
}

export const convertNumberToDisplayTime = convertMinutes;

/** Time worked beyond the schedule, "+ 1:5" or "+5 mins"; empty if there is none. */
export function convertDifferenceMinutes(minutes: number): string {
  const { hours, rest } = getDayParts(minutes);
  if (hours > 0) return `+ ${hours}:${rest}`;
  return rest > 0 ? t('label.overtime_minuets', { count: rest }) : '';
}
