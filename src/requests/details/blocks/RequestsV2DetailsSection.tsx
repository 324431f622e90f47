/*
 * Frames a block of the details: a separator, an optional heading, then the children. The exported
 * component hands its props unchanged to the `Section` of the details look, or to `DefaultSection`
 * if the look has none, so callers needn't know which one draws them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Separator } from '@/design-system/Separator/Separator';
import { Typography } from '@/design-system/Typography/Typography';
import { useDetailsLook } from '../DetailsLook';

export type RequestsV2DetailsSectionProps = {
  /** Without a title, only a line separates the section from the one above. */
  title?: string;
  /**
   * The default section shows it below the title, and only together with it.
   */
  subtitle?: string;
  /** Shown beside the title. */
  titleAccessory?: ReactNode;
  /**
   * Applied after the title row's own style, so it can override those values.
   */
  titleContainerStyle?: StyleProp<ViewStyle>;
};

type Props = RequestsV2DetailsSectionProps & { children: ReactNode };

export function RequestsV2DetailsSection(props: Props) {
  const { Section = DefaultSection } = useDetailsLook();
  return <Section {...props} />;
}

/**
 * An empty title counts as no title: accessory and subtitle are then left out too.
 */
function DefaultSection({ title, subtitle, titleAccessory, titleContainerStyle, children }: Props) {
  return (
    <View style={styles.section}>
      <Separator />
      {title ? (
        <View style={styles.heading}>
          <View style={[styles.title, titleContainerStyle]}>
            <Typography variant="titleMedium" style={styles.titleText}>
              {title}
            </Typography>
            {titleAccessory}
          </View>
          {subtitle ? (
            <Typography variant="bodySmall" appearance="tertiary">
              {subtitle}
            </Typography>
          ) : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the accessory out of the row.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  heading: { gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleText: { flexShrink: 1 },
});
