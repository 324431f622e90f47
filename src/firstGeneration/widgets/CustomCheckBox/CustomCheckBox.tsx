/*
 * Draws a ticked or an empty box according to `toggle`, and passes the opposite value to
 * `setToggle` on a press. The picture changes only when the caller passes the new value back.
 */
import { StyleSheet } from 'react-native';
import { images } from '@/design-system/images/images';
import { Picture } from '@/design-system/images/Picture';
import { UXTapZone } from '@/design-system/layout/layoutConstants';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { focus } from '@/platform/focus';
import { Pressable } from '@/platform/pressable';

type Props = {
  toggle: boolean;
  /**
   * Receives the new value, not the old one: `true` if the box was empty when pressed.
   */
  setToggle: (isTicked: boolean) => void;
  disabled?: boolean;
  /** The label for screen readers. */
  'aria-label'?: string;
};

/** The checkbox of first-generation forms. The caller holds its state. */
export function CustomCheckBox({ toggle, setToggle, disabled = false, ...others }: Props) {
  const { theme } = useAppContext();
  const change = () => setToggle(!toggle);
  // `others` is spread first, so the role, the checked state and the handlers set below take
  // precedence over it.
  return (
    <Pressable
      {...others}
      role="checkbox"
      aria-checked={toggle}
      disabled={disabled}
      hitSlop={UXTapZone}
      testID="custom-checkbox"
      {...focus.pressOnSpace}
      onPress={change}
      style={({ pressed }) => [styles.box, (pressed || disabled) && styles.faded]}
    >
      <Picture
        source={toggle ? images.check_box_fill : images.check_box}
        size={20}
        color={toggle ? theme.PRIMARY700 : theme.GRAY500}
      />
    </Pressable>
  );
}

/**
 * `faded` serves both a box being pressed and a disabled one.
 */
const styles = StyleSheet.create({ box: { marginTop: 2 }, faded: { opacity: 0.8 } });
