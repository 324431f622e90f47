/*
 * Derives the look of checkboxes and radio buttons from the shared button styles. The hook returns
 * functions rather than finished styles, because the press state is known only inside the render
 * callbacks of the pressable.
 */
import { StyleSheet } from 'react-native';
import {
  type ButtonAppearance,
  getButtonThemedStyleKey,
  getButtonThemeVariant,
} from '../Button/buttonVariants';
import { useButtonThemedStyles } from '../Button/useButtonThemedStyles';
import { getReadableDisabled } from '../styles/getReadableDisabled';
import { useBaseThemedStyles } from '../styles/useBaseThemedStyles';

type Toggle = { isOn: boolean; appearance?: ButtonAppearance; disabled: boolean };

/** A checked box has the colours of a primary button, an empty one those of a secondary button. */
export function useToggleStyles(shape: 'Checkbox' | 'Radio', toggle: Toggle) {
  // The sheet differs by `shape` in its corners, so the shape also serves as its name.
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
  const { themedStyles: button, tokens } = useButtonThemedStyles();
  const { isOn, appearance, disabled } = toggle;
  const { border, bg, icon } = tokens.colors.sys;
  const readable = getReadableDisabled(tokens);
  // A checked box with 'danger' gives 'primaryDanger', an empty one without it 'secondary'.
  const variant = getButtonThemeVariant(isOn ? 'primary' : 'secondary', appearance);
  return {
    // Later entries win, so the order matters. If the last two were swapped, an empty disabled box
    // would keep the border colour of an enabled one.
    getBoxStyles: (pressed: boolean) => [
      box.base,
      button[variant],
      pressed && button[`${variant}Pressed`],
      disabled && button[`${variant}Disabled`],
      // An empty box has no content, so its border must be darker than a button's.
      !isOn && { borderColor: appearance === 'danger' ? border.state.danger : icon.tertiary },
      disabled && { borderColor: readable.color, backgroundColor: bg.tertiary },
    ],
    // The disabled case is settled first, so the key depends only on variant and press, for
    // example 'primaryPressedIcon'.
    getMarkStyle: (pressed: boolean) =>
      disabled ? readable : button[`${getButtonThemedStyleKey(variant, false, pressed)}Icon`],
  };
}
