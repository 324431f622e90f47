/*
 * Renders a text field in a styled box with an optional clear button. It works with or without
 * `value`: typing and clearing both go through `changeText`, which keeps the text itself only if
 * the caller doesn't. Variant, appearance, focus and the inactive states are combined into names,
 * which select entries from the themed styles. Inside a `Field`, the label's ID names the input.
 */
import { type ComponentRef, type Ref, use, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FieldLabelContext } from '../Field/FieldLabelContext';
import { useTypographyAppearanceStyles } from '../Typography/useTypographyAppearanceStyles';
import { useTypographyVariantStyles } from '../Typography/useTypographyVariantStyles';
import { ClearButton } from './ClearButton';
import {
  getInputColorKey,
  getInputInactiveState,
  getInputTextColor,
  type InputAppearance,
  type InputVariant,
} from './inputColors';
import { inputTextStyles } from './inputTextStyles';
import { useInputThemedStyles } from './useInputThemedStyles';

export type InputProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  variant?: InputVariant;
  appearance?: InputAppearance;
  size?: 'm' | 's';
  disabled?: boolean;
  allowClear?: boolean;
  onClear?: () => void;
  /**
   * Styles the box, while `inputStyle` styles the text field in it.
   */
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

export function Input({
  variant = 'outlined',
  appearance = 'default',
  size = 'm',
  disabled = false,
  readOnly = false,
  allowClear = true,
  onClear,
  value,
  defaultValue = '',
  onChangeText,
  onFocus,
  onBlur,
  style,
  inputStyle,
  ref,
  ...others
}: InputProps) {
  const { themedStyles, tokens } = useInputThemedStyles();
  const typography = useTypographyVariantStyles().themedStyles;
  const { tertiary } = useTypographyAppearanceStyles().themedStyles;
  // Undefined outside a `Field`. It is also left out when the caller gives an
  // `accessibilityLabel`, since `aria-labelledby` would win over it.
  const labelId = use(FieldLabelContext)?.id;
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  // The component needs its own ref to return the focus, so the caller's ref is given the same
  // element. The empty list is enough because the `TextInput` stays mounted as long as this
  // component.
  useImperativeHandle(ref, () => field.current as ComponentRef<typeof TextInput>, []);
  const [isFocused, setIsFocused] = useState(false);
  const [heldText, setHeldText] = useState(defaultValue);

  const inactiveState = getInputInactiveState(disabled, readOnly);
  // `isFocused` may still be true when the field becomes disabled, so the inactive state is
  // checked as well.
  const focusState = isFocused && !inactiveState ? 'focused' : 'default';
  // An inactive field drops its appearance: a focused `outlined` field with `danger` uses
  // `bg-outlinedDanger-focused`, but once disabled `bg-outlined-disabled`.
  const colorKey = inactiveState ? variant : getInputColorKey(variant, appearance);
  const boxState = inactiveState ?? focusState;
  const text = value ?? heldText;
  const textColor = getInputTextColor(tokens, variant, appearance, disabled, readOnly);

  const changeText = (next: string) => {
    // With a `value`, the caller owns the text and has to pass the new one back. An empty string
    // is a value too.
    if (value === undefined) setHeldText(next);
    onChangeText?.(next);
  };

  // Props before `others` are defaults that the caller can replace; those after it, such as
  // `value` and `editable`, are fixed. The selection colour appends an alpha of 33 (hex, 20%) to
  // the text colour, which therefore has to be a six-digit hex colour.
  return (
    <View
      style={[
        themedStyles[`box-${size}-${variant}`],
        themedStyles[`bg-${colorKey}-${boxState}`],
        themedStyles[`border-${colorKey}-${boxState}`],
        variant === 'outlined' && focusState === 'focused' && themedStyles[`shadow-${appearance}`],
        style,
      ]}
    >
      <TextInput
        cursorColor={textColor}
        selectionColor={`${textColor}33`}
        aria-labelledby={others.accessibilityLabel ? undefined : labelId}
        aria-disabled={disabled || undefined}
        {...(appearance === 'danger' && { 'aria-invalid': true })}
        // react-native-web only supports this older property.
        blurOnSubmit={others.submitBehavior === 'submit' ? false : undefined}
        {...others}
        ref={field}
        value={text}
        editable={!inactiveState}
        placeholderTextColor={tertiary.color}
        allowFontScaling={false}
        onChangeText={changeText}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[
          typography[size === 'm' ? 'bodyMedium' : 'bodySmall'],
          // The value of a disabled field must still be readable; the colour for disabled text is
          // too faint.
          themedStyles[`text-${colorKey}-${inactiveState ? 'readOnly' : 'default'}`],
          inputTextStyles.field,
          others.multiline && inputTextStyles.lines,
          inputStyle,
        ]}
      />
      {allowClear && !inactiveState && text ? (
        <ClearButton
          iconStyle={[
            themedStyles[`clear-${size}`],
            themedStyles[`clear-${variant}-${focusState}`],
          ]}
          onPress={(wasFocused) => {
            // The caller hears of the empty text through `onChangeText` first, and then of the
            // clearing through `onClear`.
            changeText('');
            onClear?.();
            // Returns the focus to the field when the button was pressed with the keyboard. After a
            // touch, the button had no focus.
            if (wasFocused) field.current?.focus();
          }}
        />
      ) : null}
    </View>
  );
}
