import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { getStatus } from '@/design-system/palette/getStatus';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  /** Status by which the colours are chosen. */
  statusType?: string | null;
  /** Translated text of the status. */
  statusTitleI18n?: string | null;
  isSmallStatus?: boolean;
  /** The request was approved automatically, not by a person. */
  is_automation?: boolean | null;
  /** Only for the space around the pill. Its shape and colours are fixed. */
  style?: StyleProp<ViewStyle>;
};

/** The status of a request, a day, a leave or a comment, as a coloured pill. */
export function RequestStatusView({
  statusType,
  statusTitleI18n,
  isSmallStatus = false,
  is_automation,
  style,
}: Props) {
  const { theme } = useAppContext();
  const { backgroundColor, textColor } = getStatus(statusType ?? 'Other', theme);
  const { textMedium12Gray500, textMedium14Black } = TextStyles(theme);
  return (
    <View style={[style, styles.pill, { backgroundColor }]}>
      {statusType === 'approved' && is_automation ? (
        <IconCreator Icon={drawings.automation} size={12} color={textColor} />
      ) : null}
      <CustomText
        text={statusTitleI18n}
        style={[
          isSmallStatus ? textMedium12Gray500 : textMedium14Black,
          { color: textColor },
          styles.text,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // A text that is longer than the row wraps; a short one never does.
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 50,
  },
  text: { flexShrink: 1 },
});
