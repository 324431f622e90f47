/*
 * Draws one fact of a request: a label with an optional icon on one side, and on the other a
 * value, pills, a verification badge or an element of the caller's. These parts are independent
 * and can be combined; one that is missing takes no space. Pills get their look from `getPill`,
 * and the automation mark is passed on to each of them. The list rows and the details card both
 * build their facts from this line.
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
import { useTranslation } from '@/i18n/useTranslation';
import { textAlign } from '@/platform/direction/textAlign';
import { SehaVerificationBadge } from '@/requests/seha/SehaVerificationBadge';
import { RequestStatusView } from '@/requests/workflow/RequestStatusView';
import { getPill } from './getPill';

export type RequestDetailsLineProps = {
  /**
   * The name of a drawing, looked up in `drawings`, not a component.
   */
  Icon?: RequestDrawing;
  /** Already translated. */
  titleI18n?: string;
  /**
   * An empty text counts as no value, so only the label is drawn.
   */
  value?: string;
  /** Shown as pills; one that is a request status gets that status's colours and label. */
  types?: readonly string[];
  /** The service's value, shown as a badge. */
  seha_verification_status?: string;
  /**
   * Comes last in the row, after the value, the pills and the badge.
   */
  end?: ReactNode;
  /** Shown below the line. */
  bottomContent?: ReactNode;
  /** The request was approved automatically. */
  is_automation?: boolean;
  /**
   * Applies to the row of label and value only; `bottomContent` lies outside it.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** One line of a first-generation request card. */
export function RequestDetailsLine({
  Icon,
  titleI18n,
  value,
  types = [],
  seha_verification_status,
  end,
  bottomContent,
  is_automation,
  containerStyle,
}: RequestDetailsLineProps) {
  const { t } = useTranslation();
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  // Trimmed before it is measured and drawn, so " Dates " gets the same label style as "Dates".
  // The style also depends on whether an icon takes up part of the width.
  const title = titleI18n?.trim() ?? '';
  // Pills use their index as key, because the same type may occur twice in `types` and would
  // otherwise give duplicate keys. They hold no order of their own, so the index is enough.
  return (
    <View style={styles.line}>
      <View style={[styles.row, containerStyle]}>
        <View style={[styles.title, getLabelStyle(title, !!Icon)]}>
          {Icon ? <IconCreator Icon={drawings[Icon]} size={20} color={theme.GRAY500} /> : null}
          <CustomText text={title} style={[text.textRegular14Gray500, styles.text]} />
        </View>
        {value ? (
          <CustomText text={value} style={[text.text14RiyalSymbolGRAY700, styles.value]} />
        ) : null}
        {types.length > 0 ? (
          <View style={styles.pills}>
            {types.map((type, index) => (
              <RequestStatusView
                key={index}
                isSmallStatus
                is_automation={is_automation}
                {...getPill(type, t)}
              />
            ))}
          </View>
        ) : null}
        {seha_verification_status ? (
          <SehaVerificationBadge
            status={seha_verification_status}
            numberOfLines={0}
            style={styles.text}
          />
        ) : null}
        {end}
      </View>
      {bottomContent}
    </View>
  );
}

/**
 * Value and pills grow to fill the row and line up at its end. Both may also shrink, so a long
 * value wraps within its share, and pills that don't fit move to the next line.
 */
const styles = StyleSheet.create({
  line: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexDirection: 'row', gap: 8 },
  // Without a minimum width, a long word breaks instead of covering the value.
  text: { flexShrink: 1, minWidth: 0 },
  value: { flexGrow: 1, flexShrink: 1, minWidth: 0, textAlign: textAlign.end },
  pills: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
  },
});
