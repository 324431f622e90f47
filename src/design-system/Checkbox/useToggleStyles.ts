import { StyleSheet } from 'react-native';
import {
  type ButtonAppearance,
  getButtonThemedStyleKey,
  getButtonThemeVariant,
} from '../Button/buttonVariants';
import { useButtonThemedStyles } from '../Button/useButtonThemedStyles';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

type Toggle = { isOn: boolean; appearance?: ButtonAppearance; disabled: boolean };

/** A ticked box looks like a tiny primary button, an empty one like a secondary button. */
export function useToggleStyles(shape: 'Checkbox' | 'Radio', toggle: Toggle) {
  const { themedStyles: box } = useBaseThemedStyles(shape, ({ dimensions }) => {
    const { size, border, corner } = dimensions.sys;
    return StyleSheet.create({
      base: {
        width: size.s,
        height: size.s,
        borderWidth: border[1],
        borderRadius: shape === 'Radio' ? corner.full : corner.s,
        alignItems: 'center',
        justifyContent: 'center',
      },
    });
  });
  const { themedStyles: button } = useButtonThemedStyles();
  const { isOn, appearance, disabled } = toggle;
  const variant = getButtonThemeVariant(isOn ? 'primary' : 'secondary', appearance);
  return {
    getBoxStyles: (pressed: boolean) => [
      box.base,
      button[variant],
      pressed && button[`${variant}Pressed`],
      disabled && button[`${variant}Disabled`],
    ],
    getMarkStyle: (pressed: boolean) =>
      button[`${getButtonThemedStyleKey(variant, disabled, pressed)}Icon`],
  };
}
