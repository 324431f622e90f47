/*
 * Renders one tab whose appearance follows the pager's `position`, so that it blends during a
 * swipe, while the selected state for screen readers comes from the index. `getColors` picks a
 * pair of colors for the pressed state, and `follow` turns a pair of values into an interpolation
 * over all tabs. Icons and custom labels are functions that take a plain color, so they go to
 * `FadingLayers` with two opposite opacities. The default label animates its color directly.
 */
import {
  Animated,
  type LayoutChangeEvent,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { focus } from '@/platform/focus';
import { Pressable } from '@/platform/pressable';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { getAriaState } from '../utils/getAriaState';
import { FadingLayers } from './FadingLayers';
import { TabBarItemLabel } from './TabBarItemLabel';
import type { TabOptions, TabRoute } from './TabOptions';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

export type TabBarItemProps = TabOptions & {
  route: TabRoute;
  navigationState: { index: number; routes: readonly TabRoute[] };
  /** The pager's animated position, in pages. */
  position: Animated.AnimatedInterpolation<number>;
  activeColor?: string;
  inactiveColor?: string;
  /** Undefined when the content decides on the width. */
  defaultTabWidth?: number;
  android_ripple?: PressableProps['android_ripple'];
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  /**
   * Reaches the pressable through `others`, together with `onLayout` and the remaining
   * accessibility options.
   */
  onLongPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * Created once for the module. Inside the component it would be a new component type on each
 * render, and React would mount the label anew.
 */
const AnimatedLabel = Animated.createAnimatedComponent(TabBarItemLabel);
const RIPPLE = { borderless: true };
const ICON_SIZE = 24;

export function TabBarItem({
  route,
  navigationState: { index: active, routes },
  position,
  labelText,
  label,
  icon,
  badge,
  labelStyle,
  labelAllowFontScaling = false,
  activeColor,
  inactiveColor,
  defaultTabWidth: width,
  android_ripple = RIPPLE,
  accessibilityLabel = labelText,
  style,
  onPress,
  ...others
}: TabBarItemProps) {
  const { themedStyles, tokens } = useTabBarThemedStyles();
  const colors = tokens.colors.comp.tabs.content;
  // Found by identity, so `route` must be the very object in `routes`. A copy would give -1, and
  // the tab would keep its `away` look even when it is open.
  const index = routes.indexOf(route);
  const isFocused = index === active;

  /** Interpolates from `away` to `here` while the pager moves to this tab. */
  const follow = <Value extends string | number>(away: Value, here: Value) => {
    // An interpolation needs at least two input values, so a lone tab gets the plain `here` value.
    if (routes.length < 2) return here;
    const places = routes.map((_, place) => place);
    // With four tabs and `index` 2, `follow(0, 1)` maps [0, 1, 2, 3] to [0, 0, 1, 0], so position
    // 1.5 gives 0.5. The cast only satisfies the type; numbers stay numbers.
    const outputRange = places.map((place) => (place === index ? here : away)) as string[];
    return position.interpolate({ inputRange: places, outputRange });
  };
  // While the tab is pressed, both values are the same, so its color doesn't depend on the pager.
  // `activeColor` and `inactiveColor` replace the theme's colors for text and icon alike, but not
  // the pressed color.
  const getColors = (part: 'text' | 'icon', pressed: boolean) => {
    const { pressed: held, selected, default: resting } = colors[part];
    return pressed
      ? { here: held, away: held }
      : { here: activeColor ?? selected, away: inactiveColor ?? resting };
  };

  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isFocused }}
      {...getAriaState({ selected: isFocused }, 'tab')}
      {...focus.pressOnSpace}
      {...others}
      android_ripple={android_ripple}
      onPress={onPress}
      style={[layoutSharedStyles.rowFullCenter, themedStyles.item, { width }, style]}
    >
      {({ pressed }) => {
        const text = getColors('text', pressed);
        const drawing = getColors('icon', pressed);
        const labelState = { style: labelStyle, allowFontScaling: labelAllowFontScaling, route };
        return (
          <>
            {icon ? (
              <FadingLayers
                opacity={follow(0, 1)}
                opposite={follow(1, 0)}
                draw={(focused) =>
                  icon({
                    focused,
                    color: focused ? drawing.here : drawing.away,
                    size: ICON_SIZE,
                    route,
                  })
                }
              />
            ) : null}
            {labelText && label ? (
              <FadingLayers
                opacity={follow(0, 1)}
                opposite={follow(1, 0)}
                draw={(focused) =>
                  label({
                    ...labelState,
                    focused,
                    labelText,
                    color: focused ? text.here : text.away,
                  })
                }
              />
            ) : null}
            {labelText && !label ? (
              <AnimatedLabel
                numberOfLines={1}
                allowFontScaling={labelAllowFontScaling}
                style={[labelStyle, { color: follow(text.away, text.here) }]}
              >
                {labelText}
              </AnimatedLabel>
            ) : null}
            {badge?.({ route })}
          </>
        );
      }}
    </Pressable>
  );
}
