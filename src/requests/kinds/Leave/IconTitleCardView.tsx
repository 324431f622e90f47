/*
 * Draws a bordered card with a drawing, a message and optional details below it. It keeps no
 * state, and the caller sets the colours that carry the meaning, such as grey for a hint or red
 * for an error.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  message: string;
  detailsMsg?: string;
  /** A drawing, as `IconCreator` takes it. */
  icon: string;
  iconColor?: string;
  /**
   * Comes after the card's own styles, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  IconContainerStyle?: StyleProp<ViewStyle>;
};

export function IconTitleCardView({
  message,
  detailsMsg,
  icon,
  iconColor,
  containerStyle,
  IconContainerStyle,
}: Props) {
  const text = TextStyles(useAppContext().theme);
  return (
    <View role="status" style={[styles.card, containerStyle]}>
      <View style={[styles.icon, IconContainerStyle]}>
        <IconCreator Icon={icon} size={20} color={iconColor} />
      </View>
      <View style={styles.texts}>
        <CustomText text={message} style={text.textSemiBold16Blackish} />
        {detailsMsg ? <CustomText text={detailsMsg} style={text.textReg14Gray600} /> : null}
      </View>
    </View>
  );
}

/**
 * A radius of 20 is half of the 40 points of width and height, which makes the icon's background a
 * circle. `flex: 1` gives the texts the rest of the row, so that long ones wrap inside the card.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, padding: 12, borderWidth: 1, borderRadius: 12 },
  icon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 4 },
});
