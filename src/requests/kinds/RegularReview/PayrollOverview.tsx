/*
 * Draws a pay run's total as a half ring and lists the amounts below it, each with a coloured dot.
 * It takes the summary as loaded and handles missing totals itself. The list `parts` supplies
 * slices and rows alike, which keeps a dot in the colour of its slice. Signs belong only to the
 * written amounts, as the ring needs plain numbers.
 */
import { StyleSheet, View } from 'react-native';
import { HalfRingGauge } from '@/components/lists/HalfRingGauge/HalfRingGauge';
import type { PayrunSummary } from '@/data/finance/payrunQueries';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';

/**
 * Used for the slice, the dot and the amount's text, so a change here reaches all three.
 */
const COLORS = {
  payables: '#4f94bb',
  additions: '#13A568',
  outsourcing: '#ff9246',
  deductions: '#D4281B',
};

/** A total that isn't there, as the service writes it. */
const NOTHING = '0.0';

/** What a pay run costs, and of what that is made up. */
export function PayrollOverview({ summary, currency }: PayrunSummary) {
  const { t } = useTranslation();
  const { formatAmount, getCurrencySymbol } = useOrganizationCurrency();
  // Without a summary or its totals, the empty object lets each amount below be undefined instead
  // of failing.
  const totals = summary?.totals ?? {};
  // `||` also replaces an empty text or the number 0, which `??` would let through.
  const payables = totals.total_earnings || NOTHING;
  const code = currency?.code;
  // Among Arabic, a sign would else go to the other end of its number.
  const write = (amount: number | string | null | undefined, sign = '') =>
    `${keepLeftToRight(sign + formatAmount(amount || NOTHING, code))} ${getCurrencySymbol(code)}`.trim();
  // `name` identifies slice and row whatever the language, so two equal translations do no harm.
  // An amount may be missing here: `write` then formats '0.0' with the part's sign, and the ring
  // takes 0.
  const parts = [
    {
      name: 'additions',
      label: t('label.additions'),
      sign: '+',
      amount: totals.total_additions,
      color: COLORS.additions,
    },
    {
      name: 'outsourcing',
      label: t('label.outsourcing'),
      sign: '-',
      amount: totals.outsourcing_costs,
      color: COLORS.outsourcing,
    },
    {
      name: 'deductions',
      label: t('label.deductions'),
      sign: '-',
      amount: totals.total_deductions,
      color: COLORS.deductions,
    },
  ];
  // The payables slice is at least 1 when its total is zero or unreadable, which keeps the ring
  // from having only zeros. For example, '0.0' gives 0 and then 1, while the middle still shows
  // the zero amount.
  return (
    <RequestsV2DetailsSection>
      <Typography variant="bodySmall" appearance="tertiary" align="center">
        {t('communication.for_details_view_payroll_summary_on_kelvo_dashboard').trim()}
      </Typography>
      <HalfRingGauge
        slices={[
          { name: 'payables', value: Number(payables) || 1, color: COLORS.payables },
          ...parts.map(({ name, amount, color }) => ({ name, value: Number(amount) || 0, color })),
        ]}
      >
        <Typography variant="bodySmall" appearance="tertiary" align="center">
          {t('label.total_payables')}
        </Typography>
        <Typography variant="titleMedium" align="center">
          {write(payables)}
        </Typography>
      </HalfRingGauge>
      <Separator />
      <Total label={t('label.total_net_salaries')} amount={write(totals.total_net_salaries)} />
      {parts.map(({ name, label, sign, amount, color }) => (
        <Total key={name} label={label} amount={write(amount, sign)} color={color} />
      ))}
    </RequestsV2DetailsSection>
  );
}

/**
 * A row without `color`, like that of the net salaries, takes the colour of the payables.
 */
type TotalProps = { label: string; amount: string; color?: string };

/** The dot finds the amount in the ring. */
const Total = ({ label, amount, color = COLORS.payables }: TotalProps) => (
  <View style={styles.row}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Typography appearance="tertiary" style={styles.label}>
      {label}
    </Typography>
    <Typography variant="labelMedium" appearance={null} style={{ color }}>
      {amount}
    </Typography>
  </View>
);

/**
 * The label takes the free width, which puts the amounts at the end of their rows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { flex: 1 },
});
