import { type ComponentType, useEffect, useState } from 'react';
import { shareRun } from '@/utils/shareRun';
import { useFailedLoad } from '../device/useFailedLoad';
import { restartIfReplaced } from './restartIfReplaced';

export type LazyView<Props> = ComponentType<Props> & {
  /** Loads the module before it is first shown. */
  preload: () => Promise<unknown>;
};

/** Shown while the module loads. `onRetry` is passed when loading has failed. */
export type LazyFallback = ComponentType<{ onRetry?: () => void }>;

const Nothing = () => null;

/**
 * A component whose module is loaded when it is first shown. The component is the module's default
 * export.
 *
 * React's own `lazy` keeps showing the fallback for at least 300 ms, which makes every first
 * opening slow. It also never tries again after an error.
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
    const [hasFailed, setHasFailed] = useFailedLoad<true>();
    useEffect(() => {
      if (Loaded || hasFailed) return;
      preload().then(
        () => setLoaded(() => loaded),
        async () => {
          if (!(await restartIfReplaced())) setHasFailed(true);
        },
      );
    }, [Loaded, hasFailed, setHasFailed]);
    if (Loaded) return <Loaded {...props} />;
    return <Fallback onRetry={hasFailed ? () => setHasFailed(undefined) : undefined} />;
  }
  return Object.assign(View, { preload });
}
