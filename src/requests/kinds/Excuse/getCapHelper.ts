import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import type { Translate } from '@/i18n/i18n';
import { formatDecimalHoursToHoursMinutes } from '@/utils/durations';
import type { ExcuseValues } from './ExcuseValues';
import { shouldShowDailyCapHelper } from './excuseMinutes';
import { getCaps } from './excuseRules';

/** The text that says by how much the daily limit shortens the absence, if it does. */
export function getCapHelper(
  t: Translate,
  excuse: ExcuseValues,
  limits: ExcuseRequestLimits | null | undefined,
  requested: number,
): string | undefined {
  const { monthly, daily } = getCaps(excuse, limits);
  const isCut = shouldShowDailyCapHelper({
    requestedMinutes: requested,
    monthlyRemainingMinutes: monthly,
    dailyRemainingMinutes: daily,
  });
  if (!daily || !isCut) return undefined;
  const show = (minutes: number) => formatDecimalHoursToHoursMinutes(minutes / 60);
  return t(
    excuse.type === 'late_arrival'
      ? 'common.excuse_request.daily_limit_capped_late_in'
      : 'common.excuse_request.daily_limit_capped_early_out',
    { actual: show(requested), allowed: show(daily), rest: show(requested - daily) },
  );
}
