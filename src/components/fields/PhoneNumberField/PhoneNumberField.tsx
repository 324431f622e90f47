/*
 * Shows a number input and a calling-code picker side by side, each bound to its own field of the
 * same form. The component subscribes to both fields as well, since it shows their errors in one
 * shared message below the row and checks the number again when the code changes. Locking stops
 * both parts, while `editable` reaches only the number.
 */
import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { DropDownModalField } from '../DropDownModal/DropDownModalField';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { InputField } from '../InputField/InputField';
import { useLookupOptions } from '../LookupField/useLookupOptions';
import { useFormField } from '../useFormField';

type Props<Values extends FieldValues> = {
  control?: Control<Values>;
  phoneFieldName: FieldPath<Values>;
  countryCodeFieldName: FieldPath<Values>;
  label?: string;
  placeholder?: string;
  isRequired?: boolean;
  /** Whether the number can be typed; the calling code can be picked either way. */
  editable?: boolean;
  /** Neither the number nor the calling code can be changed. */
  isLocked?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A phone number and the calling code of its country. */
export function PhoneNumberField<Values extends FieldValues>({
  control,
  phoneFieldName,
  countryCodeFieldName,
  label,
  placeholder,
  isRequired = false,
  editable = true,
  isLocked = false,
  containerStyle,
}: Props<Values>) {
  const { t, locale } = useTranslation();
  // Bound here in addition to the `InputField` of the same name, to read the error and to set the
  // value again from the picker. That happens only while an error is showing, so picking a code
  // first doesn't report a number the user hasn't finished.
  const number = useFormField({ name: phoneFieldName, control });
  // Read only for its error, which shows when the number has none: one message at a time, the
  // number's first.
  const code = useFormField({ name: countryCodeFieldName, control });
  // Spread before the picker's other props, so a prop written out there wins over one of the same
  // name from the hook.
  const countries = useLookupOptions('countries');
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <InputField
          control={control}
          name={phoneFieldName}
          telephoneField
          label={label ?? t('label.phone_number')}
          isRequired={isRequired}
          placeHolder={placeholder ?? t('placeholder.phone_number')}
          inputMode="numeric"
          editable={editable && !isLocked}
          style={styles.number}
        />
        <DropDownModalField
          {...countries}
          control={control}
          name={countryCodeFieldName}
          itemValue="phone_code"
          itemLabel="phone_code"
          itemOptionLabel={locale === 'ar' ? 'name_ar' : 'name_en'}
          placeholder={t('label.select')}
          enableSearchFilter
          disabled={isLocked}
          isQuiet
          // Validates the number again, because its length depends on the code.
          onChange={() => number.error && number.setValue(number.value)}
          containerStyle={styles.code}
        />
      </View>
      <FieldMessage error={number.error ?? code.error} />
    </View>
  );
}

/**
 * The input has a label above it and the picker is given none, so `flex-end` lines up their lower
 * edges. In a row 308 wide, 300 remain after the gap; a quarter would be 75, so the minimum gives
 * the code 92 and the number 208.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  number: { flex: 3 },
  code: { flex: 1, minWidth: 92 },
});
