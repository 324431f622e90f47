/*
 * Draws a placeholder in the shape of an announcement card, so that little moves when the real
 * card takes its place.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useHomeCardSkeletonStyles } from '@/components/lists/Carousel/useHomeCardSkeletonStyles';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';

const { justifyCenter, rowCenter, spaceBetween } = layoutSharedStyles;

export function InboxSectionItemSkeleton({
  containerStyle,
}: {
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const card = useHomeCardSkeletonStyles().themedStyles;
  const lines = useSkeletonTextViewStyles().themedStyles;
  // Follows the layout of `InboxSectionItem`: a date with a badge, then two lines each for title
  // and text, as many as the card reserves. A change to the lines there has to be repeated here,
  // because the section's notices take their height from this skeleton too. `containerStyle` comes
  // last, so that the size set by the caller wins.
  return (
    <Skeleton style={[card.container, justifyCenter, containerStyle]}>
      <View style={[card.content, card.contentColumnGap]}>
        <View style={[rowCenter, spaceBetween]}>
          <Skeleton.TextView width={100} style={lines.bodySmall} />
          <Skeleton.View borderRadius="full" style={card.badge} />
        </View>
        <View>
          <Skeleton.TextView width="100%" style={lines.titleSmall} />
          <Skeleton.TextView width="50%" style={lines.titleSmall} />
          <Skeleton.TextView width="100%" style={lines.bodyMedium} />
          <Skeleton.TextView width="20%" style={lines.bodyMedium} />
        </View>
      </View>
    </Skeleton>
  );
}
