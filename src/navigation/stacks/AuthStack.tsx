import { useEffect } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { useAppSelector } from '@/core/store/useAppSelector';
import { AppStack } from '../firstScreens';
import { getGeneration } from '../generations/useGeneration';
import { useEntrance } from '../links/entrance';
import { AUTH_ROUTES } from './authRoutes';
import { RouteStack } from './RouteStack';

/** What a signed-out person sees, beginning with the sign-in of the company used last. */
export function AuthStack() {
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  useEntrance(true);
  useEffect(() => {
    const { getScreen, tabs } = getGeneration();
    // A right password is answered by home itself.
    return preloadWhenIdle([getScreen(AUTH_ROUTES.SignInScreen)(), AppStack, tabs.HomeScreen()]);
  }, []);
  return (
    <RouteStack
      routes={AUTH_ROUTES}
      initialRouteName={slug ? 'SignInScreen' : 'LoginContainer'}
      initialParams={{ SignInScreen: { company_name: slug } }}
    />
  );
}
