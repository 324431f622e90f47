/*
 * Draws the inputs for one expense and turns each edit into a partial change, which the caller
 * merges into its own draft. Nothing is stored or validated here, so the same fields serve both
 * the form and the sheet.
 */
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { drawings } from '@/design-system/images/drawings';
import { useTranslation } from '@/i18n/useTranslation';
import { AmountField } from '../../form/AmountField';
import type { Currency } from '../../form/amountRules';
import { DayField } from '../../form/DayField';
import { TextField } from '../../form/TextField';
import type { ClaimValue } from './claimItems';
import { ItemFiles } from './ItemFiles';

export type ItemFieldsProps = {
  item: ClaimValue;
  /**
   * Gets only the fields that changed. The caller must merge them, or the rest of the expense is
   * lost.
   */
  change: (changes: Partial<ClaimValue>) => void;
  currency: Currency;
};

/** What was paid for, when, and how much. */
export function ItemFields({ item, change, currency }: ItemFieldsProps) {
  const { t } = useTranslation();
  // Picking a day sets `date` too, since `isComplete` checks `date` and `day` is never sent. An
  // untouched date keeps the service's own format. A stored amount may be a number, hence the
  // conversion to a string.
  return (
    <>
      <TextField
        label={t('itemName')}
        placeHolder={t('itemName')}
        IconLeft={drawings.title}
        value={item.name}
        onChangeText={(name) => change({ name })}
      />
      <DayField label="date" day={item.day} onChange={(day) => change({ day, date: day })} />
      <AmountField
        icon={IconEnum.MoneyBill}
        value={String(item.amount)}
        onChange={(amount) => change({ amount })}
        currency={currency}
        example={5000}
        isKeptAsTyped
      />
      <TextField
        label={t('description')}
        placeHolder={t('enterDescription')}
        multiline
        value={item.description}
        onChangeText={(description) => change({ description })}
      />
      <ItemFiles item={item} change={change} />
    </>
  );
}
