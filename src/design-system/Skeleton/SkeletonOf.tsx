import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { focus } from '@/platform/focus';
import { Skeleton } from './Skeleton';
import type { CornerSize } from './skeletonStyles';

type Props = {
  /** What will stand here, with made-up values. */
  children: ReactNode;
  borderRadius?: CornerSize;
  /** Of the grey field. */
  style?: StyleProp<ViewStyle>;
};

/** It keeps its room, and a keyboard doesn't find its buttons. */
const UNSEEN = [{ opacity: 0 }, focus.getFoldedStyle(true, 0)];

/** A placeholder as high as what it stands for, in every language and on every phone. */
export const SkeletonOf = ({ children, borderRadius = 'l', style }: Props) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.place}>
    <View style={UNSEEN}>{children}</View>
    <Skeleton borderRadius={borderRadius} style={[StyleSheet.absoluteFill, style]} />
  </View>
);

const styles = StyleSheet.create({ place: { pointerEvents: 'none' } });
