import { useEffect } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { useAppSelector } from '@/core/store/useAppSelector';
import { AppStack } from '../firstScreens';
import { getGeneration } from '../generations/useGeneration';
import { useEntrance } from '../links/entrance';
import { AUTH_ROUTES } from './authRoutes';
import { RouteStack } from './RouteStack';

/**
 * The screens of a signed-out person. The first one is the sign-in for the company that was used
 * last.
 */
export function AuthStack() {
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  useEntrance(true);
  useEffect(() => {
    const { getScreen, tabs } = getGeneration();
    // Home opens as soon as the password is accepted, so its scripts are loaded in advance.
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
