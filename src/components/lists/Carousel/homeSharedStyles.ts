import { PixelRatio, StyleSheet } from 'react-native';
import { layoutPadding, layoutWidth } from '@/design-system/layout/layoutConstants';
import { SCREEN_WIDTH } from '@/design-system/layout/screenSize';

export const CAROUSEL_GAP = 8;

/** Width of a card among several. The edge of the next card stays visible. */
export const homeCarouselItemWidth = PixelRatio.roundToNearestPixel(
  SCREEN_WIDTH - 3 * layoutPadding,
);
/**
 * Slightly more than a card and its gap, so that rounding never makes the row stop before a card.
 */
export const homeCarouselToInterval = homeCarouselItemWidth + CAROUSEL_GAP + 0.01;

const getWidth = (width: number) => ({ width, minWidth: width, maxWidth: width });

export const homeSharedStyles = StyleSheet.create({
  listItem: getWidth(homeCarouselItemWidth),
  singleItem: getWidth(layoutWidth),
  badge: { paddingHorizontal: 8 },
});

/** A single card fills the row. */
export const getCarouselItemStyle = (count: number) =>
  count === 1 ? homeSharedStyles.singleItem : homeSharedStyles.listItem;
