import { useRedesignStore } from '@/core/storage/useRedesignStore';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useEntrance } from '../links/entrance';
import { AUTH_ROUTES } from './authRoutes';
import { RouteStack } from './RouteStack';

/** What a signed-out person sees, beginning with the sign-in of the company used last. */
export function AuthStack() {
  const slug = useAppSelector(({ authUser }) => authUser.company.slug);
  const { isRedesignEnabled } = useRedesignStore();
  useEntrance(true);
  return (
    <RouteStack
      routes={AUTH_ROUTES}
      initialRouteName={slug ? 'SignInScreen' : 'LoginContainer'}
      initialParams={{ SignInScreen: { company_name: slug } }}
      isRedesignEnabled={isRedesignEnabled}
    />
  );
}
