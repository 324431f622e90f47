/*
 * Renders a pressable box with a check mark, a minus or nothing in it. The value belongs to the
 * caller: a press reports the next value through `onChange`, and the box changes when a new
 * `checked` arrives. Its colours come from `useToggleStyles`. Its name for screen readers is the
 * caller's label, else the text of the surrounding field, else a default for the current value.
 */
import { use } from 'react';
import type {
  GestureResponderEvent,
  PressableProps,
  PressableStateCallbackType,
} from 'react-native';
import { t } from '@/i18n/i18n';
import { focus } from '@/platform/focus';
import { Pressable } from '@/platform/pressable';
import type { ButtonAppearance } from '../Button/buttonVariants';
import { FieldLabelContext } from '../Field/FieldLabelContext';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { HIT_SLOP } from '../utils/constants';
import { getAriaState } from '../utils/getAriaState';
import { useToggleStyles } from './useToggleStyles';

export type Checked = boolean | 'indeterminate';

export type CheckboxProps = Omit<PressableProps, 'children' | 'disabled'> & {
  checked?: Checked;
  onChange?: (checked: boolean) => void;
  appearance?: ButtonAppearance;
  disabled?: boolean;
};

/**
 * The accessibility state calls a partly checked box 'mixed'. An absent `checked` stays undefined,
 * while an absent `disabled` becomes false.
 */
export const getCheckboxAccessibilityState = (checked?: Checked, disabled?: boolean) => ({
  checked: checked === 'indeterminate' ? ('mixed' as const) : checked,
  disabled: disabled ?? false,
});

export function getCheckboxAccessibilityLabel(checked?: Checked): string {
  // Must come before the truthiness test below, because 'indeterminate' is truthy and would be
  // announced as checked.
  if (checked === 'indeterminate') return t('screen_reader.checkbox_mixed');
  return t(checked ? 'screen_reader.checkbox_checked' : 'screen_reader.checkbox_unchecked');
}

/** Only the box. The caller or the `Field` around it provides the label. */
export function Checkbox({
  checked = false,
  onChange,
  appearance,
  disabled = false,
  accessibilityLabel,
  accessibilityState,
  onPress,
  style,
  ...others
}: CheckboxProps) {
  const label = use(FieldLabelContext);
  // `Boolean('indeterminate')` is true, so a partly checked box has the colours of a checked one.
  const { getBoxStyles, getMarkStyle } = useToggleStyles('Checkbox', {
    isOn: Boolean(checked),
    appearance,
    disabled,
  });
  const state = accessibilityState ?? getCheckboxAccessibilityState(checked, disabled);

  // `aria-labelledby` is left out when the caller gives a label, because on the web it would take
  // precedence over that label.
  return (
    <Pressable
      hitSlop={HIT_SLOP}
      accessible
      accessibilityRole="checkbox"
      accessibilityState={state}
      {...getAriaState(state)}
      {...focus.pressOnSpace}
      {...others}
      disabled={disabled}
      accessibilityLabel={
        accessibilityLabel || label?.text || getCheckboxAccessibilityLabel(checked)
      }
      aria-labelledby={accessibilityLabel ? undefined : label?.id}
      onPress={(event: GestureResponderEvent) => {
        // `true` becomes false, while `false` and 'indeterminate' both become true. `onChange`
        // runs before the caller's `onPress`.
        onChange?.(checked !== true);
        onPress?.(event);
      }}
      style={(press: PressableStateCallbackType) => [
        getBoxStyles(press.pressed),
        typeof style === 'function' ? style(press) : style,
      ]}
    >
      {({ pressed }) =>
        checked ? (
          <Icon
            icon={checked === 'indeterminate' ? IconEnum.Minus : IconEnum.Check}
            size={3}
            style={getMarkStyle(pressed)}
          />
        ) : null
      }
    </Pressable>
  );
}
