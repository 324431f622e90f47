/*
 * Draws the fields of a purchase: day, amount, category and merchant, all bound to one
 * react-hook-form control. The amount part also deals with money: it fixes the number of decimals,
 * offers a currency picker where foreign currencies are allowed, and shows a conversion section
 * when `getConversion` returns one. The typed amount, the currency and the converted amount depend
 * on each other, so a change of either of the first two empties the third.
 */
import { type Control, useController, useWatch } from 'react-hook-form';
import { getCalendarYearStart } from '@/data/spend/receiptFiles';
import { useCurrencyListData, useSpendCategories } from '@/data/spend/referenceReads';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { useTranslation } from '@/i18n/useTranslation';
import { formatAmount, SAR_CURRENCY_CODE } from '@/utils/amounts';
import { DateViewField } from '../../DateView/DateViewField';
import { SearchableSelectSheet } from '../../SearchableSelectSheet/SearchableSelectSheet';
import { type ClaimValues, PURCHASE_DAY } from './ClaimValues';
import { CurrencyConversionSection } from './CurrencyConversionSection';
import { getConversion, type Money } from './currencyConversion';
import { FormIconInput } from './FormIconInput';
import { getCategoryItems } from './getCategoryItems';

type Props = {
  control: Control<ClaimValues>;
  money: Money;
};

/** When, where, for what and how much was paid. */
export function PurchaseFields({ control, money }: Props) {
  const { t } = useTranslation();
  const categories = useSpendCategories();
  return (
    <>
      <DateViewField
        control={control}
        name="purchaseDay"
        label={t('spend.label.date_of_purchase')}
        placeHolder={t('spend.label.purchase_date')}
        formattedDate={PURCHASE_DAY}
        minimumDate={getCalendarYearStart()}
        maximumDate={new Date()}
      />
      <AmountField control={control} money={money} />
      <SearchableSelectSheet
        control={control}
        name="categoryId"
        data={getCategoryItems(categories.data, money.claim)}
        label={t('spend.label.category')}
        placeholder={t('spend.placeholder.select_category')}
        sectionLabel={t('spend.placeholder.select_category')}
      />
      <FormIconInput control={control} name="merchant" label={t('spend.label.merchant')} />
    </>
  );
}

/**
 * Reads the amount, the currency and the converted amount straight from the form, since they
 * decide what is drawn around the input as well as what stands in it. The input and the picker are
 * bound to the same names, so both sides see one value.
 */
function AmountField({ control, money }: Props) {
  const { t } = useTranslation();
  const { home, hasForeign, getDecimalPlaces } = money;
  const { field: converted } = useController({ control, name: 'convertedAmount' });
  const { field: amount } = useController({ control, name: 'amount' });
  const currency = useWatch({ control, name: 'currency' });
  // Called whether or not foreign currencies are allowed, as hooks must run in the same order on
  // each render. Its list feeds only the currency picker, which isn't drawn without `hasForeign`.
  const currencies = useCurrencyListData(hasForeign);
  // Without foreign currencies the form's `currency` is ignored and the home currency sets the
  // decimals. This count serves the typed amount; the converted one is in home currency and gets
  // its own count further down.
  const decimalPlaces = getDecimalPlaces(hasForeign ? currency : home);
  // Worked out on each render from the current field values, so the conversion section comes and
  // goes while the user types or picks a currency.
  const conversion = getConversion(
    { currency, amount: amount.value, convertedAmount: converted.value },
    money,
  );
  // What was typed for another amount says nothing about this one.
  const convertAnew = () => converted.onChange('');
  // Pads or rounds the amount when the input loses focus, not during typing, where it would change
  // the digits under the cursor. With 2 places, "12.5" becomes "12.50".
  const complete = () => {
    // Empty text counts as 0 and other unreadable text as NaN; neither is above 0, so both stay as
    // typed. Writing through `amount.onChange` goes around `convertAnew`, so leaving the field
    // doesn't wipe a converted amount that was already entered.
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
        {...(!hasForeign &&
          (home === SAR_CURRENCY_CODE
            ? { iconLeading: IconEnum.SaudiRiyalSignCustom }
            : { leadingText: home }))}
        trailing={
          hasForeign ? (
            <SearchableSelectSheet
              control={control}
              name="currency"
              onlyDropDown
              data={Object.values(currencies.data?.supported ?? {}).map(
                ({ value, name_i18n, label_i18n }) => ({
                  id: value,
                  title: name_i18n,
                  metadata: label_i18n,
                }),
              )}
              placeholder={currency.toUpperCase()}
              sheetLabel={t('spend.label.select')}
              onSelect={convertAnew}
            />
          ) : null
        }
        onChange={convertAnew}
        onBlur={complete}
      />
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
