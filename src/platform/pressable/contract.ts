import type { ComponentRef, ComponentType, RefAttributes } from 'react';
import type { PressableProps, View } from 'react-native';

/**
 * A pressable area that is at least as large as a finger, also in a browser, where `hitSlop` is
 * missing.
 */
export type PressableArea = ComponentType<
  PressableProps & RefAttributes<ComponentRef<typeof View>>
>;
