/*
 * Lays out the part of a claim form that describes the purchase, with each field bound by its name
 * to one shared form control. The parent owns the form state; the currency facts and their sources
 * are passed through to the amount field. The categories are read once, and that one query feeds
 * both the selection sheet and the notice below it, which appears when loading has failed and
 * there is no data. The day is kept in the form as text and becomes a date only for the picker.
 */
import dayjs from 'dayjs';
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { DateView } from '@/components/fields/DateView/DateView';
import { SearchableSelectSheet } from '@/components/fields/SearchableSelectSheet/SearchableSelectSheet';
import { useFormField } from '@/components/fields/useFormField';
import { useTodayDate } from '@/core/clock/todayDateClock';
import { getCalendarYearStart } from '@/data/spend/receiptFiles';
import { useSpendCategories } from '@/data/spend/referenceReads';
import { getDayText } from '@/data/spend/spendTexts';
import { FieldError } from '@/design-system/Field/FieldError';
import { useInputThemedStyles } from '@/design-system/Input/useInputThemedStyles';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { formatInEnglish } from '@/utils/dateFormats';
import { ClaimAmountField } from './ClaimAmountField';
import type { ClaimValues } from './ClaimValues';
import type { Money } from './currencyConversion';
import { FormIconInput } from './FormIconInput';
import { getCategoryItems } from './getCategoryItems';
import { MissingChoices } from './MissingChoices';
import type { MoneySources } from './useMoney';

type Props = {
  control: Control<ClaimValues>;
  money: Money;
  sources: MoneySources;
};

/** The fields for the date, amount, category and merchant of a purchase. */
export function PurchaseFields({ control, money, sources }: Props) {
  const { t } = useTranslation();
  const categories = useSpendCategories();
  return (
    <>
      <PurchaseDayField control={control} />
      <ClaimAmountField control={control} money={money} sources={sources} />
      <SearchableSelectSheet
        control={control}
        name="categoryId"
        data={getCategoryItems(categories.data, money.claim)}
        query={categories}
        label={t('spend.label.category')}
        placeholder={t('spend.placeholder.select_category')}
        sectionLabel={t('spend.placeholder.select_category')}
      />
      <MissingChoices query={categories} />
      <FormIconInput control={control} name="merchant" label={t('spend.label.merchant')} />
    </>
  );
}

/**
 * The form holds the day as YYYY-MM-DD text, so a picked 7 March 2026 is stored as 2026-03-07.
 * That text is parsed again on each render to position the picker.
 */
function PurchaseDayField({ control }: Pick<Props, 'control'>) {
  const { t } = useTranslation();
  const { value, setValue, ref, error } = useFormField({ control, name: 'purchaseDay' });
  const { themedStyles } = useInputThemedStyles();
  // The latest day the picker is given. It comes from the clock hook instead of being computed
  // once for the module, which would go stale while the app stays open overnight.
  const today = useTodayDate().toDate();
  // An empty day is falsy, and the props below rely on that: nothing is formatted and the picker
  // gets no date.
  const day = String(value);
  return (
    <View style={layoutSharedStyles.gap8}>
      <DateView
        ref={ref}
        label={t('spend.label.date_of_purchase')}
        placeHolder={t('spend.label.purchase_date')}
        selectedDate={day && getDayText(day)}
        pickerDate={day ? dayjs(day).toDate() : undefined}
        minimumDate={getCalendarYearStart()}
        maximumDate={today}
        error={Boolean(error)}
        // The same border as the other fields of this form.
        inputStyle={[styles.frame, !error && themedStyles['border-outlined-default']]}
        onConfirmDate={(date) => setValue(formatInEnglish(date, 'YYYY-MM-DD'))}
      />
      <FieldError errors={error} />
    </View>
  );
}

// The kit's fields are as high as this on every phone; picked ones grow with its width.
const styles = StyleSheet.create({ frame: { height: 42 } });
