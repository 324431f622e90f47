import type { ViewStyle } from 'react-native';

/**
 * For a view that fills its parent and waits behind another one: nobody sees, reads or presses it,
 * but it keeps its size. `display: none` takes that, too, and a list that is measured without a size
 * has lost its place when it is shown again.
 */
export type OutOfSight = ViewStyle;
