/*
 * Renders a value as text with default colour, size and alignment, and derives a line height from
 * the font size when the style has none.
 */
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { textAlign } from '@/platform/direction/textAlign';
import { appColors } from '../palette/appColors';
import { isArabicLanguage } from './fontFamilies';
import { getClampRoom } from './getClampRoom';

/**
 * `text` can be a number or another value: `null` and `undefined` show nothing, while 0 is shown
 * as "0".
 */
type Props = Omit<TextProps, 'children'> & {
  text?: unknown;
  style?: StyleProp<TextStyle>;
};

const BASE: TextStyle = { color: appColors.DARK_GRAY, fontSize: 14, textAlign: textAlign.start };

/** Roughly the line height of `Typography`, for styles that have none. */
const getLineHeight = (fontSize: number) => Math.round(fontSize * (isArabicLanguage() ? 1.7 : 1.4));

/** A text with a style of `TextStyles`. */
export function CustomText({ text, style, ...others }: Props) {
  const flat = StyleSheet.flatten(style) ?? {};
  // Size 14 gives 20 in English and 24 in Arabic. It comes first in the style array, so a
  // `lineHeight` in `style` overrides it.
  const lineHeight = getLineHeight(flat.fontSize ?? 14);
  return (
    <Text
      allowFontScaling={false}
      maxFontSizeMultiplier={1.2}
      style={[{ lineHeight }, getClampRoom(flat, others.numberOfLines), BASE, style]}
      {...others}
    >
      {text === null || text === undefined ? '' : String(text)}
    </Text>
  );
}
