/*
 * Draws placeholders for a chip, a title line and three body lines, taking the text styles from
 * the theme. It has no props or state; the details screen swaps it for the real cards.
 */
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

/**
 * The short last line makes the block look like the end of a paragraph.
 */
const LINES = ['100%', '100%', '50%'] as const;

/** Shown while an announcement loads. */
export function AnnouncementDetailsSkeleton() {
  const { titleMedium, bodyMedium } = useSkeletonTextViewStyles().themedStyles;
  return (
    <View style={styles.card}>
      <Skeleton borderRadius="full" style={styles.chip} />
      <Skeleton borderRadius="s" width="100%" style={titleMedium} />
      <View>
        {LINES.map((width, index) => (
          <Skeleton key={index} borderRadius="s" width={width} style={bodyMedium} />
        ))}
      </View>
    </View>
  );
}

/**
 * Gap and padding equal those of the real card, so the edges stay put when it takes over.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingHorizontal: layoutPadding, paddingVertical: 16 },
  chip: { width: 72, height: 24 },
});
