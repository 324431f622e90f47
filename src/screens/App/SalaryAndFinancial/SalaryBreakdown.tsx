/*
 * Draws a salary as a half-ring gauge with the total in its middle, followed by a legend with one
 * row per component. Gauge and legend are built from the same slices, so a colour in the ring
 * means the same component in the list.
 */
import { StyleSheet, View } from 'react-native';
import { HalfRingGauge } from '@/components/lists/HalfRingGauge/HalfRingGauge';
import type { SalaryCompensation } from '@/data/finance/payQueries';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { appColors } from '@/design-system/palette/appColors';
import { Separator } from '@/design-system/Separator/Separator';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { getColorScale } from '@/utils/colorScale';

/**
 * The base colours from which the scale for the components is derived.
 */
const SCALE = [appColors.LIGHT_BLUE_FILL, appColors.FILL_BLUE, appColors.FILL_BLUE_LIGHT] as const;

export function SalaryBreakdown({ salary }: { salary: SalaryCompensation }) {
  const { t } = useTranslation();
  const currency = useOrganizationCurrency();
  // A missing setting becomes an empty list, which gives a gauge without slices and no legend
  // rows.
  const components = salary.salary_setting ?? [];
  // The salary's own currency wins. With || an empty code also falls back to the organization's,
  // which ?? would let through.
  const code = salary.currency?.code || currency.code;
  const colors = getColorScale(SCALE, components.length);
  // Colours are matched by position. If the scale had 2 colours for 3 components, index 2 would
  // find none and that slice would turn grey.
  const slices = components.map(({ name, amount }, index) => ({
    name,
    value: amount,
    color: colors[index] ?? appColors.GRAY200,
  }));
  // The total is formatted without its code, which stands beside it in a smaller style; the legend
  // rows use the formatter that adds the code. A row's key joins name and colour, so two
  // components with the same name stay apart as long as their colours differ.
  return (
    <>
      <HalfRingGauge slices={slices} label={t('total_salary')}>
        <View style={styles.total}>
          <Typography variant="headlineSmall" accessibilityRole="text">
            {currency.formatAmount(salary.total, code)}
          </Typography>
          <Typography variant="titleSmall" appearance="secondary" accessibilityRole="text">
            {code}
          </Typography>
        </View>
      </HalfRingGauge>
      <Separator style={layoutSharedStyles.mv16} />
      {slices.map(({ name, value, color }) => (
        <View key={name + color} style={styles.row}>
          <View style={[styles.mark, { backgroundColor: color }]} />
          <Typography appearance="secondary" style={layoutSharedStyles.flex}>
            {name}
          </Typography>
          <Typography variant="labelMedium">
            {currency.formatAmountWithCurrencyCode(value, code)}
          </Typography>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  // The currency follows its amount in Arabic too, as in the lines below.
  total: { direction: 'ltr', flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  mark: { width: 12, height: 12, borderRadius: 4 },
});
