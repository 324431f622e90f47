/*
 * Draws the slices as coloured arcs of a half ring, with a rounded cap at both ends and the
 * caller's content in the middle. `getArcs` turns the values into paths, and `SlideIn` turns the
 * finished ring into view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { appColors } from '@/design-system/palette/appColors';
import { Typography } from '@/design-system/Typography/Typography';
import { direction } from '@/platform/direction';
import { getArcs, getCap, type RingSlice, SIZE, STROKE } from './getArcs';
import { SlideIn } from './SlideIn';

type Props = {
  /** In drawing order. Slices with the value 0 are left out. */
  slices: readonly RingSlice[];
  label?: string;
  /** Shown in the centre, such as the total. */
  children: ReactNode;
};

/**
 * As the only slice it gets the whole half ring, whatever its positive value.
 */
const EMPTY = { name: 'empty', value: 1, color: appColors.GRAY200 };

/** A half-ring chart of the shares in a total. */
export function HalfRingGauge({ slices, label, children }: Props) {
  // Without a positive value `getArcs` would return no arcs, and the caps would have no colour.
  const isEmpty = !slices.some(({ value }) => value > 0);
  // The values 3 and 1 give arcs from 0 to 0.742 and from 0.75 to 1: the gap of 0.008 is taken
  // from the end of the first.
  const arcs = getArcs(isEmpty ? [EMPTY] : slices);
  return (
    <View style={styles.box}>
      <View aria-hidden style={[styles.ring, direction.isRTL && styles.mirrored]}>
        {/* New values replay the animation. */}
        <SlideIn key={arcs.map(({ name, path }) => name + path).join()}>
          <Svg width="100%" height="100%" viewBox={`0 0 ${SIZE} ${SIZE}`} fill="none">
            {arcs.map(({ path, color }) => (
              <Path key={path} d={path} stroke={color} strokeWidth={STROKE} />
            ))}
            <Path d={getCap(0)} fill={arcs[0]?.color} />
            <Path d={getCap(1)} fill={arcs.at(-1)?.color} />
          </Svg>
        </SlideIn>
      </View>
      <View style={styles.centre}>
        {children}
        {label ? (
          <Typography variant="bodySmall" appearance="tertiary" align="center">
            {label}
          </Typography>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The box is 200 / 108 ≈ 1.85 times as wide as high: half the ring plus 8 for the caps. The ring's
 * square is higher, so `overflow` hides its lower part, where the animation starts.
 */
const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    width: '84%',
    maxWidth: 340,
    aspectRatio: SIZE / (SIZE / 2 + STROKE / 2),
    justifyContent: 'flex-end',
  },
  ring: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
  centre: { alignItems: 'center', paddingBottom: 4 },
});
