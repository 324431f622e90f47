import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { getClampRoom } from '../text/getClampRoom';
import type { Appearance } from './getSysTextColorStyles';
import { textSharedStyles } from './textSharedStyles';
import { useTypographyAppearanceStyles } from './useTypographyAppearanceStyles';
import { type TypographyVariant, useTypographyVariantStyles } from './useTypographyVariantStyles';

export type TypographyProps = TextProps & {
  /** With `null`, font and size come from `style`. */
  variant?: TypographyVariant | null;
  /** With `null`, the colour comes from `style`. */
  appearance?: Appearance | null;
  /** "left" is the start of the line and "right" its end, in both directions. */
  align?: 'left' | 'center' | 'right';
  decoration?: 'underline' | 'lineThrough' | 'both' | null;
  decorationStyle?: 'decorationDashed' | 'decorationDotted' | 'decorationDouble' | null;
  transform?: 'capitalize' | 'lowercase' | 'uppercase' | null;
};

export const variantToAccessibilityRole: Record<TypographyVariant, 'header' | 'text'> = {
  displayMedium: 'header',
  headlineLarge: 'header',
  headlineMedium: 'header',
  headlineSmall: 'header',
  titleLarge: 'header',
  titleMedium: 'header',
  titleSmall: 'header',
  bodyLarge: 'text',
  bodyMedium: 'text',
  bodySmall: 'text',
  labelLarge: 'text',
  labelMedium: 'text',
  labelSmall: 'text',
};

export function Typography({
  variant = 'bodyMedium',
  appearance = 'primary',
  align = 'left',
  decoration,
  decorationStyle,
  transform,
  style,
  accessibilityRole,
  ...others
}: TypographyProps) {
  const variants = useTypographyVariantStyles().themedStyles;
  const appearances = useTypographyAppearanceStyles().themedStyles;
  const look: StyleProp<TextStyle> = [
    textSharedStyles[align],
    variant && variants[variant],
    appearance && appearances[appearance],
    decoration && textSharedStyles[decoration],
    decorationStyle && textSharedStyles[decorationStyle],
    transform && textSharedStyles[transform],
    style,
  ];
  const flat = StyleSheet.flatten(look) ?? {};
  const role = accessibilityRole || (variant ? variantToAccessibilityRole[variant] : undefined);
  return (
    <Text
      accessible={Boolean(others.accessibilityLabel)}
      // Headings within a screen are of level 2 in browsers. The title in the top bar is level 1.
      aria-level={role === 'header' ? 2 : undefined}
      allowFontScaling={false}
      {...others}
      accessibilityRole={role}
      style={[getClampRoom(flat, others.numberOfLines), flat.flex ? styles.filling : null, look]}
    />
  );
}

const styles = StyleSheet.create({
  // Otherwise a word that is longer than the line would push its neighbours out of the row in a
  // browser.
  filling: { minWidth: 0 },
});
