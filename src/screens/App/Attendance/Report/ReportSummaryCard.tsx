/*
 * Turns the counts of a period into a bar and a list of rows. Present, incomplete and absent days
 * share the bar. The rows below it repeat these counts and add the days without required
 * attendance, followed by the reasons for not working. The rows for incomplete and absent days
 * pass their filter to `filterRecords`, so the parent can open the matching list.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/components/lists/ProgressBar/ProgressBar';
import type { AttendanceRecordStats } from '@/data/attendance/AttendanceRecordsData';
import type { RecordFilter } from '@/data/attendance/recordFilters';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { CustomWrongCard } from './CustomWrongCard';
import { reportCardStyle } from './reportCardStyle';
import { SummaryRow } from './SummaryRow';

/**
 * `month` is a translated name, ready to be shown. It may be empty if the period has no known
 * month.
 */
type Props = {
  attendanceRecordStats: AttendanceRecordStats;
  month: string;
  /** Opens the list of the days with the given status. */
  filterRecords: (filter: RecordFilter) => void;
};

/** The number of days with each status in a period. */
export function ReportSummaryCard({ attendanceRecordStats: stats, month, filterRecords }: Props) {
  const { t } = useTranslation();
  // The defaults serve the bar and the check for the warning. The rows read `stats` directly, so a
  // missing count stays blank there instead of turning into 0.
  const { present = 0, incomplete = 0, absent = 0 } = stats;
  // The order here is the order on the screen. Each label is also the React key of its row, so two
  // entries must not have the same translation.
  const unworked = [
    [t('days_off'), stats.day_off],
    [t('unscheduled'), stats.unscheduled],
    [t('leave'), stats.leave],
    [t('full_day_excuse'), stats.full_day_excuse],
    [t('business_trip'), stats.business_trip],
    [t('holiday'), stats.holiday],
  ] as const;
  // The four coloured rows are always drawn, while those from `unworked` need a count above zero.
  // For example, with 2 incomplete and 0 absent days the warning appears and the incomplete row
  // can be pressed. The absent row shows 0 and can't be pressed, because `SummaryRow` ignores
  // `onPress` without a count.
  return (
    <View style={reportCardStyle}>
      <View style={styles.head}>
        <Typography variant="titleLarge">{t('summary')}</Typography>
        <View style={styles.month}>
          <Typography variant="labelSmall">{month}</Typography>
        </View>
      </View>
      <ProgressBar
        data={[
          { value: present, color: appColors.Success500 },
          { value: incomplete, color: appColors.Error300 },
          { value: absent, color: appColors.Error500 },
        ]}
      />
      {incomplete > 0 ? <CustomWrongCard /> : null}
      <SummaryRow label={t('working_days')} count={stats.present} color={appColors.GREEN} />
      <SummaryRow
        label={t('days_with_incomplete_records')}
        count={stats.incomplete}
        color={appColors.ORANGE}
        onPress={() => filterRecords('Incomplete')}
      />
      <SummaryRow
        label={t('absent')}
        count={stats.absent}
        color={appColors.Error500}
        onPress={() => filterRecords('Absent')}
      />
      <SummaryRow
        label={t('no_attendance_required')}
        count={stats.not_required}
        color={appColors.GRAY400}
      />
      {unworked.map(([label, count]) =>
        count ? <SummaryRow key={label} label={label} count={count} /> : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  month: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 16,
    backgroundColor: appColors.GRAY100,
  },
});
