/*
 * Colors a tab's icon. The caller's `style` comes last, so a color in it wins over the `color`
 * property.
 */
import { Icon, type IconProps } from '../Icon/Icon';
import { useCachedColorStyles, useTabBarThemedStyles } from './useTabBarThemedStyles';

type Props = IconProps & { color?: string };

/** An icon for a screen's `tabBarIcon` option. */
export function TabBarItemIcon({ color, style, ...others }: Props) {
  const { themedStyles } = useTabBarThemedStyles();
  const colors = useCachedColorStyles(color);
  return <Icon {...others} style={[themedStyles.icon, colors?.color, style]} />;
}
