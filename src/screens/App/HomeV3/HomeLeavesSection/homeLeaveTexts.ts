/*
 * Writes the texts of a leave card: header, status, title and description. Each exported function
 * branches on the kind of item and returns an empty string where that kind has nothing to say.
 * Counts of days go through one helper, so they are rounded and worded alike in all texts. The
 * translate function can be passed in and is otherwise the app's own.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { type Translate, t } from '@/i18n/i18n';
import { countDays } from '@/utils/countDays';
import { formatDay } from '@/utils/dateFormats';
import { getHomeLeaveItemFormattedDateString } from '@/utils/dateRanges';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { keepSign } from '@/utils/keepLeftToRight';
import { roundDays } from '@/utils/roundDays';
import {
  getIsHomeLeaveAnnualBalanceItem,
  getIsHomeLeaveMyItem,
  getIsHomeLeaveTeamItem,
  type HomeLeaveItem,
} from './HomeLeaveItem';

/**
 * The final "|| 0" replaces a NaN, so a count that can't be read is written as 0 days.
 */
const writeDays = (count: unknown, translate: Translate) =>
  keepSign(translate('label.count_of_days', { count: roundDays(Number(count)) || 0 }));

/**
 * The time until a leave starts or ends; for a team member's request, the day on which it was
 * filed.
 */
export function getHomeLeavesSectionItemHeaderDateString(
  item: HomeLeaveItem,
  today: Dayjs,
  translate: Translate = t,
): string {
  if (getIsHomeLeaveTeamItem(item)) {
    const { created_at } = item.request ?? {};
    return formatDay(created_at);
  }
  if (!getIsHomeLeaveMyItem(item)) return '';

  const start = dayjs(item.start_date);
  const end = dayjs(item.end_date);
  // The direction is expressed by the wording, so the sign is dropped here. An unreadable date
  // ends up as 0 days.
  const countTo = (day: Dayjs) => Math.abs(countDays(today, day)) || 0;
  const say = (key: 'ended_days_ago' | 'ends_in_days' | 'starts_in_days', days: number) =>
    translate(key, { daysString: writeDays(days, translate) });

  // This check has to come first, because a leave that has ended also began before today. If today
  // is 10 March, a leave from 1 to 9 March ended 1 day ago, one from 1 to 12 March ends in 2 days,
  // and one on 13 March starts in 3 days.
  if (end.isBefore(today)) return say('ended_days_ago', countTo(end));
  // A leave that begins today doesn't count as running yet: from 10 to 11 March it reads "Starts
  // today" on the 10th.
  const isRunning = start.isBefore(today);
  const days = countTo(isRunning ? end : start);
  if (days === 0) return translate(isRunning ? 'ends_today' : 'starts_today');
  return say(isRunning ? 'ends_in_days' : 'starts_in_days', days);
}

/**
 * The keys must be in lower case, because the status is lowered before it is looked up.
 */
const STATUS_TEXTS = {
  'unconfirmed return from leave': 'be.upcomming_leaves_status.waiting',
  upcomming: 'status.upcoming',
  upcoming: 'status.upcoming',
  'currently on leave': 'be.upcomming_leaves_status.running',
} as const;

export function getHomeLeavesSectionItemStatus(
  item: HomeLeaveItem,
  translate: Translate = t,
): string {
  if (item.type === 'team-request') return translate('status.upcoming');
  if (item.type === 'team-request-running') return translate('be.upcomming_leaves_status.running');
  if (!getIsHomeLeaveMyItem(item)) return '';
  const status = item.status ?? '';
  // The cast only satisfies the compiler. A status that isn't in the table gives undefined here
  // and is then shown as it came.
  const key = STATUS_TEXTS[status.toLowerCase() as keyof typeof STATUS_TEXTS];
  return key ? translate(key) : status;
}

/**
 * "Annual leave". In Arabic, the word for "leave" comes first. It isn't added to types whose name
 * already contains it.
 */
function nameLeave(type: string, translate: Translate): string {
  // Both sides are compared in lower case, so "Sick leave" is left alone while "Annual" becomes
  // "Annual leave".
  const word = translate('leave').toLowerCase();
  if (type.toLowerCase().includes(word)) return type;
  return isLocaleIsAR() ? `${word} ${type}` : `${type} ${word}`;
}

export function getHomeLeavesSectionItemTitle(
  item: HomeLeaveItem,
  translate: Translate = t,
): string {
  if (getIsHomeLeaveAnnualBalanceItem(item)) return translate('label.annual_balance');
  if (getIsHomeLeaveMyItem(item)) {
    const { leave_type, applied_days } = item;
    // The count can be negative: -3 is written as 3 days.
    const days = writeDays(Math.abs(Number(applied_days)), translate);
    // An empty type is replaced as well as a missing one, which gives "Unknown leave".
    return `${nameLeave(leave_type || 'Unknown', translate)} (${days})`;
  }
  const { leave_type, applied_days } = item.request ?? {};
  // The type is either an object with a label or a plain string. The optional access is needed
  // because typeof null is "object" too.
  const label = typeof leave_type === 'object' ? leave_type?.label : leave_type;
  return `${label ?? ''} (${writeDays(applied_days, translate)})`;
}

export function getHomeLeavesSectionItemDescription(
  item: HomeLeaveItem,
  translate: Translate = t,
): string {
  if (getIsHomeLeaveAnnualBalanceItem(item)) {
    return `${translate('label.available')}: ${writeDays(item.amount, translate)}`;
  }
  if (getIsHomeLeaveMyItem(item)) {
    const { start_date, end_date } = item;
    return getHomeLeaveItemFormattedDateString(start_date ?? '', end_date ?? '');
  }
  const { name, name_ar } = item.employee ?? {};
  // An empty Arabic name falls back to the other name, just like a missing one.
  return (isLocaleIsAR() && name_ar) || name || '';
}
