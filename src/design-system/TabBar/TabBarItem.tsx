import {
  Animated,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { focus } from '@/platform/focus';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { getAriaState } from '../utils/getAriaState';
import { TabBarItemLabel } from './TabBarItemLabel';
import type { TabOptions } from './TabOptions';
import { useTabBarThemedStyles } from './useTabBarThemedStyles';

type Props = TabOptions & {
  index: number;
  count: number;
  isFocused: boolean;
  /** The pager's position between its pages. */
  position: Animated.AnimatedInterpolation<number>;
  /** Absent where the content decides. */
  width?: number;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  onLongPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

const AnimatedLabel = Animated.createAnimatedComponent(TabBarItemLabel);

export function TabBarItem({
  labelText,
  icon,
  badge,
  accessibilityLabel,
  testID,
  index,
  count,
  isFocused,
  position,
  width,
  style,
  onPress,
  onLongPress,
  onLayout,
}: Props) {
  const { themedStyles, tokens } = useTabBarThemedStyles();
  const colors = tokens.colors.comp.tabs.content;

  const getLabelColor = (pressed: boolean) => {
    if (pressed) return colors.text.pressed;
    if (count < 2) return colors.text.selected;
    const positions = Array.from({ length: count }, (_, place) => place);
    return position.interpolate({
      inputRange: positions,
      outputRange: positions.map((place) =>
        place === index ? colors.text.selected : colors.text.default,
      ),
    });
  };
  const getIconColor = (pressed: boolean) => {
    if (pressed) return colors.icon.pressed;
    return isFocused ? colors.icon.selected : colors.icon.default;
  };

  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={accessibilityLabel}
      {...getAriaState({ selected: isFocused })}
      {...focus.pressOnSpace}
      testID={testID}
      onPress={onPress}
      onLongPress={onLongPress}
      onLayout={onLayout}
      style={[layoutSharedStyles.rowFullCenter, themedStyles.item, { width }, style]}
    >
      {({ pressed }) => (
        <>
          {icon?.({ focused: isFocused, color: getIconColor(pressed) })}
          {labelText ? (
            <AnimatedLabel numberOfLines={1} style={{ color: getLabelColor(pressed) }}>
              {labelText}
            </AnimatedLabel>
          ) : null}
          {badge?.()}
        </>
      )}
    </Pressable>
  );
}
