import { type ComponentRef, type Ref, useState } from 'react';
import {
  type KeyboardTypeOptions,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { lazyView } from '@/core/loading/lazyView';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { useTypographyAppearanceStyles } from '@/design-system/Typography/useTypographyAppearanceStyles';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { normalize } from '@/design-system/text/normalize';
import { textAlign } from '@/platform/direction/textAlign';
import type { SelectSheetItem } from '../SearchableSelectSheet/SelectSheetItem';
import { maskDate } from './hijriDate';
import { PasswordEye } from './PasswordEye';

export type CustomTextInputProps = Omit<TextInputProps, 'placeholder' | 'style'> & {
  placeHolder?: string;
  /** Style of the box around the input. */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<TextStyle>;
  /** A drawing, as `IconCreator` takes it. */
  IconLeft?: string;
  keyboardTypeInput?: KeyboardTypeOptions;
  /** The text starts hidden, and an eye shows it. */
  showHidePassword?: boolean;
  hasError?: boolean;
  /** Takes a day, a month and a year only. */
  isHijriDate?: boolean;
  /** A drop-down at the end of the box, for another value of the form. */
  isContainMenu?: boolean;
  menuName?: string;
  menuData?: readonly SelectSheetItem[];
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

// Loaded lazily: few inputs have a menu, and it imports the sheets.
const Menu = lazyView(() => import('./InputMenu'));

/** The text box of form fields. */
export function CustomTextInput({
  placeHolder = '',
  containerStyle,
  style,
  IconLeft,
  editable = true,
  keyboardTypeInput = 'default',
  showHidePassword = false,
  multiline = false,
  hasError = false,
  isHijriDate = false,
  isContainMenu = false,
  menuName,
  menuData,
  ref,
  onFocus,
  onBlur,
  onChangeText,
  ...others
}: CustomTextInputProps) {
  const { theme } = useAppContext();
  // The same size and colour as in the fields whose value is picked.
  const { fontSize } = useTypographyVariantStyles().themedStyles.bodyMedium;
  const { tertiary } = useTypographyAppearanceStyles().themedStyles;
  const [isHidden, setIsHidden] = useState(showHidePassword);
  const [isFocused, setIsFocused] = useState(false);
  const borderColor = getBorderColor();

  function getBorderColor() {
    if (hasError) return appColors.Error500;
    return isFocused ? theme.PRIMARY300 : appColors.GRAY;
  }

  return (
    <View
      style={[
        styles.box,
        containerStyle,
        !editable && { backgroundColor: appColors.GRAY50 },
        multiline ? styles.high : styles.line,
        { borderColor },
      ]}
    >
      {IconLeft ? <IconCreator Icon={IconLeft} size={20} style={styles.icon} /> : null}
      <TextInput
        allowFontScaling={false}
        secureTextEntry={isHidden}
        editable={editable}
        placeholder={placeHolder}
        placeholderTextColor={tertiary.color}
        {...(hasError && { 'aria-invalid': true })}
        {...others}
        ref={ref}
        multiline={multiline}
        keyboardType={isHijriDate ? 'number-pad' : keyboardTypeInput}
        onChangeText={(text) => onChangeText?.(isHijriDate ? maskDate(text) : text)}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[
          TextStyles(theme).textRegular16Blackish,
          { fontSize },
          styles.input,
          multiline && styles.lines,
          style,
        ]}
      />
      {showHidePassword ? (
        <PasswordEye isHidden={isHidden} onPress={() => setIsHidden(!isHidden)} />
      ) : null}
      {isContainMenu && menuName ? <Menu name={menuName} data={menuData} /> : null}
      {editable ? null : (
        <IconCreator Icon={drawings.lock} size={15} color={appColors.GRAY400} style={styles.lock} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: appColors.WHITE,
  },
  line: { height: normalize(45), maxHeight: normalize(50) },
  high: { minHeight: normalize(80), maxHeight: normalize(200) },
  icon: { marginStart: 12, marginEnd: -4 },
  lock: { marginEnd: 12 },
  input: {
    flex: 1,
    // By default, a browser's input is at least twenty characters wide.
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    textAlign: textAlign.start,
    // The box shows the focus; a browser would draw a second ring inside it.
    outlineStyle: 'solid',
    outlineWidth: 0,
    // Phones do this with a long placeholder by default.
    textOverflow: 'ellipsis',
  } as TextStyle,
  // Lets the input grow with its text in browsers, too; phones do so by default.
  lines: { paddingVertical: 10, textAlignVertical: 'top', fieldSizing: 'content' } as TextStyle,
});
