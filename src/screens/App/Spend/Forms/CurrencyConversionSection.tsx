/*
 * Shows the converted amount as an editable field with the exchange rate, and adds a field for the
 * reason when the conversion reports a difference. The conversion is computed by the parent: the
 * input displays its `amount` but writes to the form's `convertedAmount`, so typed text comes back
 * through the props. In that form value, null stands for the automatic amount. Pressing the
 * currency writes null, and so does leaving the field with an amount that equals the automatic
 * one.
 */
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { TextInputWithCurrency } from '@/components/fields/TextInputWithCurrency/TextInputWithCurrency';
import { Card } from '@/design-system/Card/Card';
import { ERROR_LINE_HEIGHT, FIELD_GAP } from '@/design-system/Field/errorLine';
import { Field } from '@/design-system/Field/Field';
import { IconEnum } from '@/design-system/Icon/IconEnum';
import { Room } from '@/design-system/Room/Room';
import { Typography } from '@/design-system/Typography/Typography';
import { useTranslation } from '@/i18n/useTranslation';
import {
  formatAmount,
  getDecimalPlacesValidationMessage,
  validateAmountString,
} from '@/utils/amounts';
import { keepLeftToRight } from '@/utils/keepLeftToRight';
import type { ClaimValues } from './ClaimValues';
import type { Conversion } from './currencyConversion';
import { FormIconInput } from './FormIconInput';

type Props = {
  control: Control<ClaimValues>;
  conversion: Conversion;
  /** The company's currency. */
  home: string;
  decimalPlaces: number;
};

/** The converted amount of a purchase in another currency, and the reason when it was adjusted. */
export function CurrencyConversionSection({ control, conversion, home, decimalPlaces }: Props) {
  const { t } = useTranslation();
  const { from, rate, isAwaited, difference } = conversion;
  // Taken from the form only for its `onChange`: the first focus on the reason sets the flag, and
  // nothing in this section takes it back.
  const { field: isReasonEntered } = useController({ control, name: 'isReasonEntered' });
  // For the difference, this gets the absolute value, because the choice between the higher and
  // lower label already tells the sign.
  const write = (amount: number) => formatAmount(amount, decimalPlaces);
  return (
    <Card>
      <View style={[styles.fields, difference !== 0 && styles.withReason]}>
        <ConvertedAmount
          control={control}
          conversion={conversion}
          home={home}
          decimalPlaces={decimalPlaces}
        />
        <Room isAwaited={isAwaited}>
          {rate > 0 || isAwaited ? (
            <Typography variant="bodySmall" appearance="secondary">
              {`${t('spend.label.exchange_rate')}: ${isAwaited ? '' : keepLeftToRight(`1 ${from} = ${rate} ${home}`)}`}
            </Typography>
          ) : null}
        </Room>
        {difference === 0 ? null : (
          <>
            <Typography variant="bodySmall" appearance="secondary">
              {t(
                difference > 0
                  ? 'spend.label.higher_rate_exchange'
                  : 'spend.label.lower_rate_exchange',
                { amount: write(Math.abs(difference)), new_currency: home },
              )}
            </Typography>
            <FormIconInput
              control={control}
              name="adjustmentReason"
              isRequired
              multiline
              errorLines={2}
              label={t('spend.label.reason_for_adjustment')}
              placeholder={t('spend.placeholder.reason_for_adjustment')}
              onFocus={() => isReasonEntered.onChange(true)}
            />
          </>
        )}
      </View>
    </Card>
  );
}

function ConvertedAmount({ control, conversion, home, decimalPlaces }: Props) {
  const { t } = useTranslation();
  const { field, fieldState } = useController({ control, name: 'convertedAmount' });
  const { automatic, amount } = conversion;
  // A wrong number is reported while typing. An empty field is not, because it may still be filled
  // in.
  const isWrong = amount !== '' && !validateAmountString(amount, decimalPlaces);
  // The check made while typing goes before the form's own message. An empty amount is never wrong
  // here, so it can only show the message from the form.
  const error = isWrong
    ? getDecimalPlacesValidationMessage(decimalPlaces)
    : fieldState.error?.message;

  // Blur is reported to the form first, even when the value is then left alone. Null is already
  // the automatic amount, and a text that fails the check stays as typed so that it can be
  // corrected.
  const leave = () => {
    field.onBlur();
    if (field.value === null || !validateAmountString(field.value, decimalPlaces)) return;
    const full = Number(field.value).toFixed(decimalPlaces);
    // Texts are compared, so the typed one needs its full decimals first. With two decimal places,
    // "12.5" becomes "12.50": if the automatic amount is "12.50", null is stored and the amount
    // follows the conversion again, otherwise "12.50" is stored as an adjustment.
    field.onChange(full === automatic ? null : full);
  };

  const label = t('label.converted_sar', { currency: home });
  return (
    <Field label={label} errors={error}>
      <TextInputWithCurrency
        aria-label={label}
        value={amount}
        placeholder={formatAmount(0, decimalPlaces)}
        currencyCode={home}
        currencyIconLeading={IconEnum.ArrowRotateRight}
        onCurrencyPress={() => field.onChange(null)}
        error={Boolean(error)}
        onChangeText={field.onChange}
        onBlur={leave}
        style={{ marginVertical: 0 }}
      />
    </Field>
  );
}

const styles = StyleSheet.create({
  fields: { gap: FIELD_GAP },
  // Room for the error below the reason, which takes two lines in English.
  withReason: { paddingBottom: ERROR_LINE_HEIGHT + 8 },
});
