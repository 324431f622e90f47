import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { createMoves, type Moves } from './createMoves';
import type {
  AppStackParams,
  AuthStackParams,
  BottomTabsParams,
  OnboardingStackParams,
  RouteParams,
} from './RouteParams';

export type Navigation<Params> = Moves<Params> &
  Pick<
    NavigationProp<ParamListBase>,
    | 'addListener'
    | 'canGoBack'
    | 'dispatch'
    | 'getParent'
    | 'getState'
    | 'goBack'
    | 'isFocused'
    | 'reset'
    | 'setOptions'
    | 'setParams'
  >;

function useMoves<Params>(): Navigation<Params> {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return { ...navigation, ...createMoves<Params>(navigation.dispatch) };
}

export type AppNavigation = Navigation<AppStackParams & BottomTabsParams>;

/** For screens of the app stack. Tabs can be opened by their own name from any screen. */
export const useAppNavigation = (): AppNavigation => useMoves();
/** For screens of the authentication stack. */
export const useAuthNavigation = (): Navigation<AuthStackParams> => useMoves();
/** For screens that open screens of another stack. */
export const useUnitedNavigation = (): Navigation<RouteParams> => useMoves();
export const useBottomTabNavigation = (): Navigation<BottomTabsParams> => useMoves();
export const useOnboardingNavigation = (): Navigation<OnboardingStackParams> => useMoves();
