/*
 * Shows one employee's annual leave as a half-ring gauge with a matching legend, above a footer
 * for requesting leave. The caller passes in the whole query, which `RecordScroll` receives
 * together with a placeholder, while this component reads the figures from it. Gauge and legend
 * are built from the same three balances and tied together by colour.
 */
import { StyleSheet, View } from 'react-native';
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { ColorDataRowItem } from '@/components/lists/ColorDataRowItem/ColorDataRowItem';
import { DetailRowSkeletons } from '@/components/lists/DetailRowItem/DetailRowSkeleton';
import { HalfRingGauge } from '@/components/lists/HalfRingGauge/HalfRingGauge';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { formatLeaveBalance } from '@/data/leaves/formatLeaveBalance';
import type { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { Badge } from '@/design-system/Badge/Badge';
import { appColors } from '@/design-system/palette/appColors';
import { Separator } from '@/design-system/Separator/Separator';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { RequestLeaveFooter } from './RequestLeaveFooter';

/**
 * `summary` is the query's result and not just its data. `userId` is only handed on to the footer,
 * so the caller must pass the summary of the same employee.
 */
type Props = { userId: number; summary: ReturnType<typeof useLeavesByEmployeeIdQuery> };

/**
 * Shared by the gauge's slices and the legend's rows, so a changed colour stays the same in both.
 */
const USED = appColors.FILL_BLUE_LIGHT;
const AVAILABLE = appColors.FILL_GREEN;
const YEAR_END = appColors.GRAY_BORDER;

/** This year's annual leave: used days, available days and the balance at the end of the year. */
export function AnnualLeaveBreakdown({ userId, summary }: Props) {
  const { t } = useTranslation();
  // Taken from the clock for today's date and not from the summary, so the badge names the current
  // year whatever the loaded figures cover.
  const year = useTodayDate().format('YYYY');
  const { annual_leave } = summary.data?.data ?? {};
  // The empty object lets the rows be built before the data is there or when it has no annual
  // leave. `annual_leave` itself is kept, because the gauge is left out without it.
  const leave = annual_leave ?? {};
  // `pending` holds the days that are shown as available, in the middle of the gauge and in the
  // legend.
  const { pending, used, year_end_balance } = leave;
  // The gauge needs numbers, so a missing balance counts as 0 here. With 10 used, 8 pending and no
  // year-end balance the values are 10, 8 and 0.
  const slices = [
    { name: 'used', value: used ?? 0, color: USED },
    { name: 'available', value: pending ?? 0, color: AVAILABLE },
    { name: 'yearEnd', value: year_end_balance ?? 0, color: YEAR_END },
  ];
  const rows = [
    [t('annual_entitlement'), leave.annual_leave_days],
    [t('year_opening_balance'), leave.year_starting_balance],
  ] as const;
  // Unlike the slices, these keep a missing balance undefined and leave its display to
  // `formatLeaveBalance`. The titles also serve as React keys, so they must differ from each
  // other.
  const legend = [
    [t('up_to_date_balance'), pending, AVAILABLE],
    [t('used_this_year'), used, USED],
    [t('years_end_balance'), year_end_balance, YEAR_END],
  ] as const;

  // The footer stands outside the scroll view, so it doesn't scroll away with the figures.
  return (
    <>
      <RecordScroll query={summary} placeholder={<BreakdownPlaceholder />}>
        <View style={styles.header}>
          <Typography variant="titleMedium" numberOfLines={1} style={layoutSharedStyles.flexShrink}>
            {t('annual_leave_break_down')}
          </Typography>
          <Badge variant="secondary" text={year} />
        </View>
        {annual_leave && (
          <HalfRingGauge slices={slices} label={t('available_annual_balance')}>
            <Typography variant="headlineMedium" accessibilityRole="text">
              {formatLeaveBalance(pending)}
            </Typography>
          </HalfRingGauge>
        )}
        <View style={styles.rows}>
          {rows.map(([title, days]) => (
            <ColorDataRowItem key={title} title={title} value={formatLeaveBalance(days)} />
          ))}
        </View>
        <Separator style={layoutSharedStyles.mb16} />
        {legend.map(([title, days, color]) => (
          <ColorDataRowItem
            key={title}
            title={title}
            value={formatLeaveBalance(days)}
            color={color}
          />
        ))}
      </RecordScroll>
      <RequestLeaveFooter userId={userId} />
    </>
  );
}

/** As high as the loaded breakdown. */
const BreakdownPlaceholder = () => (
  <>
    <View style={styles.header}>
      <Skeleton typographyVariant="titleMedium" borderRadius="l" style={styles.title} />
    </View>
    <HalfRingGauge slices={[]}>
      <Skeleton typographyVariant="headlineMedium" borderRadius="l" style={styles.balance} />
    </HalfRingGauge>
    <View style={styles.rows}>
      <DetailRowSkeletons rows={5} />
    </View>
  </>
);

/**
 * `header` and `rows` are shared with the placeholder, so its spacing follows the loaded page.
 * `title` and `balance` size only the skeletons. The placeholder's five rows match the two rows
 * and three legend entries, and must change with them.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    marginBottom: 16,
  },
  rows: { marginTop: 24 },
  title: { width: '60%' },
  balance: { width: 64 },
});
