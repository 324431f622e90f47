import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { layoutPadding } from '@/design-system/layout/layoutConstants';
import { FollowScroll, type ScrollOffset } from '@/platform/motion/followScroll';

type Props = {
  offset: ScrollOffset;
  /** The distance at which the page has scrolled it to the top edge. */
  pinnedAt: number;
  /** What floats above it, and what it keeps clear of. */
  topBarHeight: number;
  children: ReactNode;
};

const FADE = 12;

/** Scrolls up with the page and stays below the top bar, frosted over what passes beneath. */
export function PinnedBar({ offset, pinnedAt, topBarHeight, children }: Props) {
  function getGlassStyle(distance: number) {
    'worklet';
    return { opacity: Math.min(1, Math.max(0, (distance - pinnedAt + FADE) / FADE)) };
  }
  return (
    <View style={[styles.bar, { paddingTop: topBarHeight + FADE }]}>
      <FollowScroll offset={offset} getStyle={getGlassStyle} style={StyleSheet.absoluteFill}>
        <BlurView intensity={60} tint="light" style={StyleSheet.absoluteFill} />
        <View style={styles.tint} />
      </FollowScroll>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 12, paddingHorizontal: layoutPadding, paddingBottom: 12 },
  tint: { ...StyleSheet.absoluteFill, backgroundColor: '#FDFDFBE0' },
});
