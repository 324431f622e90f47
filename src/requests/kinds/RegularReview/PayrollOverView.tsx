/*
 * Draws the costs of a pay run as a half ring with the total in its middle, followed by a row for
 * each amount. The three parts are described once, in `parts`, which feeds both the slices and the
 * rows, so their order and colours agree. Net salaries have a row but no slice. The amounts are
 * written by one function that adds sign and currency, whereas the ring gets plain numbers.
 */
import { StyleSheet, View } from 'react-native';
import { HalfRingGauge } from '@/components/lists/HalfRingGauge/HalfRingGauge';
import { useOrganizationCurrency } from '@/data/finance/useOrganizationCurrency';
import { Icon } from '@/design-system/Icon/Icon';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { appColors } from '@/design-system/palette/appColors';
import { payrollColors } from '@/design-system/palette/payrollColors';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { RequestsV2DetailsSection } from '../../details/blocks/RequestsV2DetailsSection';
import { TotalRow } from './TotalRow';

/**
 * Texts are allowed too, such as the '0.0' that stands for a missing total. The ring converts them
 * with `Number`.
 */
type Total = number | string;

type Props = {
  /** What the company pays in all. */
  totalPayables: Total;
  totalNetSalaries: Total;
  totalAdditions: Total;
  /**
   * Passed without a sign; the minus is added when the row is written. The same goes for
   * outsourcing.
   */
  totalDeductions: Total;
  totalOutsourcing: Total;
  /**
   * Used for both the number format and the symbol.
   */
  currencyCode: string | null | undefined;
};

/**
 * Each badge brings the `ink` and `ground` that `TotalRow` needs beside the icon.
 */
const { badges } = payrollColors;
const SALARIES = { icon: IconEnum.MoneyBill, ...badges.salaries };
const ADDITIONS = { icon: IconEnum.Plus, ...badges.additions };
const OUTSOURCING = { icon: IconEnum.Minus, ...badges.outsourcing };
const DEDUCTIONS = { icon: IconEnum.Minus, ...badges.deductions };

/** The total cost of a pay run and its parts. */
export function PayrollOverView({ totalPayables, currencyCode, ...totals }: Props) {
  const { t } = useTranslation();
  const { formatAmount, getCurrencySymbol } = useOrganizationCurrency();
  // In an Arabic text, the sign would otherwise move behind its number.
  const write = (amount: Total, sign = '') =>
    `${keepLeftToRight(sign + formatAmount(amount, currencyCode))} ${getCurrencySymbol(currencyCode)}`.trim();
  // The label is also the slice's name and the row's React key, so the three labels must differ in
  // every language.
  const parts = [
    {
      label: t('label.additions'),
      badge: ADDITIONS,
      color: payrollColors.additions,
      total: totals.totalAdditions,
      sign: '+',
    },
    {
      label: t('label.outsourcing'),
      badge: OUTSOURCING,
      color: payrollColors.outsourcing,
      total: totals.totalOutsourcing,
      sign: '-',
    },
    {
      label: t('label.deductions'),
      badge: DEDUCTIONS,
      color: payrollColors.deductions,
      total: totals.totalDeductions,
      sign: '-',
    },
  ];
  // Payables that are zero or can't be read as a number count as 1 in the ring, so its values
  // never are all zero: '0.0' becomes 0 and then 1. The parts fall back to 0 instead. The text in
  // the middle still shows the real total.
  return (
    <RequestsV2DetailsSection>
      <View style={styles.note}>
        <Icon icon={IconEnum.CircleInfo} size={4} appearance={null} style={styles.ink} />
        <Typography variant="bodySmall" appearance={null} style={[styles.text, styles.ink]}>
          {t('communication.for_details_view_payroll_summary_on_kelvo_dashboard').trim()}
        </Typography>
      </View>
      <HalfRingGauge
        slices={[
          { name: 'payables', value: Number(totalPayables) || 1, color: payrollColors.payables },
          ...parts.map(({ label, total, color }) => ({
            name: label,
            value: Number(total) || 0,
            color,
          })),
        ]}
      >
        <Typography variant="bodySmall" appearance="tertiary" align="center">
          {t('label.total_payables')}
        </Typography>
        <Typography variant="titleMedium" align="center">
          {write(totalPayables)}
        </Typography>
      </HalfRingGauge>
      <Separator />
      <TotalRow
        label={t('label.total_net_salaries')}
        badge={SALARIES}
        amount={write(totals.totalNetSalaries)}
      />
      {parts.map(({ total, sign, ...row }) => (
        <TotalRow key={row.label} {...row} amount={write(total, sign)} />
      ))}
    </RequestsV2DetailsSection>
  );
}

/**
 * `flexShrink` lets a long note wrap beside its icon instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  text: { flexShrink: 1 },
  ink: { color: appColors.PRIMARY600 },
});
