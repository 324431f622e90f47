/*
 * Places a `TopBar` absolutely at the top and gives it a `BarCover` behind its row, which fades
 * with the scroll offset.
 */
import { StyleSheet } from 'react-native';
import type { ScrollOffset } from '@/platform/motion/followScroll';
import { TopBar, type TopBarProps } from '../ScreenLayout/TopBar';
import { BarCover } from './BarCover';

type Props = TopBarProps & { offset: ScrollOffset };

const COVERED_FROM = 8;

function getCoverStyle(distance: number) {
  'worklet';
  // At 8 the cover is still invisible, just above 8 it is opaque; `fadeTime` softens the step.
  return { opacity: distance > COVERED_FROM ? 1 : 0 };
}

/**
 * Lies over the scrolling content. Its background is transparent until the content is scrolled
 * under it.
 */
export function TopBarWithBlur({ offset, ...bar }: Props) {
  // These props follow the spread, so a caller can't replace the background or the cover, but can
  // extend the container's style.
  return (
    <TopBar
      {...bar}
      backgroundVariant="transparent"
      containerStyle={[styles.bar, bar.containerStyle]}
      contentSiblingElement={<BarCover offset={offset} getStyle={getCoverStyle} fadeTime={150} />}
    />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, start: 0, end: 0 },
});
