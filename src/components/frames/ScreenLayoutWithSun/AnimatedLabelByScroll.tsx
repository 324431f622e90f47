import { layoutSharedStyles } from '@/design-system/styles/layoutSharedStyles';
import { Typography, type TypographyProps } from '@/design-system/Typography/Typography';
import { FollowScroll, type ScrollOffset } from '@/platform/motion/followScroll';

type Props = TypographyProps & { offset: ScrollOffset };

function getLabelStyle(distance: number) {
  'worklet';
  return { opacity: distance >= 100 ? 1 : 0 };
}

/**
 * Shows the page's heading in the top bar once the heading itself has been scrolled out of sight.
 */
export function AnimatedLabelByScroll({ offset, ...text }: Props) {
  return (
    <FollowScroll
      aria-hidden
      offset={offset}
      getStyle={getLabelStyle}
      fadeTime={150}
      style={layoutSharedStyles.flex}
    >
      <Typography variant="labelLarge" numberOfLines={1} {...text} />
    </FollowScroll>
  );
}
