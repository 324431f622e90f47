/*
 * Joins a decimal text input and a currency label in one bordered box. Typed text goes through
 * `readAmount` before the parent gets it, and the parent's `value` comes back with the other input
 * props. The currency shows as a code or as a symbol, for which the currency list is fetched, and
 * becomes a button only if the parent handles its press.
 */
import type { StyleProp, TextInputProps, ViewStyle } from 'react-native';
import { Pressable, StyleSheet, TextInput, type TextStyle, View } from 'react-native';
import { getCurrencySymbol } from '@/data/finance/currencies';
import { useCurrencyListQuery } from '@/data/finance/currencyQueries';
import { Icon, type IconProps } from '@/design-system/Icon/Icon';
import { appColors } from '@/design-system/palette/appColors';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useBaseThemedStyles } from '@/design-system/styles/useBaseThemedStyles';
import { Typography } from '@/design-system/Typography/Typography';
import { useTypographyAppearanceStyles } from '@/design-system/Typography/useTypographyAppearanceStyles';
import { useTypographyVariantStyles } from '@/design-system/Typography/useTypographyVariantStyles';
import { textAlign } from '@/platform/direction/textAlign';
import { readAmount } from '@/utils/digits';

/**
 * `style` is left out of the input's props because here it styles the whole box; the text itself
 * takes `inputStyle`. The other input props are passed on, and can replace defaults such as
 * `inputMode` or the placeholder color.
 */
type Props = Omit<TextInputProps, 'style'> & {
  /**
   * Null, undefined and an empty string all lead to dashes in place of a currency.
   */
  currencyCode?: string | null;
  /** Shows the code of the currency instead of its symbol. */
  disableSymbolDisplay?: boolean;
  /**
   * Colors the border and marks the input as invalid for screen readers. That attribute is left
   * out, not set to false, when there is no error.
   */
  error?: boolean;
  /** Members of `IconEnum`. */
  iconLeading?: string;
  iconSize?: IconProps['size'];
  currencyIconLeading?: string;
  currencyIconTrailing?: string;
  /**
   * Without it the currency is disabled and has no button role, so it is plain text to a screen
   * reader.
   */
  onCurrencyPress?: () => void;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  currencyContainerStyle?: StyleProp<ViewStyle>;
};

/** The input for an amount, with its currency at the end. */
export function TextInputWithCurrency({
  currencyCode,
  disableSymbolDisplay = false,
  error = false,
  iconLeading,
  iconSize = 6,
  currencyIconLeading,
  currencyIconTrailing,
  onCurrencyPress,
  style,
  inputStyle,
  currencyContainerStyle,
  onChangeText,
  ...input
}: Props) {
  // Codes need no list, so the query is disabled when they are shown.
  const { data } = useCurrencyListQuery({ enabled: !disableSymbolDisplay });
  const text = useTypographyVariantStyles().themedStyles.bodyMedium;
  const { primary, tertiary } = useTypographyAppearanceStyles().themedStyles;
  // Only the background depends on the theme and is made here; the fixed measures are in `styles`
  // below.
  const { themedStyles } = useBaseThemedStyles('TextInputWithCurrency_', ({ colors }) =>
    StyleSheet.create({ box: { backgroundColor: colors.sys.bg.primary } }),
  );
  // With `||`, empty results fall back as well as missing ones. As a code, "usd" gives "USD" and
  // null gives "---"; as a symbol, an empty result gives "-". `data` is undefined until the list
  // has loaded.
  const currency = disableSymbolDisplay
    ? currencyCode?.toUpperCase() || '---'
    : getCurrencySymbol(currencyCode, undefined, data) || '-';
  // `onChangeText` and `style` follow the spread props, so neither can be replaced through them:
  // the parent gets the result of `readAmount`, never the raw text.
  return (
    <View
      style={[
        layoutSharedStyles.rowCenter,
        styles.box,
        themedStyles.box,
        error && styles.error,
        style,
      ]}
    >
      {iconLeading ? <Icon icon={iconLeading} size={iconSize} appearance="tertiary" /> : null}
      <TextInput
        allowFontScaling={false}
        inputMode="decimal"
        placeholderTextColor={tertiary.color}
        {...(error && { 'aria-invalid': true })}
        {...input}
        onChangeText={(typed) => onChangeText?.(readAmount(typed))}
        style={[text, primary, styles.input, inputStyle]}
      />
      <Pressable
        disabled={!onCurrencyPress}
        role={onCurrencyPress ? 'button' : undefined}
        onPress={onCurrencyPress}
        style={({ pressed }) => [
          layoutSharedStyles.rowCenter,
          styles.currency,
          pressed && styles.pressed,
          currencyContainerStyle,
        ]}
      >
        {currencyIconLeading ? (
          <Icon icon={currencyIconLeading} size={4} appearance="tertiary" />
        ) : null}
        <Typography appearance="tertiary">{currency}</Typography>
        {currencyIconTrailing ? (
          <Icon icon={currencyIconTrailing} size={4} appearance="tertiary" />
        ) : null}
      </Pressable>
    </View>
  );
}

/**
 * `minWidth: 0` lets the input shrink below its content's width on the web, where `outlineWidth:
 * 0` also hides the browser's focus ring. The currency stretches over the box's height and at
 * least a quarter of its width, so a short symbol is still easy to press.
 */
const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginVertical: 8,
    paddingStart: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: appColors.GrayModern300,
  },
  error: { borderColor: appColors.RED_DEFAULT },
  input: { flex: 1, minWidth: 0, minHeight: 40, textAlign: textAlign.start, outlineWidth: 0 },
  currency: {
    alignSelf: 'stretch',
    justifyContent: 'flex-end',
    gap: 8,
    minWidth: '25%',
    paddingEnd: 12,
  },
  pressed: { opacity: 0.5 },
});
