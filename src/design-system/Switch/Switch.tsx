/*
 * Draws a switch whose thumb slides between two places. `checked` comes from the caller and isn't
 * stored: a press reports the opposite value, and the switch moves only when the new `checked`
 * comes back. The state of being pressed is kept here, and together with `checked` and `disabled`
 * it selects the color styles for track and thumb.
 */
import { use, useState } from 'react';
import type { GestureResponderEvent, PressableProps, StyleProp, ViewStyle } from 'react-native';
import { t } from '@/i18n/i18n';
import { focus } from '@/platform/focus';
import { motion } from '@/platform/motion';
import { AnimatedPressable } from '../AnimatedPressable/AnimatedPressable';
import { FieldLabelContext } from '../Field/FieldLabelContext';
import { easeTransition } from '../styles/easeTransition';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { getDirectedValue, HIT_SLOP } from '../utils/constants';
import { getAriaState } from '../utils/getAriaState';
import { getSwitchStyleKeyModifier, getSwitchThumbDeltaX } from './switchGeometry';
import { useSwitchThemedStyles } from './useSwitchThemedStyles';

export type SwitchProps = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The track only fades its colors; the thumb below also animates its transform, which makes it
 * slide.
 */
const COLORS = easeTransition(150, 'backgroundColor', 'borderColor');
const COLORS_AND_PLACE = easeTransition(150, 'backgroundColor', 'borderColor', 'transform');

export function Switch({
  checked = false,
  onChange,
  disabled = false,
  accessibilityLabel,
  accessibilityState,
  onPress,
  onPressIn,
  onPressOut,
  style,
  ...others
}: SwitchProps) {
  const { themedStyles, tokens } = useSwitchThemedStyles();
  const label = use(FieldLabelContext);
  const [isPressed, setIsPressed] = useState(false);
  // Empty when the switch is off, enabled and not pressed; then the base styles apply alone.
  const modifier = getSwitchStyleKeyModifier(checked, disabled, isPressed);
  // The free width inside the track. With a track of 44, a thumb of 20, a spacing of 2 and a
  // border of 1, the inset is 2 on each side and the thumb travels 44 - 20 - 4 = 20.
  const travel = checked ? getSwitchThumbDeltaX(tokens.dimensions.comp.switch) : 0;

  return (
    <AnimatedPressable
      hitSlop={HIT_SLOP}
      accessible
      accessibilityRole="switch"
      {...getAriaState(accessibilityState ?? { checked, disabled })}
      {...focus.pressOnSpace}
      {...others}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel || label?.text || t('screen_reader.switch')}
      aria-labelledby={accessibilityLabel ? undefined : label?.id}
      onPressIn={(event: GestureResponderEvent) => {
        // The caller's handler is called in addition to the switch's own, which the pressed colors
        // depend on.
        onPressIn?.(event);
        setIsPressed(true);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        onPressOut?.(event);
        setIsPressed(false);
      }}
      onPress={(event: GestureResponderEvent) => {
        onPress?.(event);
        // The switch works without a handler, but then nothing changes `checked`.
        onChange?.(!checked);
      }}
      style={[
        COLORS,
        layoutSharedStyles.rowCenter,
        themedStyles.track,
        modifier && themedStyles[`track${modifier}`],
        style,
      ]}
    >
      <motion.View
        style={[
          COLORS_AND_PLACE,
          themedStyles.thumb,
          modifier && themedStyles[`thumb${modifier}`],
          { transform: [{ translateX: getDirectedValue(travel) }] },
        ]}
      />
    </AnimatedPressable>
  );
}
