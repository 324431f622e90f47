import { useEffect } from 'react';
import { preloadWhenIdle } from '@/core/loading/preloadWhenIdle';
import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { useAppSelector } from '@/core/store/useAppSelector';
import { AppStack } from '../firstScreens';
import { useEntrance } from '../links/entrance';
import { homeScreen } from '../tabs/homeScreen';
import { AUTH_ROUTES } from './authRoutes';
import { RouteStack } from './RouteStack';

/** What a signed-out person sees, beginning with the sign-in of the company used last. */
export function AuthStack() {
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  const { isRedesignEnabled } = useRedesignStore();
  useEntrance(true);
  // A right password is answered by home itself.
  useEffect(() => preloadWhenIdle([AUTH_ROUTES.SignInScreen.screen(), AppStack, homeScreen()]), []);
  return (
    <RouteStack
      routes={AUTH_ROUTES}
      initialRouteName={slug ? 'SignInScreen' : 'LoginContainer'}
      initialParams={{ SignInScreen: { company_name: slug } }}
      isRedesignEnabled={isRedesignEnabled}
    />
  );
}
