import type { ComponentType, PropsWithChildren } from 'react';

/** Stands once around everything that is drawn, and lets the parts below it use touches and the keyboard. */
export type ScreenRootComponent = ComponentType<PropsWithChildren>;
