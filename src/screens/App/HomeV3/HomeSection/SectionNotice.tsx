/*
 * Gives a message the height of a section's cards by laying it over an invisible skeleton of a
 * card.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { homeSharedStyles } from '@/components/lists/Carousel/homeSharedStyles';
import { Card } from '@/design-system/Card/Card';
import { layoutPadding, layoutWidth } from '@/design-system/layout/layoutConstants';

type Props = {
  renderSkeleton: (style: ViewStyle) => ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A message in place of a section's cards, in the same height. */
export const SectionNotice = ({ renderSkeleton, contentStyle, children }: Props) => (
  <View style={styles.room}>
    <View aria-hidden style={styles.measure}>
      {renderSkeleton(homeSharedStyles.singleItem)}
    </View>
    <Card style={styles.card} contentWrapperStyle={[styles.content, contentStyle]}>
      {children}
    </Card>
  </View>
);

/**
 * The children of the row are stretched to the highest one, so the skeleton sets the least height
 * and a longer message can still make the row grow. The negative margin pulls the card back over
 * the skeleton: with a width of 340, it would start at 340 and starts at 0 instead. This needs a
 * skeleton as wide as `layoutWidth`.
 */
const styles = StyleSheet.create({
  room: { flexDirection: 'row', marginHorizontal: layoutPadding },
  measure: { opacity: 0 },
  card: { width: layoutWidth, marginStart: -layoutWidth },
  content: { flexGrow: 1, justifyContent: 'center' },
});
