/*
 * Draws a row with an icon and label at the start and the value in a pill after it. Anything that
 * isn't plain text comes in as children, which follow the pill or take its place.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLabelStyle } from '@/components/lists/FactRow/getLabelStyle';
import type { RequestDrawing } from '@/data/requests/RequestDrawing';
import { drawings } from '@/design-system/images/drawings';
import { IconCreator } from '@/design-system/images/IconCreator';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';

type Props = {
  /**
   * A name that is looked up in drawings, not a component.
   */
  Icon: RequestDrawing;
  label: string;
  /**
   * Empty text counts as missing, so no empty pill is drawn.
   */
  value?: string;
  /** Shown after the value, or instead of it. */
  children?: ReactNode;
  /**
   * Applied after the row's own style and so able to override it.
   */
  style?: StyleProp<ViewStyle>;
};

/** One line of a section: icon, label and value. */
export function DetailSubItemView({ Icon, label, value, children, style }: Props) {
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.label, getLabelStyle(label, true)]}>
        <IconCreator Icon={drawings[Icon]} size={20} color={theme.GRAY500} />
        <CustomText text={label} style={[text.textRegular16Gray600, styles.text]} />
      </View>
      {value ? (
        <View style={[styles.pill, { backgroundColor: theme.GRAY100 }]}>
          <CustomText text={value} style={text.text14RiyalSymbolGRAY700} />
        </View>
      ) : null}
      {children}
    </View>
  );
}

/**
 * The pill may shrink, so a long value can give way instead of forcing the row wider.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // Without a minimum width, a long word breaks instead of covering the value.
  text: { flexShrink: 1, minWidth: 0 },
  pill: { flexShrink: 1, paddingHorizontal: 12, paddingVertical: 4, borderRadius: 30 },
});
