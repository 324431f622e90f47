/*
 * Renders a themed card, either as a plain animated view or, when `interactive`, as an animated
 * pressable with the role of a button. The local press state and the props go through
 * `getCardStyleKey`, whose result picks the colours. Both forms share the same frame and content,
 * which are built before the choice between them is made. A disabled card gets a half transparent
 * overlay above its content.
 */
import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { motion } from '@/platform/motion';
import { AnimatedPressable } from '../AnimatedPressable/AnimatedPressable';
import { easeTransition } from '../styles/easeTransition';
import { getAriaState } from '../utils/getAriaState';
import { getCardStyleKey } from './cardStyleKey';
import { useCardStyleSheet } from './useCardStyleSheet';

type PressState = { pressed: boolean };

export type CardProps = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  /** Whether the card can be pressed. */
  interactive?: boolean;
  selected?: boolean;
  disabled?: boolean;
  contentWrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle> | ((state: PressState) => StyleProp<ViewStyle>);
  children?: ReactNode | ((state: PressState) => ReactNode);
};

const TRANSITION = easeTransition(150, 'backgroundColor', 'borderColor', 'boxShadow');
// With a lower opacity, a disabled card couldn't be read.
const commonSharedStyles = StyleSheet.create({ opacity50: { opacity: 0.5 } });

export function Card({
  interactive = false,
  selected,
  disabled,
  contentWrapperStyle,
  style,
  children,
  onPressIn,
  onPressOut,
  accessibilityState: _ownState,
  ...others
}: CardProps) {
  const { themedStyles } = useCardStyleSheet();
  // Kept in state because the frame and the content need it before the pressable is created. Only
  // the press handlers of the interactive form change it.
  const [pressed, setPressed] = useState(false);
  const key = getCardStyleKey(interactive, selected, pressed, disabled);
  // An enabled plain card has no key and keeps the colours of `base`. A selected one gets a second
  // style with its shadow: 'interactiveSelectedPressed' leads to
  // 'baseSelected_interactiveSelectedPressed'. The cast names just one of the possible keys to
  // satisfy the type. The caller's style comes last and wins.
  const frame = [
    TRANSITION,
    themedStyles.base,
    key && themedStyles[key],
    key?.startsWith('interactiveSelected') &&
      themedStyles[`baseSelected_${key as 'interactiveSelected'}`],
    typeof style === 'function' ? style({ pressed }) : style,
  ];
  // Disabled content turns grey, except in a selected interactive card, which keeps its colours.
  // The overlay comes after the content so that it covers it, and lets touches through. A disabled
  // card has a key in each case, so the fallback to 'Disabled' is there for the type.
  const content = (
    <>
      <View
        style={[
          themedStyles.content,
          disabled && !(interactive && selected) && themedStyles.grayScaled,
          contentWrapperStyle,
        ]}
      >
        {typeof children === 'function' ? children({ pressed }) : children}
      </View>
      {disabled ? (
        <View
          pointerEvents="none"
          style={[
            StyleSheet.absoluteFill,
            themedStyles.overlay,
            themedStyles[key ?? 'Disabled'],
            commonSharedStyles.opacity50,
          ]}
        />
      ) : null}
    </>
  );

  // Not a disabled `Pressable`, because screen readers would then announce the whole card as
  // disabled.
  if (!interactive) {
    return (
      <motion.View {...(others as ViewProps)} style={frame}>
        {content}
      </motion.View>
    );
  }
  // The caller's `accessibilityState` was taken out of `others` above, so the spread below cannot
  // replace this one.
  const state = { selected, disabled: Boolean(disabled) };
  return (
    <AnimatedPressable
      accessibilityRole="button"
      cancelable={false}
      accessibilityState={state}
      {...getAriaState(state, others.accessibilityRole)}
      {...others}
      disabled={disabled}
      onPressIn={(event: GestureResponderEvent) => {
        onPressIn?.(event);
        setPressed(true);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        onPressOut?.(event);
        setPressed(false);
      }}
      style={frame}
    >
      {content}
    </AnimatedPressable>
  );
}
