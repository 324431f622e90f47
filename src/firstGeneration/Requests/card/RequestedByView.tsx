/*
 * Shows a pill with a translated label at its start and a person's name filling the rest, cut to
 * one line. It draws nothing until the caller asks for it through visible.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import { useTranslation } from '@/i18n/useTranslation';
import { textAlign } from '@/platform/direction/textAlign';

/**
 * Leaving out visible counts as false, so passing a name alone shows nothing.
 */
type Props = { name: string; visible?: boolean; style?: StyleProp<ViewStyle> };

/** The name of the person who filed the request for another employee. */
export function RequestedByView({ name, visible = false, style }: Props) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // This return has to stay below the hooks, as React needs them called in the same order when
  // visible changes.
  if (!visible) return null;
  return (
    <View style={[styles.pill, { backgroundColor: theme.GRAY100 }, style]}>
      <View style={[styles.label, { backgroundColor: theme.GRAY300 }]}>
        <CustomText text={t('requestedBy')} style={text.textMedium12Gray700} />
      </View>
      <CustomText numberOfLines={1} text={name} style={[text.textMedium14GRAY700, styles.name]} />
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 4, borderRadius: 30 },
  label: { paddingHorizontal: 12, paddingVertical: 6, borderRadius: 30 },
  name: { flex: 1, paddingEnd: 8, textAlign: textAlign.end },
});
