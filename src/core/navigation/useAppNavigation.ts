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

/** For screens of the app stack; a tab is addressed by its own name, from wherever. */
export const useAppNavigation = (): AppNavigation => useMoves();
/** For screens of the authentication stack. */
export const useAuthNavigation = (): Navigation<AuthStackParams> => useMoves();
/** For screens that lead from one stack to another. */
export const useUnitedNavigation = (): Navigation<RouteParams> => useMoves();
export const useBottomTabNavigation = (): Navigation<BottomTabsParams> => useMoves();
export const useOnboardingNavigation = (): Navigation<OnboardingStackParams> => useMoves();
