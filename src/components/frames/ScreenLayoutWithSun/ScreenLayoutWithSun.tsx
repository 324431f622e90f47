/*
 * Puts a picture behind the content of a `ScreenLayout`. Two movements are kept on separate views:
 * the outer one follows the scroll offset, the inner one slides and fades in once after mounting,
 * so neither overwrites the other's transform.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sun } from '@/design-system/images/illustrations/sun';
import { Picture } from '@/design-system/images/Picture';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/design-system/layout/screenSize';
import { motion } from '@/platform/motion';
import { FollowScroll, type ScrollOffset } from '@/platform/motion/followScroll';
import { ScreenLayout, type ScreenLayoutProps } from '../ScreenLayout/ScreenLayout';

type Props = ScreenLayoutProps & { offset: ScrollOffset };

export const SUN_HEIGHT = SCREEN_HEIGHT * 1.1;

/** Moves the sun more slowly than the content, so that it seems far away. */
function getSunStyle(distance: number) {
  'worklet';
  // Scrolled by 100, the content has moved up by 100 and the picture by 70.
  return { translateY: distance * -0.7 };
}

/** The layout of home and the other tabs: the picture of a sun shines in from the top edge. */
export function ScreenLayoutWithSun({ offset, children, ...layout }: Props) {
  const [isUp, setIsUp] = useState(false);
  // The first render has to show the hidden position, or the transition would have nothing to
  // start from.
  useEffect(() => setIsUp(true), []);
  return (
    <ScreenLayout backgroundVariant="pageBG" {...layout}>
      <View aria-hidden style={styles.sky}>
        <FollowScroll offset={offset} getStyle={getSunStyle}>
          <motion.View style={[styles.sun, isUp && styles.up]}>
            <Picture source={sun} size={SUN_HEIGHT} />
          </motion.View>
        </FollowScroll>
      </View>
      {children}
    </ScreenLayout>
  );
}

/**
 * On a screen of 400 by 800 the picture measures 880. `start` is then -240, which centres it, and
 * `up` moves it by about -334, so that its upper 38% stay above the edge.
 */
const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  sun: {
    position: 'absolute',
    start: (SCREEN_WIDTH - SUN_HEIGHT) / 2,
    opacity: 0,
    transform: [{ translateY: -SUN_HEIGHT }],
    ...motion.getTransition(['opacity', 'transform'], 1000),
  },
  up: { opacity: 1, transform: [{ translateY: -0.38 * SUN_HEIGHT }] },
});
