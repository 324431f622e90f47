/*
 * Draws grey shapes in the layout of a request row while its data loads. Both variants have a
 * heading line with a badge and three lines of text below it. The team variant adds a round
 * avatar, and under a separator a square and a wide shape where the buttons go. Both hooks run
 * whatever the variant, which then only chooses the shapes.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useHomeCardSkeletonStyles } from '@/components/lists/Carousel/useHomeCardSkeletonStyles';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';

/**
 * `containerStyle` comes last in the style array, so it overrides the card's own container and
 * content styles where they set the same property.
 */
type Props = { isTeamRequest?: boolean; containerStyle?: StyleProp<ViewStyle> };

const { flex, gap8, mt4, mt8, row, rowCenter, spaceBetween } = layoutSharedStyles;

/** Placeholder of a row that is loading. */
export function RequestsListItemSkeleton({ isTeamRequest = false, containerStyle }: Props) {
  // These styles are shared with the skeleton of home's cards, so a change there changes this row
  // too.
  const { themedStyles } = useHomeCardSkeletonStyles();
  const lines = useSkeletonTextViewStyles().themedStyles;
  return (
    <Skeleton style={[themedStyles.container, themedStyles.content, containerStyle]}>
      <View style={[rowCenter, spaceBetween]}>
        <Skeleton.TextView width={100} style={lines.bodySmall} />
        <Skeleton.View borderRadius="full" style={themedStyles.badge} />
      </View>
      <View style={[row, gap8, mt4]}>
        {isTeamRequest ? <Skeleton.View borderRadius="full" style={themedStyles.avatar} /> : null}
        <View style={flex}>
          <Skeleton.TextView width="50%" style={lines.titleSmall} />
          {isTeamRequest ? <Skeleton.TextView width="30%" style={lines.bodyMedium} /> : null}
          <Skeleton.TextView width="50%" style={lines.bodyMedium} />
          {isTeamRequest ? null : <Skeleton.TextView width="20%" style={lines.bodyMedium} />}
        </View>
      </View>
      {isTeamRequest ? (
        <>
          <Skeleton.View style={[themedStyles.separator, mt8]} />
          <View style={[row, gap8, mt8]}>
            <Skeleton.View style={themedStyles.iconButton} />
            <Skeleton.View style={[flex, themedStyles.button]} />
          </View>
        </>
      ) : null}
    </Skeleton>
  );
}

/**
 * The spread comes last, so an `isTeamRequest` passed by the caller wins over the one set here.
 */
export const TeamRequestsListItemSkeleton = (props: Props) => (
  <RequestsListItemSkeleton isTeamRequest {...props} />
);
