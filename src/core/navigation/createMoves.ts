import { CommonActions, type NavigationAction, StackActions } from '@react-navigation/native';
import { type RouteName, RouteNames } from './RouteNames';
import type { AppStackParams, AuthStackParams, BottomTabsParams } from './RouteParams';

/** Screens that only exist as tabs. They are opened through the tab navigator. */
const TAB_ONLY: ReadonlySet<string> = new Set<RouteName & keyof BottomTabsParams>([
  RouteNames.HomeScreen,
  RouteNames.RequestsTabsScreen,
  RouteNames.SpendTabScreen,
  RouteNames.NewRequestScreen,
  RouteNames.TeamScreen,
  RouteNames.MoreTabScreen,
]);

/**
 * Screens before the sign-in. Opening one that is open returns to it, so that "Back" doesn't lead to
 * a code or password that was already used.
 */
const BEFORE_SIGN_IN = {
  LoginContainer: true,
  TwoFactorAuthentication: true,
  CompanyUrlScreen: true,
  SignInScreen: true,
  EmailSentScreen: true,
  ForgetPasswordScreen: true,
  CreateNewPasswordScreen: true,
  ChangeNewPasswordScreen: true,
  OTPScreen: true,
  OrganisationListScreen: true,
  ResetPassOtpScreen: true,
} satisfies Record<Exclude<keyof AuthStackParams, keyof AppStackParams>, true>;

type NavigateOptions = {
  /** Returns to the open screen and merges the parameters into its own. */
  merge?: boolean;
};

type Go<Params, Options extends unknown[] = []> = <Name extends keyof Params>(
  ...target: undefined extends Params[Name]
    ? [name: Name, params?: Params[Name], ...options: Options]
    : [name: Name, params: Params[Name], ...options: Options]
) => void;

export type Moves<Params> = {
  /**
   * Opens a screen above the current one, to which "Back" returns. If the current screen already has
   * this route, it gets the parameters instead, so a second press opens nothing. Tabs and screens
   * before the sign-in are returned to if they are open.
   */
  navigate: Go<Params, [options?: NavigateOptions]>;
  /** Closes the screens above the route. If it isn't open, it replaces the current screen. */
  popTo: Go<Params>;
  /** Opens a new screen, even if the route is already open. */
  push: Go<Params>;
  replace: Go<Params>;
};

/** For route names that are only known at runtime. */
export type LooseMove = (name: string, params?: object, options?: NavigateOptions) => void;

function locate(name: string, params?: object): [name: string, params?: object] {
  return TAB_ONLY.has(name) ? [RouteNames.BottomTabs, { screen: name, params }] : [name, params];
}

/** Builds the navigation functions, both for screens and for code outside them. */
export function createMoves<Params>(dispatch: (action: NavigationAction) => void): Moves<Params> {
  const moves: Record<keyof Moves<Params>, LooseMove> = {
    navigate: (name, params, options) => {
      const target = locate(name, params);
      // There is one tab navigator.
      const isReturn =
        options?.merge === true || target[0] === RouteNames.BottomTabs || name in BEFORE_SIGN_IN;
      dispatch(CommonActions.navigate(...target, { ...options, pop: isReturn }));
    },
    popTo: (name, params) => dispatch(StackActions.popTo(...locate(name, params))),
    push: (name, params) => dispatch(StackActions.push(...locate(name, params))),
    replace: (name, params) => dispatch(StackActions.replace(...locate(name, params))),
  };
  return moves as unknown as Moves<Params>;
}
