/*
 * Renders a tab's text with a fixed variant and alignment. `TabBarItem` passes its animated color
 * in `style`, which overrides `color`.
 */
import { Typography, type TypographyProps } from '../Typography/Typography';
import { useCachedColorStyles } from './useTabBarThemedStyles';

type Props = TypographyProps & { color?: string };

export function TabBarItemLabel({ color, style, ...others }: Props) {
  const colors = useCachedColorStyles(color);
  return (
    <Typography {...others} variant="labelMedium" align="center" style={[colors?.color, style]} />
  );
}
