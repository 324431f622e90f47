/*
 * Draws an icon as one or two characters of an icon font. The `icon` string holds the font key
 * first, then the glyph, then an optional second glyph for a lighter layer. Size and colour come
 * from themed styles unless the caller turns them off with `null`.
 */
import { Text, type TextProps, View } from 'react-native';
import { direction } from '@/platform/direction';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import type { Appearance } from '../Typography/getSysTextColorStyles';
import { FontStyleKeyEnum, getDuotoneLayerStyles, getIconFontFamilyStyles } from './iconFonts';
import { type IconSize, useIconThemedStyles } from './useIconThemedStyles';

export type IconProps = Omit<TextProps, 'children'> & {
  /** A member of `IconEnum`. */
  icon: string;
  /** With `null`, the colour comes from `style`. */
  appearance?: Appearance | null;
  /** With `null`, the size comes from `style` or from the text around the icon. */
  size?: IconSize | 0 | null;
  flipForRTL?: boolean;
};

const fontStyles = getIconFontFamilyStyles();
const layerStyles = getDuotoneLayerStyles();

export function Icon({
  icon,
  appearance = 'primary',
  size = 6,
  flipForRTL = false,
  style,
  ...others
}: IconProps) {
  const { themedStyles } = useIconThemedStyles();
  // Splits the string by character: `'sX'` gives the key `s` and the glyph X, `'dXY'` also gives Y
  // as the second layer. The third character decides about two layers, not the key.
  const [key = FontStyleKeyEnum.Regular, primary, secondary] = icon;
  // Later entries win, so the caller's `style` can override font, size and colour. A size of 0
  // works like `null`.
  const styles = [
    fontStyles[`font-${key}`],
    size ? themedStyles[`size-${size}`] : null,
    flipForRTL && direction.isRTL && layoutSharedStyles.flipX,
    appearance && themedStyles[appearance],
    style,
  ];
  // An icon without a label is decoration and hidden from screen readers. `others` comes later and
  // can change this.
  const main = (
    <Text
      accessibilityRole="image"
      accessible={Boolean(others.accessibilityLabel)}
      aria-hidden={!others.accessibilityLabel}
      allowFontScaling={false}
      {...others}
      style={secondary ? [styles, layerStyles.duotonePrimaryLayer] : styles}
    >
      {primary}
    </Text>
  );
  if (!secondary) return main;
  return (
    <View style={layerStyles.duotoneContainer}>
      <Text
        accessible={false}
        aria-hidden
        allowFontScaling={false}
        style={[styles, layerStyles.duotoneSecondaryLayer]}
      >
        {secondary}
      </Text>
      {main}
    </View>
  );
}
