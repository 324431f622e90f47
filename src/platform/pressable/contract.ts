import type { ComponentRef, ComponentType, RefAttributes } from 'react';
import type { PressableProps, View } from 'react-native';

/** The platform's pressable area, with its `hitSlop` kept in a browser too. */
export type PressableArea = ComponentType<
  PressableProps & RefAttributes<ComponentRef<typeof View>>
>;
