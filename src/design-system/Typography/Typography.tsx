import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { getClampRoom } from '../text/getClampRoom';
import type { Appearance } from './getSysTextColorStyles';
import { textSharedStyles } from './textSharedStyles';
import { useTypographyAppearanceStyles } from './useTypographyAppearanceStyles';
import { type TypographyVariant, useTypographyVariantStyles } from './useTypographyVariantStyles';

export type TypographyProps = TextProps & {
  /** `null` leaves face and size to `style`. */
  variant?: TypographyVariant | null;
  /** `null` leaves the colour to `style`. */
  appearance?: Appearance | null;
  /** "left" is the side where reading starts. */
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
      // Browsers tell a heading within a screen from the screen's own, which its bar holds.
      aria-level={role === 'header' ? 2 : undefined}
      allowFontScaling={false}
      {...others}
      accessibilityRole={role}
      style={[getClampRoom(flat, others.numberOfLines), flat.flex ? styles.filling : null, look]}
    />
  );
}

const styles = StyleSheet.create({
  // In a browser, a word that is longer than the line would otherwise push its neighbours out.
  filling: { minWidth: 0 },
});
