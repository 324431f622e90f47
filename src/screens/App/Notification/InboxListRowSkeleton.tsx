/*
 * Draws placeholders for the title, timestamp and chip of an inbox row, using the theme's text
 * styles for the two lines of text.
 */
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';

/** Shown in place of a row while the inbox loads. */
export function InboxListRowSkeleton() {
  const { titleSmall, bodySmall } = useSkeletonTextViewStyles().themedStyles;
  return (
    <View style={styles.row}>
      <Skeleton borderRadius="s" width="100%" style={titleSmall} />
      <Skeleton borderRadius="s" width="50%" style={bodySmall} />
      <Skeleton borderRadius="full" style={styles.chip} />
    </View>
  );
}

/**
 * Padding, gap and chip margin repeat those of `InboxListRow`; change them together, or the list
 * shifts when the rows arrive.
 */
const styles = StyleSheet.create({
  row: { gap: 4, paddingHorizontal: layoutPadding, paddingVertical: 12 },
  chip: { width: 72, height: 24, marginTop: 4 },
});
