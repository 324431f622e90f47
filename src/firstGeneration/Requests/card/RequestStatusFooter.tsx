/*
 * Draws a coloured dot and one text for a request's status. getReqFooterColor turns the status
 * into colour and label, and the name is added after the label unless the status is one that
 * stands alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { getReqFooterColor } from './getReqFooterColor';

type Props = {
  statusType: string | null | undefined;
  /** The name of the person who has decided, or who has to decide next. */
  empName?: string | null;
  style?: StyleProp<ViewStyle>;
};

/**
 * For these statuses a name is dropped even when the caller passes one.
 */
const WITHOUT_NAME = ['approved', 'expired'];

/** The status of a request, at the bottom of its card. */
export function RequestStatusFooter({ statusType, empName, style }: Props) {
  const { textReg14Gray600 } = TextStyles(useAppContext().theme);
  const { color, textI18n } = getReqFooterColor(statusType);
  // An empty, null or missing name leaves just the label, without a trailing space.
  const name = WITHOUT_NAME.includes(statusType ?? '') ? '' : empName;
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <CustomText
        numberOfLines={2}
        text={name ? `${textI18n} ${name}` : textI18n}
        style={[textReg14Gray600, styles.text]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  text: { flexShrink: 1 },
});
