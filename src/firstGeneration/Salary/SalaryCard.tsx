/*
 * Shows the total salary and, below it, what it consists of. The components are turned into one
 * array of slices, which feeds both the pie chart and the rows under it, so a row's dot has the
 * colour of its slice. Amounts are formatted only when they are displayed.
 */
import { StyleSheet, View } from 'react-native';
import type { SalaryCompensation } from '@/data/finance/payQueries';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { getColorScale } from '@/utils/colorScale';
import { LegacyCard } from '../widgets/LegacyCard/LegacyCard';
import { PieChart } from './PieChart';

type Props = { salary: SalaryCompensation; currencyCode: string };

/** An employee's salary and its components. */
export function SalaryCard({ salary, currencyCode }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const { formatAmountWithCurrencyCode: format } = useOrganizationCurrency();
  const text = TextStyles(theme);
  // Without components, the card shows just the total: the chart is skipped and the rows map over
  // an empty array.
  const components = salary.salary_setting ?? [];
  const colors = getColorScale(
    [theme.PRIMARY500, appColors.Success500, appColors.GRAY500],
    components.length,
  );
  // A component of zero gets an entry too and so keeps its row, although `getPieSlices` draws
  // nothing for it. Gray fills in if the scale returns fewer colours than requested.
  const slices = components.map(({ name, amount }, index) => ({
    name,
    population: amount,
    color: colors[index] ?? appColors.GRAY500,
  }));
  // The last row has no line below it: of three slices, those with index 0 and 1 are underlined
  // and 2 isn't.
  return (
    <LegacyCard>
      <CustomText text={t('salary')} role="heading" style={text.textSemiBold16GRAY900} />
      <CustomText text={t('total_salary')} style={[text.textRegular16Gray500, styles.label]} />
      <CustomText text={format(salary.total, currencyCode)} style={text.textSemiBold24GRAY900} />
      {slices.length > 0 && <PieChart data={slices} />}
      {slices.map(({ name, population, color }, index) => (
        <View
          key={name + color}
          style={[styles.row, index < slices.length - 1 && styles.underlined]}
        >
          <View style={[styles.dot, { backgroundColor: color }]} />
          <CustomText text={name} style={[text.textMedium16Blackish, layoutSharedStyles.flex]} />
          <CustomText text={format(population, currencyCode)} style={text.textMedium16Blackish} />
        </View>
      ))}
    </LegacyCard>
  );
}

const styles = StyleSheet.create({
  label: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8, paddingBottom: 8 },
  underlined: { borderBottomWidth: 1, borderBottomColor: appColors.GRAY200 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
