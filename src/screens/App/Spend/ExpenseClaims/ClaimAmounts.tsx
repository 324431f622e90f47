/*
 * Shows the amount to reimburse and, if the claim carries an original amount with its currency,
 * how the two relate: original amount, exchange rate, difference and reason. The difference is
 * worked out from the claim before rendering and is left out when there is nothing to say. The
 * "adjusted" badge depends on the adjustment flag alone, so it can appear without the currency
 * rows.
 */
import { View } from 'react-native';
import { FactRow } from '@/components/lists/FactRow/FactRow';
import { resolveCurrencyDecimalPlaces } from '@/data/finance/currencies';
import type { ExpenseClaimRecord } from '@/data/spend/SpendRecords';
import { getAmountText, NOTHING } from '@/data/spend/spendTexts';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import type { Translate } from '@/i18n/i18n';
import { useTranslation } from '@/i18n/useTranslation';
import { formatAmount } from '@/utils/amounts';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import { ClaimStatusView } from '../shared/ClaimStatusView';

/** By how much an adjusted amount differs from the converted one. */
function getDifferenceText({ amount, currency, multi_currency }: ExpenseClaimRecord, t: Translate) {
  // `Number` lets the subtraction work on amounts given as text. Without `multi_currency` the
  // result is `NaN`, which the next line treats like zero, so no text is returned.
  const difference = Number(amount) - Number(multi_currency?.auto_converted_amount);
  if (!multi_currency?.is_adjusted || !difference) return undefined;
  // The sign picks the wording and the text gets the size alone. An amount of 105 against a
  // converted 100 gives "higher" with 5; 95 against 100 gives "lower", also with 5. The decimals
  // are those of the claim's currency, in which both amounts are compared.
  return t(
    difference > 0 ? 'spend.label.higher_rate_exchange' : 'spend.label.lower_rate_exchange',
    {
      amount: formatAmount(Math.abs(difference), resolveCurrencyDecimalPlaces(currency)),
      new_currency: currency,
    },
  );
}

/** The amount that is paid back and, for a purchase in another currency, how it was calculated. */
export function ClaimAmounts({ claim }: { claim: ExpenseClaimRecord }) {
  const { t } = useTranslation();
  const { amount, currency, original_amount, original_currency, multi_currency } = claim;
  const difference = getDifferenceText(claim, t);
  // Both parts are needed. An original amount of `'0.00'` is a non-empty string, so it is
  // converted first; as the number 0 it hides the currency rows.
  const isForeign = Boolean(Number(original_amount) && original_currency);
  return (
    <View style={layoutSharedStyles.gap16}>
      <View style={[layoutSharedStyles.row, layoutSharedStyles.gap8]}>
        <Typography variant="titleSmall">{t('spend.label.bill_amount')}</Typography>
        {multi_currency?.is_adjusted ? (
          <ClaimStatusView statusType="adjusted" statusTitleI18n={t('spend.status.adjusted')} />
        ) : null}
      </View>
      <FactRow
        label={t('spend.label.amount_to_reimburse')}
        value={getAmountText(amount, currency)}
      />
      {isForeign ? (
        <>
          <FactRow
            label={t('spend.label.original_amount')}
            value={getAmountText(original_amount, original_currency)}
          />
          {multi_currency?.exchange_rate ? (
            <FactRow
              label={t('spend.label.exchange_rate')}
              value={keepLeftToRight(
                `1 ${original_currency} = ${multi_currency.exchange_rate} ${currency}`,
              )}
            />
          ) : null}
          {difference ? (
            <Typography variant="bodySmall" appearance="tertiary" align="right">
              {difference}
            </Typography>
          ) : null}
          <FactRow
            label={t('spend.label.reason_for_amount_change')}
            value={multi_currency?.adjustment_reason || NOTHING}
          />
        </>
      ) : null}
    </View>
  );
}
