import type { ViewStyle } from 'react-native';

/** For a view that fills its parent and waits behind another one: nobody sees, reads or presses it. */
export type OutOfSight = ViewStyle;
