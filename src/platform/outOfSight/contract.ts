import type { ViewStyle } from 'react-native';

/**
 * Hides a mounted view that fills its parent: it can't be seen, pressed or read by a screen reader.
 */
export type OutOfSight = ViewStyle;
