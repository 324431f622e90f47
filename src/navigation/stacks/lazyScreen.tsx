import type { ComponentType } from 'react';
import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import {
  type ScreenOutline,
  TitledFallback,
} from '@/components/frames/ScreenFallback/TitledFallback';
import { type LazyFallback, type LazyView, lazyView } from '@/core/loading/lazyView';
import { createLazyComponent } from '@/core/navigation/createLazyComponent';

// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route.
export type Screen = ComponentType<any> & Partial<Pick<LazyView<any>, 'preload'>>;
export type ScreenGetter = () => Screen;

/**
 * A screen whose module is loaded when its route is first shown. The screen is the default export.
 */
export function lazyScreen(
  load: () => Promise<{ default: Screen }>,
  outline?: ScreenOutline,
): ScreenGetter {
  const Fallback: LazyFallback = outline
    ? (props) => <TitledFallback outline={outline} {...props} />
    : ScreenFallback;
  return createLazyComponent<Screen>(() => ({ default: lazyView(load, Fallback) }));
}
