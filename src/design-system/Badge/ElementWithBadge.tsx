/*
 * Wraps the children in a `View` and lays a `Badge` over their top end corner in a second,
 * absolutely positioned `View`. The theme supplies the style of that inner wrapper, chosen by the
 * badge's size and by whether it is a dot. If the badge may be wider than the element, its
 * measured width is kept in state and becomes the wrapper's width in the next render.
 */
import { type ReactNode, useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '../layout/screenSize';
import { layoutSharedStyles } from '../styles/layoutSharedStyles';
import { Badge, type BadgeProps } from './Badge';
import { BADGE_DEFAULT_SIZE, useBadgeThemedStyles } from './useBadgeThemedStyles';

type Props = BadgeProps & {
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  wrapperAlign?: 'start' | 'center' | 'end' | null;
  /** Moves the badge inward from the corner. */
  offset?: readonly [end?: number, top?: number];
  allowBadgeMoreThanElement?: boolean;
  badgeWidthMax?: number;
};

const ALIGNMENTS = {
  start: layoutSharedStyles.selfStart,
  center: layoutSharedStyles.selfCenter,
  end: layoutSharedStyles.selfEnd,
};

/** A badge at the top end corner of any element. */
export function ElementWithBadge({
  children,
  wrapperStyle,
  wrapperAlign = 'start',
  offset,
  allowBadgeMoreThanElement = false,
  badgeWidthMax = SCREEN_WIDTH,
  onLayout,
  ...badge
}: Props) {
  const { themedStyles } = useBadgeThemedStyles();
  // Starts at the screen width so that the first layout leaves room for the whole text and
  // `measure` can read its natural width.
  const [badgeWidth, setBadgeWidth] = useState(SCREEN_WIDTH);
  // Needed only for the wrapper's style key, for example 'mWrappedDot'. `Badge` receives `size` as
  // the caller passed it.
  const size = badge.size ?? BADGE_DEFAULT_SIZE;

  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    // One point more, because a text exactly as wide as its box would be truncated.
    const width = Math.ceil(event.nativeEvent.layout.width) + 1;
    // A badge 30.2 points wide gives 31 + 1 = 32. With a `badgeWidthMax` of 24, the state becomes
    // 24.
    setBadgeWidth(Math.min(width, badgeWidthMax));
  };

  return (
    <View style={[wrapperAlign && ALIGNMENTS[wrapperAlign], wrapperStyle]}>
      {children}
      <View
        style={[
          layoutSharedStyles.alignEnd,
          themedStyles[`${size}${badge.dot ? 'WrappedDot' : 'Wrapped'}`],
          offset?.length ? { top: offset[1] ?? 0, end: offset[0] ?? 0 } : null,
          allowBadgeMoreThanElement && { width: Math.min(badgeWidth, badgeWidthMax) },
        ]}
      >
        <Badge {...badge} onLayout={allowBadgeMoreThanElement ? measure : onLayout} />
      </View>
    </View>
  );
}
