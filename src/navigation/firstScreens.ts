import { ScreenFallback } from '@/components/frames/ScreenFallback/ScreenFallback';
import { lazyView } from '@/core/loading/lazyView';
import { getGeneration } from './generations/useGeneration';
import { AUTH_ROUTES } from './stacks/authRoutes';
import type { ScreenGetter } from './stacks/lazyScreen';

/** In a script of its own, because signed-out people load the first script as well. */
export const AppStack = lazyView(() => import('./stacks/AppStack'), ScreenFallback);

const preload = (getScreen: ScreenGetter) => getScreen().preload?.();

/** Loads the script of the first screen while the session is still being restored. */
export async function preloadFirstScreen(person: { isSignedIn: boolean; hasCompany: boolean }) {
  const { getScreen, tabs } = getGeneration();
  if (person.isSignedIn) await Promise.all([AppStack.preload(), preload(tabs.HomeScreen)]);
  else await preload(getScreen(AUTH_ROUTES[person.hasCompany ? 'SignInScreen' : 'LoginContainer']));
}
