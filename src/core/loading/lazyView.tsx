import { type ComponentType, useEffect, useState } from 'react';
import { shareRun } from '@/utils/shareRun';

export type LazyView<Props> = ComponentType<Props> & {
  /** Fetches the module ahead of its first display. */
  preload: () => Promise<unknown>;
};

/** Shown until the view is there; `onRetry` is given when fetching it failed. */
export type LazyFallback = ComponentType<{ onRetry?: () => void }>;

const Nothing = () => null;

/**
 * A component whose module is fetched when it is first shown; the module's default export.
 *
 * React's own `lazy` serves the same end, but holds back what has arrived until its placeholder has
 * been on screen for 300 ms, which makes every first opening slow. It also keeps a failure for ever.
 */
export function lazyView<Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
  Fallback: LazyFallback = Nothing,
): LazyView<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = shareRun(async () => {
    loaded = (await load()).default;
  });

  function View(props: Props) {
    const [Loaded, setLoaded] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    useEffect(() => {
      if (Loaded || hasFailed) return;
      preload().then(
        () => setLoaded(() => loaded),
        () => setHasFailed(true),
      );
    }, [Loaded, hasFailed]);
    if (Loaded) return <Loaded {...props} />;
    return <Fallback onRetry={hasFailed ? () => setHasFailed(false) : undefined} />;
  }
  return Object.assign(View, { preload });
}
