/*
 * Draws a bordered panel with an optional heading above its children. The colours come from the
 * current theme, and the heading stacks a title row over a subtitle.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppContext } from '@/design-system/palette/appThemeContext';
import { CustomText } from '@/design-system/text/CustomText';
import { TextStyles } from '@/design-system/text/fontPresets/TextStyles';
import type { RequestsV2DetailsSectionProps } from '@/requests/details/blocks/RequestsV2DetailsSection';

type Props = RequestsV2DetailsSectionProps & { children: ReactNode };

/** A section of the details, as a white panel. */
export function DetailsSection(props: Props) {
  // The title decides about the whole heading: without it, a subtitle or titleAccessory that was
  // passed is not shown either. FoldedSection relies on this and passes no title, because it draws
  // its own pressable header.
  const { title, subtitle, titleAccessory, titleContainerStyle, children } = props;
  const { theme } = useAppContext();
  const text = TextStyles(theme);
  return (
    <View style={[styles.panel, { backgroundColor: theme.WHITE, borderColor: theme.BORDER }]}>
      {title ? (
        <View style={styles.heading}>
          <View style={[styles.title, titleContainerStyle]}>
            <CustomText role="heading" text={title} style={[text.textBold16Black, styles.text]} />
            {titleAccessory}
          </View>
          {subtitle ? <CustomText text={subtitle} style={text.textRegular14Gray500} /> : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

/**
 * The title text may shrink, so a long title wraps within the row instead of pushing the accessory
 * out of it.
 */
const styles = StyleSheet.create({
  panel: { gap: 16, padding: 16, borderTopWidth: 1, borderBottomWidth: 1 },
  heading: { gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
