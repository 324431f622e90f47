/*
 * Renders a pressable whose box is styled here and whose inside is drawn by `ButtonContent`.
 * Variant and appearance are joined into one theme variant, which picks the box styles here and
 * the text and icon colours there. The press state comes from the render callbacks of `Pressable`,
 * so this component holds no state. The caller's other props are spread after `hitSlop` and can
 * replace it, while the props written after the spread win over them.
 */
import type { PressableProps } from 'react-native';
import { t } from '@/i18n/i18n';
import { Pressable } from '@/platform/pressable';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { HIT_SLOP } from '../utils/constants';
import { getAriaState } from '../utils/getAriaState';
import { ButtonContent, type ButtonContentProps } from './ButtonContent';
import {
  type ButtonAppearance,
  type ButtonSize,
  type ButtonVariant,
  getButtonThemeVariant,
  getIsIconOnly,
} from './buttonVariants';
import { useButtonThemedStyles } from './useButtonThemedStyles';

export type ButtonProps = PressableProps &
  ButtonContentProps & {
    variant?: ButtonVariant;
    appearance?: ButtonAppearance;
    size?: ButtonSize;
  };

/** `loading` alone doesn't block presses. To prevent a second one, set `disabled` too. */
export function Button({
  variant = 'primary',
  appearance = 'default',
  size = 'm',
  text,
  textProps,
  iconLeading,
  iconTrailing,
  flipIconLeadingForRTL,
  flipIconTrailingForRTL,
  loading = false,
  children,
  style,
  disabled,
  accessibilityLabel,
  accessibilityRole,
  accessibilityState,
  ...others
}: ButtonProps) {
  const { themedStyles } = useButtonThemedStyles();
  // 'primary' with 'danger' gives 'primaryDanger', so the pressed box is `primaryDangerPressed`.
  // In the style array below later entries win: disabled over pressed, and the caller's style over
  // both.
  const themeVariant = getButtonThemeVariant(variant, appearance);
  // A lone icon makes a small target, so it gets the extra touch area even in size 'm'.
  const isIconOnly = getIsIconOnly(children, text, iconLeading, iconTrailing);
  // A state from the caller replaces this object as a whole. Nothing is merged here, so it must
  // bring its own `disabled` and `busy` where they matter.
  const state = accessibilityState ?? { disabled: Boolean(disabled), busy: loading };
  return (
    <Pressable
      hitSlop={size !== 'm' || isIconOnly ? HIT_SLOP : undefined}
      {...others}
      {...getAriaState(state)}
      disabled={disabled}
      accessibilityLabel={accessibilityLabel ?? (text || t('screen_reader.button'))}
      accessibilityRole={accessibilityRole ?? 'button'}
      accessibilityState={state}
      style={(press) => [
        layoutSharedStyles.rowFullCenter,
        themedStyles[themeVariant],
        press.pressed && themedStyles[`${themeVariant}Pressed`],
        disabled && themedStyles[`${themeVariant}Disabled`],
        themedStyles[size],
        typeof style === 'function' ? style(press) : style,
      ]}
    >
      {(press) => (
        <ButtonContent
          text={text}
          textProps={textProps}
          iconLeading={iconLeading}
          iconTrailing={iconTrailing}
          flipIconLeadingForRTL={flipIconLeadingForRTL}
          flipIconTrailingForRTL={flipIconTrailingForRTL}
          loading={loading}
          variant={themeVariant}
          size={size}
          disabled={disabled}
          pressed={press.pressed}
        >
          {typeof children === 'function' ? children(press) : children}
        </ButtonContent>
      )}
    </Pressable>
  );
}
