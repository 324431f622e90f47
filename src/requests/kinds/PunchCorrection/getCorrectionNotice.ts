/*
 * Words the limits on punch corrections as notices for the form. `getCorrectionNotice` gives the
 * reason why the day can't be corrected, and `getDeadline` the last day on which it can. Both read
 * the same limits and return undefined when there is nothing to say, also while the limits are
 * null or undefined.
 */
import dayjs from 'dayjs';
import type { MissingPunchRequestLimits } from '@/data/requests/correction/useCorrectionReq';
import type { Translate } from '@/i18n/i18n';
import { formatInEnglish } from '@/utils/dateFormats';
import { isLocaleIsAR } from '@/utils/isLocaleIsAR';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { roundDays } from '@/utils/roundDays';
import type { Notice } from '../../form/NoticeCard';

const BANNER = 'requests.my_requests.submit_new_request.submit_punch_correction_request.banner';
const ALLOWANCE = 'requests.my_requests.submit_excuse_request.banner.allowance_limit_reached';

type Limits = MissingPunchRequestLimits | null | undefined;

/** Why no punch of this day can be corrected, if so. */
export function getCorrectionNotice(t: Translate, limits: Limits): Notice | undefined {
  // Lower case, so that the comparisons below don't depend on how the status is capitalised. A
  // missing list counts as empty.
  const statuses = (limits?.existing_missing_punch_request ?? []).map(({ status }) =>
    status?.toLowerCase(),
  );
  const say = (kind: Notice['kind'], key: 'approved' | 'pending'): Notice => ({
    kind,
    title: t(`${BANNER}.${key}_request_already_existed`),
    description: t(`${BANNER}.${key}_request_already_existed.description`),
  });
  // The order decides which notice is shown when several apply: an approved request, a pending
  // one, the monthly count, then the submission window.
  if (statuses.includes('approved')) return say('warning', 'approved');
  if (statuses.includes('pending')) return say('warning', 'pending');
  // A missing count is treated as 0, so an enabled limit blocks unless at least one request is
  // known to remain.
  if (limits?.request_count_limit_enabled && !((limits.remaining_requests_count ?? 0) > 0)) {
    const count = limits.request_count_monthly_limit ?? 0;
    return {
      kind: 'error',
      title: t(ALLOWANCE),
      description: t(`${ALLOWANCE}.requests`, { count, total_count: count }),
    };
  }
  // Follows the same rule: without a known positive number of remaining days, the window counts as
  // closed.
  if (limits?.submission_window_limit_enabled && !((limits.remaining_window_days_limit ?? 0) > 0)) {
    return {
      kind: 'error',
      title: t(`${BANNER}.submission_window_is_closed`),
      description: t(`${BANNER}.submission_window_is_closed.description`, {
        count: limits.submission_window_days_limit ?? 0,
      }),
    };
  }
  return undefined;
}

/** Until when a punch of this day can be corrected. */
export function getDeadline(t: Translate, from: string, limits: Limits): Notice | undefined {
  if (!limits?.submission_window_limit_enabled) return undefined;
  // With "2026-03-10" and a window of 5 days, the last day is shown as "Sunday, 15 Mar 2026".
  const last = dayjs(from).add(limits.submission_window_days_limit ?? 0, 'day');
  // Not breakable: a Latin date on two lines of an Arabic text would be in the wrong order.
  const day = keepLeftToRight(formatInEnglish(last, 'dddd, DD MMM YYYY').replaceAll(' ', '\u00a0'));
  // The Arabic text has no space before this placeholder.
  const date = isLocaleIsAR() ? ` ${day}` : day;
  const count = roundDays(limits.remaining_window_days_limit);
  return {
    kind: 'warning',
    title: t(`${BANNER}.days_left`, { date }),
    description: t(`${BANNER}.days_left.description`, { count }),
  };
}
