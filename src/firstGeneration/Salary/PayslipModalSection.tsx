/*
 * Lists one part of a payslip as rows of a name and an amount, with the total first and the
 * breakdown below it. The parent supplies the total and the formatter; the breakdown comes from
 * `part`.
 */
import { StyleSheet, View } from 'react-native';
import type { PayslipPart } from '@/data/finance/payslipDetails';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  title: string;
  part: PayslipPart | null | undefined;
  total: number | null | undefined;
  format: (amount: number | null | undefined) => string;
  /** True for deductions. */
  isTaken?: boolean;
};

/** The earnings or the deductions of a payslip: their total and its breakdown. */
export function PayslipModalSection({ title, part, total, format, isTaken = false }: Props) {
  const text = TextStyles(useAppContext().theme);
  // Decided by `part` alone: when it is missing or has no keys, the section disappears even if
  // `total` has a value.
  if (!part || Object.keys(part).length === 0) return null;
  // The prefix keeps the React keys apart: a breakdown entry called 'total' becomes 'line total'
  // and can't clash with the first row. Without a breakdown, only the total is left.
  const rows = [
    { key: 'total', name: title, amount: total },
    ...Object.entries(part.breakdown ?? {}).map(([key, { title_i18n, total_amount }]) => ({
      key: `line ${key}`,
      name: title_i18n ?? '',
      amount: total_amount,
    })),
  ];
  const headStyle = isTaken ? text.textMedium20Error700 : text.textMedium20Success700;
  return (
    <View>
      {rows.map(({ key, name, amount }, index) => {
        // Row 0 is the total, so only that one gets the larger, coloured text.
        const style = index === 0 ? headStyle : text.textMedium16Gray700;
        return (
          <View key={key} style={styles.row}>
            <CustomText text={name} style={[style, layoutSharedStyles.flex]} />
            <CustomText text={format(amount)} style={style} />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: appColors.GRAY200,
  },
});
