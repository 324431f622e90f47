/*
 * Shows what remains of the excuse limits in a card: two monthly figures, and below them an
 * optional block for the chosen day. Everything is derived from the limits passed in, and nothing
 * is fetched or stored here.
 */
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { ExcuseRequestLimits } from '@/data/requests/excuse/useExcuseRequest';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { DATE_SHORT_FORMAT } from '@/utils/dateFormats';
import { formatDecimalHoursToHoursMinutes } from '@/utils/durations';
import { AllowanceCard } from '../../form/AllowanceCard';

type Props = {
  /** The excused day. */
  date: string;
  /**
   * The hour values may be fractions, which are formatted as hours and minutes: 1.5 means one and
   * a half hours.
   */
  limits: ExcuseRequestLimits;
  /**
   * Decided by the caller; without it the daily block is left out even if the limits contain daily
   * values.
   */
  hasDailyLimit: boolean;
};

/** The excuses left in the month, and the excused time left on the day. */
export function ExcuseAllowanceView({ date, limits, hasDailyLimit }: Props) {
  const { t } = useTranslation();
  const { requests_count_limit_enabled, requests_hour_limit_enabled } = limits;
  // With a limit of 4 and 1.5 hours left, the block shows 2.5 hours used. If more is left than the
  // limit allows, the used time is held at 0 instead of turning negative.
  const limit = limits.daily_requests_hour_limit ?? 0;
  // An absent value counts as no time left, so the whole limit then appears as used.
  const left = limits.remaining_daily_hours ?? 0;
  // A count whose limit is switched off is ignored even if it is present, and shows as '-'. A real
  // 0 is kept, because ?? replaces only null and undefined.
  const requestsLeft = requests_count_limit_enabled ? limits.remaining_requests_count : undefined;
  // The hours follow their own switch, so one monthly figure can be limited while the other isn't.
  const hoursLeft = requests_hour_limit_enabled ? limits.remaining_hours : undefined;
  return (
    <AllowanceCard
      title={t('attendance.excuse_request.allowance')}
      date={date}
      figures={[
        {
          value: String(requestsLeft ?? '-'),
          caption: t('requests.my_requests.submit_excuse_request.monthly_allowance.requests_left'),
        },
        {
          value: formatDecimalHoursToHoursMinutes(hoursLeft),
          caption: t('requests.my_requests.submit_excuse_request.monthly_allowance.hours_left'),
        },
      ]}
    >
      {hasDailyLimit ? (
        <View style={styles.day}>
          <View style={styles.row}>
            <Typography style={styles.grow}>
              {t('common.excuse_request.daily_allowance', {
                date: dayjs(date).format(DATE_SHORT_FORMAT),
              })}
            </Typography>
            <Typography variant="labelMedium">
              {t('common.excuse_request.daily_allowance_left', {
                left: formatDecimalHoursToHoursMinutes(left),
              })}
            </Typography>
          </View>
          <Typography variant="bodySmall" appearance="secondary">
            {t('common.excuse_request.daily_allowance_used', {
              used: formatDecimalHoursToHoursMinutes(Math.max(0, limit - left)),
              limit: formatDecimalHoursToHoursMinutes(limit),
            })}
          </Typography>
        </View>
      ) : null}
    </AllowanceCard>
  );
}

/**
 * The growing date text takes the spare width, which pushes the time left to the end of the row.
 */
const styles = StyleSheet.create({
  day: { gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  grow: { flex: 1 },
});
