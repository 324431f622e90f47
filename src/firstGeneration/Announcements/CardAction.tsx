/*
 * Draws a bordered button with an icon and one line of text, for the rows of actions on an
 * announcement. It keeps no state: the caller supplies the colours, the disabled state and the
 * press handlers, which are passed on to `Pressable`.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IS_IPAD } from '@/core/device/IS_IPAD';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  icon: string;
  /**
   * Falls back to `color`, so a caller who passes only `color` tints both icon and text. The
   * default refers to `color`, which must stay ahead of it in the destructuring.
   */
  iconColor?: string;
  text: string;
  color?: string;
  disabled?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  /**
   * Applied after the button's own style, so it can replace the border and background. The fading
   * of a pressed or disabled button comes last and overrides an opacity given here.
   */
  style?: StyleProp<ViewStyle>;
};

/** A button in the row below an announcement, which all its buttons share equally. */
export function CardAction({
  icon,
  text,
  color = appColors.GrayUtility700,
  iconColor = color,
  disabled = false,
  style,
  ...presses
}: Props) {
  const { textRegular14GrayUtility700 } = TextStyles(useAppContext().theme);
  return (
    <Pressable
      role="button"
      disabled={disabled}
      {...presses}
      style={({ pressed }) => [
        layoutSharedStyles.flexSameSize,
        styles.button,
        style,
        (pressed || disabled) && styles.faded,
      ]}
    >
      <IconCreator Icon={icon} size={18} color={iconColor} />
      <CustomText text={text} numberOfLines={1} style={[textRegular14GrayUtility700, { color }]} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: IS_IPAD ? 70 : 40,
    paddingHorizontal: 4,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: appColors.GrayModern400,
  },
  faded: { opacity: 0.5 },
});
