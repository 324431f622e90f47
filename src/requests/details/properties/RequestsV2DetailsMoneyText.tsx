import { formatAmountWithCurrencySymbol } from '@/data/finance/currencies';
import { useCurrencyListQuery } from '@/data/finance/currencyQueries';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';

type Props = { value?: number | string | null; currencyCode?: string | null };

/** An amount with its currency's decimals and symbol, once the list of currencies has loaded. */
export function RequestsV2DetailsMoneyText({ value, currencyCode }: Props) {
  const { data } = useCurrencyListQuery();
  return (
    <Typography variant="labelMedium" align="right" style={layoutSharedStyles.flexShrink0}>
      {formatAmountWithCurrencySymbol(value, currencyCode, data)}
    </Typography>
  );
}
