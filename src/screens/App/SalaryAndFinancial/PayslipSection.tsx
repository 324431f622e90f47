/*
 * Renders one part of a payslip as a heading, a coloured total and a row per breakdown entry. The
 * formatter comes from the parent, so this code knows no currency.
 */
import { StyleSheet, View } from 'react-native';
import { DetailRowItem } from '@/components/lists/DetailRowItem/DetailRowItem';
import { FACT_GAP, FactRow } from '@/components/lists/FactRow/FactRow';
import type { PayslipPart } from '@/data/finance/payslipDetails';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';

type Props = {
  title: string;
  part: PayslipPart | null | undefined;
  format: (amount: number | null | undefined) => string;
  /** True for deductions. */
  isTaken?: boolean;
};

/** The earnings or the deductions of a payslip: their total and its breakdown. */
export function PayslipSection({ title, part, format, isTaken = false }: Props) {
  const { t } = useTranslation();
  // The breakdown is an object, so its keys serve as row keys and its own order decides the order
  // of the rows.
  const lines = Object.entries(part?.breakdown ?? {});
  // The breakdown alone decides visibility: a part with a total of 50 but no entries shows
  // nothing. The separator is inside the section, so a hidden section leaves no loose line behind.
  // The total is taken from the part, not summed from the rows.
  if (lines.length === 0) return null;
  return (
    <View>
      <Separator />
      <Typography variant="titleMedium" style={layoutSharedStyles.mv16}>
        {title}
      </Typography>
      <FactRow label={t('label.total')} style={styles.total}>
        <Typography variant="labelMedium" appearance={isTaken ? 'stateDanger' : 'stateSuccess'}>
          {format(part?.total_amount)}
        </Typography>
      </FactRow>
      {lines.map(([key, { title_i18n, total_amount }]) => (
        <DetailRowItem key={key} title={title_i18n ?? ''} value={format(total_amount)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ total: { marginBottom: FACT_GAP } });
