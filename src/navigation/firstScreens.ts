import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { lazyView } from '@/core/loading/lazyView';
import { getGeneration } from './generations/useGeneration';
import { AUTH_ROUTES } from './stacks/authRoutes';
import type { ScreenGetter } from './stacks/lazyScreen';

/** Apart from the first script, which a signed-out person needs as well. */
export const AppStack = lazyView(() => import('./stacks/AppStack'), ScreenFallback);

const preload = (getScreen: ScreenGetter) => getScreen().preload?.();

/** Fetches what the client will open on while it still finds out who uses it. */
export async function preloadFirstScreen(person: { isSignedIn: boolean; hasCompany: boolean }) {
  const { getScreen, tabs } = getGeneration();
  if (person.isSignedIn) await Promise.all([AppStack.preload(), preload(tabs.HomeScreen)]);
  else await preload(getScreen(AUTH_ROUTES[person.hasCompany ? 'SignInScreen' : 'LoginContainer']));
}
