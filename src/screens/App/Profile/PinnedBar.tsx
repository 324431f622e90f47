import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BarCover } from '@/components/frames/ScreenLayoutWithSun/BarCover';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import type { ScrollOffset } from '@/platform/motion/followScroll';

type Props = {
  offset: ScrollOffset;
  /** The scroll offset at which this bar reaches the top edge of the screen. */
  pinnedAt: number;
  /** The height of the top bar, which floats above the page. */
  topBarHeight: number;
  children: ReactNode;
};

const FADE = 12;

/**
 * Scrolls up with the page until it sticks below the top bar, and then hides the content that
 * scrolls beneath it.
 */
export function PinnedBar({ offset, pinnedAt, topBarHeight, children }: Props) {
  function getCoverStyle(distance: number) {
    'worklet';
    return { opacity: Math.min(1, Math.max(0, (distance - pinnedAt + FADE) / FADE)) };
  }
  return (
    <View style={[styles.bar, { paddingTop: topBarHeight + FADE }]}>
      <BarCover offset={offset} getStyle={getCoverStyle} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, paddingHorizontal: layoutPadding, paddingBottom: 12 },
});
