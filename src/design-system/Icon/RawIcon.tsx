/*
 * Draws an SVG document with the same sizes and text styles as a font icon, so the two kinds can
 * replace each other.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewProps } from 'react-native';
import { SvgDocument } from '@/platform/svgDocument';
import { type IconSize, useIconThemedStyles } from './useIconThemedStyles';

export type RawIconProps = Omit<ViewProps, 'style' | 'children'> & {
  /** An SVG document as text. */
  icon: string;
  size?: IconSize | 0 | null;
  /** A text style, as `Icon` takes it. */
  style?: StyleProp<TextStyle>;
};

export function RawIcon({ icon, size, style, ...others }: RawIconProps) {
  const { themedStyles } = useIconThemedStyles();
  const { fontSize, lineHeight, height, width, color } = StyleSheet.flatten(style) ?? {};
  const ownSize = themedStyles[`size-${size || 6}`]?.fontSize;
  // The style wins over `size`: with `fontSize: 14` and `width: 20`, the side is 14. Values that
  // aren't numbers, such as `'50%'`, end up as `'auto'`.
  const side = Number(fontSize || lineHeight || height || width || ownSize) || 'auto';
  return (
    <SvgDocument {...others} xml={icon} width={side} height={side} color={color} style={style} />
  );
}
