/*
 * Draws a shortcut card and the skeleton shown in its place during loading. Both use the same
 * minimum width and content layout, so the row keeps its shape when the real cards arrive. The
 * widths are computed once, when the module is loaded, and don't follow a later change of
 * `layoutWidth`.
 */
import { PixelRatio, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/design-system/Card/Card';
import { Icon } from '@/design-system/Icon/Icon';
import { layoutWidth } from '@/design-system/layout/layoutConstants';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { Typography } from '@/design-system/Typography/Typography';
import { CAROUSEL_GAP } from '../Carousel/homeSharedStyles';
import { useHomeCardSkeletonStyles } from '../Carousel/useHomeCardSkeletonStyles';

/** Visible width of the fourth card, which shows that the row can be scrolled. */
const GLIMPSE = 16;

/**
 * Three cards and two gaps fill the width except for `GLIMPSE`. With a width of 376 and a gap of
 * 12, a card gets (376 - 16 - 24) / 3 = 112, rounded to whole device pixels.
 */
const QUICK_ACTION_ITEM_WIDTH = PixelRatio.roundToNearestPixel(
  (layoutWidth - GLIMPSE - 2 * CAROUSEL_GAP) / 3,
);

type ItemProps = {
  icon: string;
  label: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * `containerStyle` comes last, so it can override the card's own style; a long label is cut after
 * one line.
 */
export function QuickActionsSectionItem({ icon, label, onPress, containerStyle }: ItemProps) {
  return (
    <Card
      interactive
      onPress={onPress}
      style={[styles.card, containerStyle]}
      contentWrapperStyle={styles.content}
    >
      <Icon icon={icon} size={8} />
      <Typography variant="labelMedium" align="center" numberOfLines={1}>
        {label}
      </Typography>
    </Card>
  );
}

export function QuickActionsSectionItemSkeleton() {
  const card = useHomeCardSkeletonStyles().themedStyles;
  const lines = useSkeletonTextViewStyles().themedStyles;
  return (
    <Skeleton style={[card.container, styles.card]}>
      <View style={styles.content}>
        <Skeleton.TextView iconSize={8} />
        <Skeleton.TextView width="50%" style={lines.labelMedium} />
      </View>
    </Skeleton>
  );
}

/**
 * `card` sets only a minimum, so `half` can widen it: with the same numbers, (376 - 12) / 2 = 182.
 */
const styles = StyleSheet.create({
  card: { minWidth: QUICK_ACTION_ITEM_WIDTH },
  half: { width: (layoutWidth - CAROUSEL_GAP) / 2 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 10 },
});

/** Style of a card when there are only two: each takes half of the row. */
export const halfWidth = styles.half;
