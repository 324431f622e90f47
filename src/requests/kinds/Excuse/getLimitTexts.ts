import dayjs from 'dayjs';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { capitalize } from '@/design-system/utils/values';
import type { Translate } from '@/i18n/i18n';
import { countDays } from '@/utils/countDays';
import { DATE_FORMAT, DATE_SHORT_FORMAT } from '@/utils/dateFormats';
import { formatDecimalHoursToHoursMinutes, getTimeString } from '@/utils/durations';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import type { Notice } from '../../form/NoticeCard';
import type { ExcuseValues } from './ExcuseValues';
import {
  type ExcuseContext,
  findObstacle,
  getFreeReason,
  getWindow,
  isUsedUp,
} from './excuseRules';

const BANNER = 'requests.my_requests.submit_excuse_request.banner';

const getReason = (t: Translate, { reasonType }: ExcuseValues) =>
  t(`common.excuse_request.reason_${reasonType || 'personal'}`);

/** Placeholder values for the texts about the daily limit. */
export function dailyLimitMessageValues(
  t: Translate,
  excuse: ExcuseValues,
  limits: ExcuseRequestLimits | null | undefined,
) {
  const limit = limits?.daily_requests_hour_limit ?? 0;
  const left = limits?.remaining_daily_hours ?? 0;
  return {
    date: dayjs(excuse.date).format(DATE_SHORT_FORMAT),
    limit: formatDecimalHoursToHoursMinutes(limit),
    left: formatDecimalHoursToHoursMinutes(left),
    used: formatDecimalHoursToHoursMinutes(Math.max(0, limit - left)),
    reason: getReason(t, excuse),
  };
}

/** Names the earliest day for which an excuse can still be filed. */
export function getWindowHint(
  t: Translate,
  excuse: ExcuseValues,
  limits: ExcuseRequestLimits | null | undefined,
): string | undefined {
  const left = limits?.remaining_window_days_limit ?? 0;
  if (getWindow(limits) === undefined || left <= 0) return undefined;
  return t('common.excuse_request.submission_window_helper', {
    reason: getReason(t, excuse),
    date: dayjs(excuse.date)
      .add(1 - left, 'day')
      .format(DATE_FORMAT),
  });
}

function getWindowMessage(t: Translate, excuse: ExcuseValues, days: number): string {
  const reason = capitalize(getReason(t, excuse));
  if (days <= 0) return t('common.excuse_request.submission_window_today_only', { reason });
  const day = dayjs(excuse.date);
  return [
    t('common.excuse_request.submission_window_exceeded', { reason, count: days }),
    t('common.excuse_request.submission_window_days_ago', {
      date: day.format(DATE_SHORT_FORMAT),
      count: countDays(day, dayjs()),
    }),
  ].join(' ');
}

/** "07:30" */
const showHours = (hours: number): string => getTimeString(hours * 60);

function getUsedAllowance(t: Translate, limits: ExcuseRequestLimits): string {
  const requests = limits.monthly_requests_count_limit ?? 0;
  const hours = limits.monthly_requests_hour_limit ?? 0;
  const requestsLeft = limits.remaining_requests_count ?? 0;
  const hoursLeft = limits.remaining_hours ?? 0;
  const isCountReached = limits.requests_count_limit_enabled && isUsedUp(requestsLeft);
  const isTimeReached = limits.requests_hour_limit_enabled && isUsedUp(hoursLeft);
  const texts = [
    isCountReached &&
      t(`${BANNER}.allowance_limit_reached.requests`, {
        count: requests - requestsLeft,
        total_count: requests,
      }),
    isTimeReached &&
      t(`${BANNER}.allowance_limit_reached.houres_this_month`, {
        time_range: showHours(hours - hoursLeft),
        // The Arabic text has no space after this placeholder.
        Total_time: `${showHours(hours)}${isLocaleIsAR() ? ' ' : ''}`,
      }),
  ];
  return texts.filter(Boolean).join(` ${t('label.and')} `);
}

/** Says why the day can't be excused or needs no excuse. */
export function getExcuseNotice(
  t: Translate,
  excuse: ExcuseValues,
  context: ExcuseContext,
): Notice | undefined {
  const { day, limits } = context;
  switch (findObstacle(excuse, context)) {
    case 'pendingRequest':
      return {
        kind: 'warning',
        title: t(`${BANNER}.pending_excuse_request`),
        description: t(`${BANNER}.pending_excuse_request.description`),
      };
    case 'windowClosed':
      return { kind: 'error', description: getWindowMessage(t, excuse, getWindow(limits) ?? 0) };
    case 'monthlyLimit':
      return {
        kind: 'error',
        title: t(`${BANNER}.allowance_limit_reached`),
        description: getUsedAllowance(t, limits ?? {}),
      };
    case 'dailyLimit':
      return {
        kind: 'error',
        description: t(
          'common.excuse_request.daily_limit_reached',
          dailyLimitMessageValues(t, excuse, limits),
        ),
      };
    case 'notNeeded':
      return {
        kind: 'success',
        title: t(`${BANNER}.no_excuse_request_needed`),
        description: t(`${BANNER}.no_excuse_request_needed.${getFreeReason(day)}`),
      };
    default:
      return undefined;
  }
}
