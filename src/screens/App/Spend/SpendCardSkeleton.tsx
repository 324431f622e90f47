/*
 * Stands in for a spend card while its data loads, in the same arrangement: date and badge on top,
 * then avatar, text lines and action, and the buttons at the bottom. The flags switch on the parts
 * that a given list's cards have. A change to the layout of the real card belongs here too, or the
 * list jumps when the rows arrive.
 */
import { View } from 'react-native';
import { useHomeCardSkeletonStyles } from '@/components/lists/Carousel/useHomeCardSkeletonStyles';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';

const { flex, gap8, mt8, row, rowCenter, spaceBetween } = layoutSharedStyles;

type Props = {
  /** Cards in lists with names begin with an avatar. */
  hasPerson?: boolean;
  /**
   * Adds a bottom row with a small icon button and a wide one that fills the rest, for lists whose
   * cards can be decided.
   */
  hasButtons?: boolean;
  /** The card has a button at the end of the lines. */
  hasAction?: boolean;
  /** Below the title. */
  lineCount?: number;
};

/** Placeholder for a claim or report that is loading. */
export function SpendCardSkeleton({
  hasPerson = false,
  hasButtons = false,
  hasAction = false,
  lineCount = 1,
}: Props) {
  const { themedStyles } = useHomeCardSkeletonStyles();
  // Text placeholders take their style by typography variant, separately from the card styles
  // above, so that each bar matches a kind of text line.
  const lines = useSkeletonTextViewStyles().themedStyles;
  // The review list sets `hasPerson` and `hasButtons` and leaves `lineCount` at 1. Beside the
  // avatar that gives three bars: the title at 50%, the name at 30% and one line at 50%.
  return (
    <Skeleton style={[themedStyles.container, themedStyles.content, themedStyles.contentColumnGap]}>
      <View style={[rowCenter, spaceBetween]}>
        <Skeleton.TextView width={100} style={lines.bodyMedium} />
        <Skeleton.View borderRadius="full" style={themedStyles.badge} />
      </View>
      <View style={[rowCenter, gap8]}>
        {hasPerson ? <Skeleton.View borderRadius="full" style={themedStyles.avatar} /> : null}
        <View style={flex}>
          <Skeleton.TextView width="50%" style={lines.titleSmall} />
          {hasPerson ? <Skeleton.TextView width="30%" style={lines.bodyMedium} /> : null}
          {Array.from({ length: lineCount }, (_, index) => (
            <Skeleton.TextView key={index} width="50%" style={lines.bodyMedium} />
          ))}
        </View>
        {hasAction ? <Skeleton.View style={themedStyles.iconButton} /> : null}
      </View>
      {hasButtons ? (
        <View style={[row, gap8, mt8]}>
          <Skeleton.View style={themedStyles.iconButton} />
          <Skeleton.View style={[flex, themedStyles.button]} />
        </View>
      ) : null}
    </Skeleton>
  );
}
