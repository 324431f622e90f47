import { type ComponentType, lazy } from 'react';
import { createLazyComponent } from '@/core/navigation/createLazyComponent';

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route.
export type Screen = ComponentType<any>;
export type ScreenGetter = () => Screen;

/** A screen whose module is fetched when its route is first shown; the module's default export. */
export function lazyScreen(load: () => Promise<{ default: Screen }>): ScreenGetter {
  return createLazyComponent<Screen>(() => ({ default: lazy(load) }));
}
