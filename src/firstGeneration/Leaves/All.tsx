/*
 * Shows the annual leave part of a leave summary as a bar and as rows of numbers, inside a scroll
 * view that receives the summary's query. The query comes in from the parent, so nothing is
 * fetched for the balance here. One `rows` array feeds both the bar and the list below it, which
 * keeps their colours and order the same.
 */
import { StyleSheet, View } from 'react-native';
import { RecordScroll } from '@/components/frames/EmployeeRecordScreen/RecordScroll';
import { ColorDataRowItem } from '@/components/lists/ColorDataRowItem/ColorDataRowItem';
import { ProgressBar } from '@/components/lists/ProgressBar/ProgressBar';
import { useTodayDate } from '@/core/clock/todayDateClock';
import type { useLeavesByEmployeeIdQuery } from '@/data/leaves/leavesQueries';
import { useRequestLeave } from '@/data/leaves/useRequestLeave';
import { Button } from '@/design-system/Button/Button';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';

type Props = { userId: number; summary: ReturnType<typeof useLeavesByEmployeeIdQuery> };

/** This year's annual leave, and the button that requests a leave. */
export function All({ userId, summary }: Props) {
  const { t } = useTranslation();
  // The year comes from the app's clock for the current day and is just a label: it does not
  // select which year's figures are shown.
  const year = useTodayDate().format('YYYY');
  const text = TextStyles(useAppContext().theme);
  // May be empty, in which case the footer has no button. The button also waits until the summary
  // has stopped loading.
  const requestLeave = useRequestLeave(userId);
  // The empty object lets the figures below fall back to 0 while there is no data.
  const leave = summary.data?.data?.annual_leave ?? {};
  // Values may be negative. The bar gets them raised to at least 0, as a segment cannot have a
  // negative length, while the list prints them as they are: a balance of -2 takes no room in the
  // bar but reads "-2" in its row. The title doubles as the React key, so the three titles must
  // differ.
  const rows = [
    { title: t('up_to_date_balance'), value: leave.pending ?? 0, color: appColors.Success500 },
    { title: t('used_leaves_this_year'), value: leave.used ?? 0, color: appColors.GRAY400 },
    { title: t('years_end_balance'), value: leave.year_end_balance ?? 0, color: appColors.GRAY200 },
  ];
  return (
    <RecordScroll
      query={summary}
      footer={
        requestLeave &&
        !summary.isLoading && (
          <Button
            variant="secondary"
            text={t('request_leave')}
            onPress={requestLeave}
            style={styles.request}
          />
        )
      }
    >
      <LegacyCard>
        <View style={styles.header}>
          <CustomText
            text={t('anuual_leave')}
            role="heading"
            style={[text.textSemiBold16GRAY900, layoutSharedStyles.flex]}
          />
          <CustomText text={year} style={[text.textMedium14Gray900, styles.chip]} />
        </View>
        <View style={styles.line} />
        <ProgressBar data={rows.map((row) => ({ ...row, value: Math.max(0, row.value) }))} />
        <View style={styles.entitlement}>
          <ColorDataRowItem
            title={t('annual_entitlement')}
            value={String(leave.annual_leave_days ?? 0)}
          />
        </View>
        <View style={styles.line} />
        {rows.map(({ title, value, color }) => (
          <ColorDataRowItem key={title} title={title} value={String(value)} color={color} />
        ))}
      </LegacyCard>
    </RecordScroll>
  );
}

/**
 * The negative bottom margin of `entitlement` cancels the top margin of the `line` after it (-16 +
 * 16 = 0), so that line sits directly under the entitlement row.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  chip: {
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: appColors.GRAY100,
  },
  line: { height: 1, marginVertical: 16, backgroundColor: appColors.GRAY200 },
  entitlement: { marginTop: 16, marginBottom: -16 },
  request: { marginTop: 16 },
});
