import { useId } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomTextInput, type CustomTextInputProps } from '../CustomTextInput/CustomTextInput';
import { FieldLabel } from '../FieldLabel/FieldLabel';
import { FieldMessage } from '../FieldMessage/FieldMessage';
import { getStoredText } from './getStoredText';

export type InputFieldPlainProps = Omit<
  CustomTextInputProps,
  'hasError' | 'IconLeft' | 'onChange' | 'style'
> & {
  label?: string;
  isRequired?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  error?: string;
  iconLeft?: string;
  /** Removes spaces at the start and the end. */
  removeSpaces?: boolean;
  /** Characters that are removed from the text; needs the flag `g`. */
  without?: RegExp;
  /** Doesn't show the error message, which the caller does. */
  telephoneField?: boolean;
  /** Receives the text as it is to be stored; `onChangeText` gets what was typed. */
  onChange?: (text: string) => void;
  /** Style of the whole field, including label and message. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A text input with label and error message. */
export function InputFieldPlain({
  value = '',
  label,
  isRequired,
  labelStyle,
  error,
  iconLeft,
  secureTextEntry = false,
  showHidePassword = false,
  removeSpaces,
  without,
  isHijriDate,
  telephoneField = false,
  onChange,
  onChangeText,
  style,
  textStyle,
  ...others
}: InputFieldPlainProps) {
  const labelId = useId();
  return (
    <View style={style}>
      <FieldLabel nativeID={labelId} label={label} isRequired={isRequired} style={labelStyle} />
      <CustomTextInput
        aria-labelledby={label ? labelId : undefined}
        aria-required={isRequired}
        {...others}
        {...(secureTextEntry && { secureTextEntry })}
        IconLeft={iconLeft}
        showHidePassword={showHidePassword && !secureTextEntry}
        isHijriDate={isHijriDate}
        hasError={Boolean(error)}
        value={value}
        onChangeText={(text) => {
          onChangeText?.(text);
          onChange?.(getStoredText(text, value, { removeSpaces, without, isHijriDate }));
        }}
        style={textStyle}
      />
      {telephoneField ? null : <FieldMessage error={error} />}
    </View>
  );
}
