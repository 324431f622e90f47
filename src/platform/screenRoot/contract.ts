import type { ComponentType, PropsWithChildren } from 'react';

/** The root view, which provides gestures and keyboard events to everything below it. */
export type ScreenRootComponent = ComponentType<PropsWithChildren>;
