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
  /** Keeps the text without the blanks around it. */
  removeSpaces?: boolean;
  /** Signs that never enter the text, as a global expression. */
  without?: RegExp;
  /** Leaves the message to the caller. */
  telephoneField?: boolean;
  /** Receives the text as it is to be stored; `onChangeText` gets what was typed. */
  onChange?: (text: string) => void;
  /** Of the field as a whole. */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A text with its label and what is wrong with it. */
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
