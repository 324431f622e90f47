import type { ComponentType, PropsWithChildren } from 'react';

/** The root wrapper: lets everything below it use touches and the keyboard. */
export type ScreenRootComponent = ComponentType<PropsWithChildren>;
