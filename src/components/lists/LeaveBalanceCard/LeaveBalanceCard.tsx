import type { ReactNode } from 'react';
import { type ColorValue, StyleSheet, View } from 'react-native';
import { LeaveTypeEnum } from '@/data/requests/leave/LeaveTypeEnum';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeBareDay } from '@/utils/dateFormats';
import { keepSign } from '@/utils/keepLeftToRight';
import { roundDays } from '@/utils/roundDays';
import { type PayRate, PayRateColumn } from './PayRateColumn';

type Props = {
  leaveName?: string;
  /** A member of `LeaveTypeEnum`, "unpaid" or the name of another leave type. */
  leaveType?: string;
  /** Days taken. Ignored for sick leave, whose days are the sum of `payBreakdown`. */
  leaveDays?: number;
  /** First day of the sick-leave year to which this balance belongs. */
  year?: string;
  isHalfDayLeave?: boolean;
  /** A number of days, or a text that is shown unchanged. */
  remainingDays?: number | string;
  payBreakdown?: readonly PayRate[];
  backgroundColor?: ColorValue;
};

/** The days that a leave deducts from one balance, their pay rates, and the remaining days. */
export function LeaveBalanceCard({
  leaveName,
  leaveType,
  leaveDays = 0,
  year,
  isHalfDayLeave = false,
  remainingDays = 0,
  payBreakdown = [],
  backgroundColor = 'transparent',
}: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const isSick = leaveType === LeaveTypeEnum.Sick;
  const days = isSick ? payBreakdown.reduce((sum, rate) => sum + rate.days, 0) : leaveDays;
  const caption = t('label.to_deduct_from_sick_leave', { Leavebalancename: leaveName });
  const sayDays = (count: number) =>
    keepSign(t('label.count_of_days', { count: roundDays(count) }));
  const line = { borderColor: theme.BORDER };
  return (
    <View style={[styles.card, line, { backgroundColor }]}>
      <Figure caption={isSick && year ? `${caption} (${writeBareDay(year)})` : caption}>
        {isHalfDayLeave ? t('half_day_leave') : sayDays(days)}
      </Figure>
      <View style={[styles.rates, line]}>
        {payBreakdown.map((rate, index) => (
          <View key={index} style={[styles.rate, index > 0 && styles.next, line]}>
            <PayRateColumn rate={leaveType === 'unpaid' ? 0 : rate.rate} days={rate.days} />
          </View>
        ))}
      </View>
      <Figure caption={t('label.remaining')}>
        {typeof remainingDays === 'number' ? sayDays(remainingDays) : remainingDays}
      </Figure>
    </View>
  );
}

const Figure = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.figure}>
    <Typography variant="bodySmall" appearance="tertiary" align="center">
      {caption}
    </Typography>
    <Typography variant="titleMedium" align="center">
      {children}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 12 },
  figure: { padding: 12, gap: 2 },
  rates: { flexDirection: 'row', borderTopWidth: 1, borderBottomWidth: 1 },
  rate: { flex: 1, paddingHorizontal: 4, paddingVertical: 12 },
  next: { borderStartWidth: 1 },
});
