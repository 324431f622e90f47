/*
 * Draws the placeholder of a leave card: a line and a badge for the header, then a circle for the
 * avatar beside lines for the texts. The room for the texts comes from the same hook as in the
 * real card, so both reserve the same minimum height.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useHomeCardSkeletonStyles } from '@/components/lists/Carousel/useHomeCardSkeletonStyles';
import { useSkeletonTextViewStyles } from '@/design-system/layout/useSkeletonTextViewStyles';
import { Skeleton } from '@/design-system/Skeleton/Skeleton';
import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { useLeaveTextRoom } from './useLeaveTextRoom';

const { gap8, justifyCenter, rowCenter, spaceBetween } = layoutSharedStyles;

type Props = { isTeamMode: boolean; containerStyle?: StyleProp<ViewStyle> };

export function HomeLeavesSectionItemSkeleton({ isTeamMode, containerStyle }: Props) {
  const card = useHomeCardSkeletonStyles().themedStyles;
  // The card asks its item whether it is a team leave, while the placeholder has only the mode of
  // the section. The two agree because a section in team mode lists nothing but team leaves.
  const textRoom = useLeaveTextRoom(isTeamMode);
  const lines = useSkeletonTextViewStyles().themedStyles;
  return (
    <Skeleton style={[card.container, justifyCenter, containerStyle]}>
      <View style={[card.content, card.contentColumnGap]}>
        <View style={[rowCenter, spaceBetween]}>
          <Skeleton.TextView width={100} style={lines.bodySmall} />
          <Skeleton.View borderRadius="full" style={card.badge} />
        </View>
        <View style={[rowCenter, gap8]}>
          <Skeleton.View borderRadius="full" style={card.avatar} />
          <View style={textRoom}>
            <Skeleton.TextView width="50%" style={lines.titleSmall} />
            <Skeleton.TextView width="30%" style={lines.bodyMedium} />
            {isTeamMode ? <Skeleton.TextView width="20%" style={lines.bodyMedium} /> : null}
          </View>
        </View>
      </View>
    </Skeleton>
  );
}
