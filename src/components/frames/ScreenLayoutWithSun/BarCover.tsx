import { StyleSheet, View } from 'react-native';
import { LinearGradient } from '@/design-system/images/LinearGradient';
import { PAGE_COVER, PAGE_FADE } from '@/design-system/layout/pageCover';
import { FollowScroll, type FollowScrollProps } from '@/platform/motion/followScroll';

type Props = Pick<FollowScrollProps, 'offset' | 'getStyle' | 'fadeTime'>;

const FADE = 16;

/**
 * The background of a top bar over scrolling content. Its lower edge is a gradient, so that the
 * content fades out below the bar instead of being cut off.
 */
export const BarCover = (scroll: Props) => (
  <FollowScroll {...scroll} style={styles.cover}>
    <View style={styles.page} />
    <LinearGradient colors={PAGE_FADE} useAngle style={styles.fade} />
  </FollowScroll>
);

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, bottom: -FADE, pointerEvents: 'none' },
  page: { flex: 1, backgroundColor: PAGE_COVER },
  fade: { height: FADE },
});
