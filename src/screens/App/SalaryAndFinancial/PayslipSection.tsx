import { StyleSheet, View } from 'react-native';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import type { PayslipPart } from '@/data/finance/payslipDetails';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';

type Props = {
  title: string;
  part: PayslipPart | null | undefined;
  format: (amount: number | null | undefined) => string;
  /** Lowers what is paid. */
  isTaken?: boolean;
};

/** One side of a payslip: its sum, and what that is made of. */
export function PayslipSection({ title, part, format, isTaken = false }: Props) {
  const lines = Object.entries(part?.breakdown ?? {});
  if (lines.length === 0) return null;
  return (
    <View>
      <Separator />
      <View style={styles.header}>
        <Typography variant="titleMedium">{title}</Typography>
        <Typography
          variant="titleMedium"
          accessibilityRole="text"
          appearance={isTaken ? 'stateDanger' : 'stateSuccess'}
        >
          {format(part?.total_amount)}
        </Typography>
      </View>
      {lines.map(([key, { title_i18n, total_amount }]) => (
        <DetailRowItem key={key} title={title_i18n ?? ''} value={format(total_amount)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    marginVertical: 16,
  },
});
