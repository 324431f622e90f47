import type { ComponentRef, ComponentType, RefAttributes } from 'react';
import type { PressableProps, View } from 'react-native';

/** The platform's pressable area, for targets smaller than a finger: a browser has no `hitSlop`. */
export type PressableArea = ComponentType<
  PressableProps & RefAttributes<ComponentRef<typeof View>>
>;
