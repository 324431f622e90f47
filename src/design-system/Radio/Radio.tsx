/*
 * Draws a radio button that works alone or inside a `RadioGroup`. In a group, the group's value
 * decides whether it is on; alone, `checked` does. The button stores nothing itself: a press only
 * calls the handlers, and the circle changes when new props or a new group value arrive. The
 * accessible name comes from the caller, else from the surrounding field, else from the value.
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
import { useToggleStyles } from '../Checkbox/useToggleStyles';
import { FieldLabelContext } from '../Field/FieldLabelContext';
import { Icon } from '../Icon/Icon';
import { IconEnum } from '../Icon/IconEnum';
import { HIT_SLOP } from '../utils/constants';
import { getAriaState } from '../utils/getAriaState';
import { useRadioGroup } from './RadioGroup';

export type RadioProps<Value> = Omit<PressableProps, 'children' | 'disabled'> & {
  value?: Value;
  /** Ignored inside a `RadioGroup`. */
  checked?: boolean;
  onChange?: (value: Value) => void;
  appearance?: ButtonAppearance;
  disabled?: boolean;
};

/**
 * Null, undefined and an empty string fall back to the translated text, while 0 and false are read
 * out as "0" and "false".
 */
export const getRadioAccessibilityLabel = (value: unknown): string =>
  (value === undefined || value === null ? '' : String(value)) || t('screen_reader.radio');

export const getRadioAccessibilityState = (isOn: boolean, disabled: boolean) => ({
  checked: isOn,
  disabled,
});

/** Only the circle. The caller or the `Field` around it provides the label. */
export function Radio<Value>({
  value,
  checked = false,
  onChange,
  appearance,
  disabled: isOwnDisabled = false,
  accessibilityLabel,
  accessibilityState: _built,
  onPress,
  style,
  ...others
}: RadioProps<Value>) {
  const group = useRadioGroup();
  const label = use(FieldLabelContext);
  // Compared by identity, so if the values are objects, the group and the button must hold the
  // same one.
  const isOn = group ? group.value === value : checked;
  // A button can't opt out of a disabled group by passing `disabled={false}`.
  const disabled = Boolean(group?.disabled || isOwnDisabled);
  const { getBoxStyles, getMarkStyle } = useToggleStyles('Radio', { isOn, appearance, disabled });
  // An `accessibilityState` from the caller is dropped, so that the announced state matches the
  // circle.
  const state = getRadioAccessibilityState(isOn, disabled);

  return (
    <Pressable
      hitSlop={HIT_SLOP}
      accessible
      accessibilityRole="radio"
      {...focus.pressOnSpace}
      {...others}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel || label?.text || getRadioAccessibilityLabel(value)}
      aria-labelledby={accessibilityLabel ? undefined : label?.id}
      accessibilityState={state}
      {...getAriaState(state)}
      onPress={(event: GestureResponderEvent) => {
        // The caller's press handler runs first, then the group's handler, then the button's own
        // `onChange`.
        onPress?.(event);
        group?.onChange?.(value as never);
        onChange?.(value as Value);
      }}
      style={(press: PressableStateCallbackType) => [
        getBoxStyles(press.pressed),
        typeof style === 'function' ? style(press) : style,
      ]}
    >
      {({ pressed }) =>
        isOn ? <Icon icon={IconEnum.CircleSolid} size={3} style={getMarkStyle(pressed)} /> : null
      }
    </Pressable>
  );
}
