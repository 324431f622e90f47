import { useEffect, useEffectEvent, useId } from 'react';
import type { FieldValues } from 'react-hook-form';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomTextInput, type CustomTextInputProps } from '../CustomTextInput/CustomTextInput';
import { FieldLabel } from '../FieldLabel/FieldLabel';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { type FormFieldProps, useFormField } from '../useFormField';
import { getStoredText } from './getStoredText';

type Props<Values extends FieldValues> = FormFieldProps<Values> &
  Omit<
    CustomTextInputProps,
    'value' | 'onChangeText' | 'hasError' | 'IconLeft' | 'onBlur' | 'ref' | 'style'
  > & {
    label?: string;
    isRequired?: boolean;
    labelStyle?: StyleProp<TextStyle>;
    iconLeft?: string;
    /** Keeps the text without the blanks around it. */
    removeSpaces?: boolean;
    /** Signs that never enter the text, as a global expression. */
    without?: RegExp;
    /** Leaves the message to the caller, who hears it through `telepohneVal`. */
    telephoneField?: boolean;
    telepohneVal?: (error: string | undefined) => void;
    onBlur?: () => void;
    /** Of the field as a whole. */
    style?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
  };

/** A text of a form, with its label and what is wrong with it. */
export function InputField<Values extends FieldValues>({
  name,
  control,
  label,
  isRequired,
  labelStyle,
  iconLeft,
  secureTextEntry = false,
  showHidePassword = false,
  removeSpaces,
  without,
  isHijriDate,
  telephoneField = false,
  telepohneVal,
  onBlur,
  style,
  textStyle,
  ...others
}: Props<Values>) {
  const field = useFormField({ name, control });
  const labelId = useId();
  const value = field.value === undefined || field.value === null ? '' : String(field.value);

  const report = useEffectEvent((error: string | undefined) => telepohneVal?.(error));
  useEffect(() => {
    if (telephoneField) report(field.error);
  }, [telephoneField, field.error]);

  return (
    <View style={style}>
      <FieldLabel nativeID={labelId} label={label} isRequired={isRequired} style={labelStyle} />
      <CustomTextInput
        aria-labelledby={label ? labelId : undefined}
        {...others}
        {...(secureTextEntry && { secureTextEntry })}
        ref={field.ref}
        IconLeft={iconLeft}
        showHidePassword={showHidePassword && !secureTextEntry}
        isHijriDate={isHijriDate}
        hasError={Boolean(field.error)}
        value={value}
        onChangeText={(text) =>
          field.setValue(getStoredText(text, value, { removeSpaces, without, isHijriDate }))
        }
        onBlur={() => {
          field.onBlur();
          onBlur?.();
        }}
        style={textStyle}
      />
      {telephoneField ? null : <FieldMessage error={field.error} />}
    </View>
  );
}
