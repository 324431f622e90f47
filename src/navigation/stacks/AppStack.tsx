/*
 * Puts the signed-in routes behind the biometric lock and starts loading the frequently used
 * screens in advance. The current generation decides which route comes first and whether an
 * overlay lies above the navigator.
 */
import { useEffect, useState } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { useGeneration } from '../generations/useGeneration';
import { APP_ROUTES } from './appRoutes';
import { BehindLock } from './BehindLock';
import { getEverydayScreens } from './everydayScreens';
import { RouteStack } from './RouteStack';

/** The screens of a signed-in employee. */
export default function AppStack() {
  const { Overlay, getFirstRoute } = useGeneration();
  // `getFirstRoute` is passed, not called, so React runs it once on mount. The first route then
  // stays the same across later renders, even if the generation changes.
  const [firstRoute] = useState(getFirstRoute);
  // The effect belongs to this component and not to the children of `BehindLock`, so preloading is
  // also scheduled while the lock is shown. What `preloadWhenIdle` returns becomes the effect's
  // cleanup.
  useEffect(() => preloadWhenIdle(getEverydayScreens()), []);
  // The overlay comes after the navigator, so it is drawn above it. Both are children of
  // `BehindLock`, which renders neither of them while locked.
  return (
    <BehindLock>
      <RouteStack routes={APP_ROUTES} initialRouteName={firstRoute} />
      {Overlay ? <Overlay /> : null}
    </BehindLock>
  );
}
