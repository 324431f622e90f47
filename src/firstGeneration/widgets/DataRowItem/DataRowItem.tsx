/*
 * Lays out an optional drawing, a title and a value side by side. The caller picks the colours of
 * the value, and without them it is dark text on a transparent background.
 */
import { StyleSheet, View } from 'react-native';
import { IconCreator } from '@/design-system/images/IconCreator';
import { appColors } from '@/design-system/palette/appColors';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  /** A drawing, as `IconCreator` takes it. */
  icon?: string;
  title: string;
  /**
   * `null` and `undefined` show as empty text, but 0 shows as "0". The pill is drawn even without
   * text, so a background colour remains visible on its own.
   */
  value?: string | number | null;
  valueColor?: string;
  /**
   * The default applies only when this is left out or `undefined`.
   */
  valueBackground?: string;
};

/** A row of a first-generation record: a title, and its value in a pill. */
export function DataRowItem({
  icon,
  title,
  value,
  valueColor = appColors.GRAY900,
  valueBackground = 'transparent',
}: Props) {
  const text = TextStyles(useAppContext().theme);
  return (
    <View style={styles.row}>
      {icon && <IconCreator Icon={icon} size={20} />}
      <CustomText text={title} style={[text.textMedium16Gray700, layoutSharedStyles.flex]} />
      <View style={[styles.pill, { backgroundColor: valueBackground }]}>
        <CustomText
          text={String(value ?? '')}
          style={[text.textMedium14Gray900, { color: valueColor }]}
        />
      </View>
    </View>
  );
}

/**
 * The pill may shrink, so a long value gives way instead of pushing past the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  pill: { flexShrink: 1, padding: 4, borderRadius: 16 },
});
