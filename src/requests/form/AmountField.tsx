/*
 * Renders a labelled amount input with its currency and an error message below it. The text
 * belongs to the caller: each edit goes out through `onChange` and has to come back as `value`.
 * The rules for decimals come from `amountRules`, which both checks the text and completes it when
 * the field loses focus.
 */
import { type ComponentRef, useId, useRef } from 'react';
import { View } from 'react-native';
import { FieldLabel } from '@/components/fields/FieldLabel/FieldLabel';
import { FieldMessage } from '@/components/fields/FieldMessage/FieldMessage';
import { useEmptyMark } from '@/components/fields/FormScroll/useEmptyMark';
import { TextInputWithCurrency } from '@/components/fields/TextInputWithCurrency/TextInputWithCurrency';
import type { IconProps } from '@/design-system/Icon/Icon';
import { useTranslation } from '@/i18n/useTranslation';
import { formatAmount, getDecimalPlacesValidationMessage } from '@/utils/amounts';
import { type Currency, completeAmount, isWrongAmount } from './amountRules';

type Props = {
  icon: IconProps['icon'];
  value: string;
  /**
   * Called while typing and, unless `isKeptAsTyped` is set, once more on blur with the completed
   * text, so it must tolerate a call without a keystroke.
   */
  onChange: (text: string) => void;
  currency: Currency;
  /** What an empty field shows. */
  example?: number;
  /** By default, the decimals of the currency are added on blur. */
  isKeptAsTyped?: boolean;
};

export function AmountField({
  icon,
  value,
  onChange,
  currency,
  example = 0,
  isKeptAsTyped = false,
}: Props) {
  const { t } = useTranslation();
  const labelId = useId();
  const place = useRef<ComponentRef<typeof View>>(null);
  // Emptiness is judged by the text, not by the number: "0" counts as filled in.
  useEmptyMark(place, !value);
  const { code, decimalPlaces } = currency;
  // Derived on each render, so the red state and the message appear and vanish together while the
  // user types.
  const isWrong = isWrongAmount(value, currency);
  return (
    <View ref={place}>
      <FieldLabel nativeID={labelId} label={t('label.input.amount')} />
      <TextInputWithCurrency
        aria-labelledby={labelId}
        iconLeading={icon}
        iconSize={5}
        currencyCode={code}
        placeholder={formatAmount(example, decimalPlaces)}
        error={isWrong}
        value={value}
        onChangeText={onChange}
        onBlur={() => !isKeptAsTyped && onChange(completeAmount(value, decimalPlaces))}
        style={{ marginVertical: 0 }}
      />
      <FieldMessage
        error={isWrong ? getDecimalPlacesValidationMessage(decimalPlaces) : undefined}
      />
    </View>
  );
}
