/*
 * Draws a square button that shows only an icon, in the theme's colours, and fades while pressed
 * or disabled.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Icon } from '@/design-system/Icon/Icon';
import { useAppContext } from '@/design-system/palette/appThemeContext';

type Props = {
  /** A member of `IconEnum`. */
  icon: string;
  /**
   * Read out by screen readers and not drawn, so it is the only text that names the button. Pass
   * it translated.
   */
  label: string;
  disabled?: boolean;
  onPress: () => void;
};

export function SquareButton({ icon, label, disabled, onPress }: Props) {
  const { theme } = useAppContext();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        { backgroundColor: theme.WHITE, borderColor: theme.GRAY300 },
        (pressed || disabled) && styles.faded,
      ]}
    >
      <Icon icon={icon} size={5} appearance="secondary" />
    </Pressable>
  );
}

/**
 * The fixed 44 points keep the button the same size whatever the icon, also next to buttons that
 * stretch.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderWidth: 1,
    borderRadius: 8,
  },
  faded: { opacity: 0.6 },
});
