/*
 * Shows the worked time next to the scheduled time, their difference below, and the approved
 * overtime under a line. The four totals come from the statistics in minutes, and `writeTotal`
 * turns each into hours and minutes. The difference is taken from the statistics, not calculated
 * here from the other two.
 */
import { StyleSheet, View } from 'react-native';
import type { AttendanceRecordStats } from '@/data/attendance/AttendanceRecordsData';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { reportCardStyle } from './reportCardStyle';

/**
 * "8 hrs 5 mins". The sign is written separately, because "-0" would lose it for less than an hour.
 */
function writeTotal(minutes: number, t: Translate): string {
  // Hours and minutes are split from the absolute value, because rounding down a negative number
  // would move it away from zero. For -125, 125 gives 2 hours and 5 minutes, written with "-2"; a
  // direct split would give -3 and -5.
  const total = Math.abs(minutes);
  const sign = minutes < 0 ? '-' : '';
  const hours = keepLeftToRight(`${sign}${Math.floor(total / 60)}`);
  // The remainder is written without rounding, so the total should be a whole number of minutes.
  return `${hours} ${t('hrs')} ${total % 60} ${t('mins')}`;
}

/** The worked time of a period, compared with the scheduled time. */
export function ReportTotalHourCard({ stats }: { stats: AttendanceRecordStats }) {
  const { t } = useTranslation();
  // A missing total counts as zero. Worked and scheduled time then read as 0 hours and 0 minutes,
  // while missing overtime looks the same as none and is shown as "--".
  const {
    total_work_duration: worked = 0,
    total_scheduled_duration: scheduled = 0,
    total_differences: difference = 0,
    total_overtime: overtime = 0,
  } = stats;
  return (
    <View style={reportCardStyle}>
      <View style={styles.part}>
        <Typography appearance="tertiary">{t('total_worked_hrs')}</Typography>
        <Typography variant="titleMedium">
          {writeTotal(worked, t)}{' '}
          <Typography variant="titleMedium" appearance="tertiary">
            /{writeTotal(scheduled, t)}
          </Typography>
        </Typography>
        <Typography variant="labelMedium" appearance={null} style={styles.difference}>
          {writeTotal(difference, t)}
        </Typography>
      </View>
      <View style={styles.line} />
      <View style={styles.part}>
        <Typography appearance="tertiary">{t('total_approved_overtime')}</Typography>
        <Typography variant="titleMedium" appearance={null} style={styles.overtime}>
          {overtime === 0 ? '--' : writeTotal(overtime, t)}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  part: { gap: 4 },
  line: { height: 1, backgroundColor: appColors.BORDER },
  difference: { color: appColors.RED },
  overtime: { color: appColors.GREEN },
});
