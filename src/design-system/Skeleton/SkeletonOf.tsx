import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { focus } from '@/platform/focus';
import { Skeleton } from './Skeleton';
import type { CornerSize } from './skeletonStyles';

type Props = {
  /** The content to come, with made-up values. */
  children: ReactNode;
  borderRadius?: CornerSize;
  /** Style of the grey area. */
  style?: StyleProp<ViewStyle>;
};

/** Keeps the content's space, but hides it and keeps its buttons out of the tab order. */
const UNSEEN = [{ opacity: 0 }, focus.getFoldedStyle(true, 0)];

/** A placeholder with exactly the height of the content, in every language and on every phone. */
export const SkeletonOf = ({ children, borderRadius = 'l', style }: Props) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.place}>
    <View style={UNSEEN}>{children}</View>
    <Skeleton borderRadius={borderRadius} style={[StyleSheet.absoluteFill, style]} />
  </View>
);

const styles = StyleSheet.create({ place: { pointerEvents: 'none' } });
