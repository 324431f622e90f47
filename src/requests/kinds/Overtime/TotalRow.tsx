import { StyleSheet, View } from 'react-native';
import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { useCurrencyListQuery } from '@/data/finance/currencyQueries';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import { writeTimeOff } from './overtimeProperties';

/** Texts such as "1,500.00" count as an amount, since the service may send them formatted. */
export const hasCost = (total: number | string | null | undefined) =>
  !!total && Number(total) !== 0;

type Props = {
  isTimeOff: boolean;
  /** An amount of money, or a number of days. */
  total: number | string | null | undefined;
  currencyCode: string | null | undefined;
};

/** The total compensation of a request. */
export function TotalRow({ isTimeOff, total, currencyCode }: Props) {
  const { t } = useTranslation();
  const { data: currencies } = useCurrencyListQuery();
  function formatCompensationTotal() {
    if (!hasCost(total)) return '--';
    return isTimeOff
      ? writeTimeOff(total, t)
      : formatAmountWithCurrencySymbol(total, currencyCode, currencies);
  }

  return (
    <View style={styles.row}>
      <Typography appearance="secondary" style={styles.grow}>
        {t('label.total')}
      </Typography>
      <Typography variant="labelLarge">{formatCompensationTotal()}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  grow: { flex: 1 },
});
