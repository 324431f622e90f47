/*
 * Edits the amount of a claim together with its currency and, when there is a conversion, the
 * converted amount. Typing an amount or selecting a currency recalculates the stored conversion
 * and restores the reason for adjusting it, so these fields have to move together. Leaving the
 * amount field only tidies its decimals. The currency picker appears only when foreign currencies
 * are available; otherwise the mark of the company's own currency is shown.
 */
import { type Control, useController, useWatch } from 'react-hook-form';
import { SearchableSelectSheet } from '@/components/fields/SearchableSelectSheet/SearchableSelectSheet';
import { useTranslation } from '@/i18n/useTranslation';
import { formatAmount } from '@/utils/amounts';
import { getCurrencyMark } from '../getCurrencyMark';
import type { ClaimValues } from './ClaimValues';
import { CurrencyConversionSection } from './CurrencyConversionSection';
import { getConversion, getStoredAmount, type Money } from './currencyConversion';
import { FormIconInput } from './FormIconInput';
import { MissingChoices } from './MissingChoices';
import type { MoneySources } from './useMoney';

type Props = { control: Control<ClaimValues>; money: Money; sources: MoneySources };

/** The amount paid and, in another currency, its conversion to the company's currency. */
export function ClaimAmountField({ control, money, sources: { currencies, rates } }: Props) {
  const { t } = useTranslation();
  const { home, hasForeign, getDecimalPlaces } = money;
  // These three are controllers and not just watched values, because the handlers below write to
  // the fields.
  const { field: converted } = useController({ control, name: 'convertedAmount' });
  const { field: amount } = useController({ control, name: 'amount' });
  const { field: reason } = useController({ control, name: 'adjustmentReason' });
  // Only watched, since the select sheet writes the currency itself.
  const currency = useWatch({ control, name: 'currency' });
  // Without foreign currencies the home currency decides the decimals, whatever the form's
  // currency field holds.
  const decimalPlaces = getDecimalPlaces(hasForeign ? currency : home);
  // Worked out again on each render from the current values. When there is no result, both the
  // conversion section and the notice about the rates are left out.
  const conversion = getConversion(
    { currency, amount: amount.value, convertedAmount: converted.value },
    money,
  );
  // A converted amount and a reason that were typed for another purchase no longer apply.
  const convertAnew = (change: { amount: string } | { currency: string }) => {
    // `change` is spread last because `amount.value` and `currency` still hold the values of the
    // last render. If the amount is "10" and the currency goes from "usd" to "eur", the
    // calculation gets "10" with "eur"; in the other order it would use "usd" again.
    converted.onChange(getStoredAmount({ amount: amount.value, currency, ...change }, money));
    // Goes back to the reason stored with the claim, or to an empty text when there is none.
    reason.onChange(money.claim?.multi_currency?.adjustment_reason ?? '');
  };
  // Writes to the amount directly and not through `convertAnew`, so leaving the field doesn't
  // discard a converted amount or a reason that was typed by hand.
  const handleAmountBlur = () => {
    // With two decimals "12.5" becomes "12.50"; with none, "12.6" is rounded to "13". Empty text,
    // zero and text that isn't a number fail the comparison and stay as they are.
    if (Number(amount.value) > 0) amount.onChange(Number(amount.value).toFixed(decimalPlaces));
  };
  return (
    <>
      <FormIconInput
        control={control}
        name="amount"
        isNumber
        label={t('spend.label.input.amount')}
        placeholder={formatAmount(0, decimalPlaces)}
        {...(!hasForeign && getCurrencyMark(home))}
        trailing={
          hasForeign ? (
            <SearchableSelectSheet
              control={control}
              name="currency"
              onlyDropDown
              query={currencies}
              data={Object.values(currencies.data?.supported ?? {}).map(
                ({ value, name_i18n, label_i18n }) => ({
                  id: value,
                  title: name_i18n,
                  metadata: label_i18n,
                }),
              )}
              placeholder={currency.toUpperCase()}
              sheetLabel={t('spend.label.select')}
              onSelect={({ id }) => convertAnew({ currency: id })}
            />
          ) : null
        }
        onChange={(text) => convertAnew({ amount: text })}
        onBlur={handleAmountBlur}
      />
      <MissingChoices query={currencies} />
      {conversion ? <MissingChoices query={rates} /> : null}
      {conversion ? (
        <CurrencyConversionSection
          control={control}
          conversion={conversion}
          home={home}
          decimalPlaces={getDecimalPlaces(home)}
        />
      ) : null}
    </>
  );
}
