/*
 * Draws a line between pieces of content, with its color and thickness taken from the theme, and
 * gives it no role for screen readers.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

type Props = ViewProps & { orientation?: 'horizontal' | 'vertical' };

/**
 * The horizontal line sets no width and relies on its parent to stretch it. The vertical one takes
 * 100% of the parent's height, so the parent needs a definite height.
 */
const useSeparatorThemedStyles = () =>
  useBaseThemedStyles('Separator', ({ colors, dimensions }) => {
    const { thickness } = dimensions.comp.separator;
    return StyleSheet.create({
      base: { backgroundColor: colors.comp.separator.bg },
      horizontal: { height: thickness },
      vertical: { height: '100%', width: thickness },
    });
  });

export function Separator({ orientation = 'horizontal', style, ...others }: Props) {
  const { themedStyles } = useSeparatorThemedStyles();
  return (
    <View
      accessibilityRole="none"
      {...others}
      style={[themedStyles.base, themedStyles[orientation], style]}
    />
  );
}
